/*
 * Takes a type, a text and pictures and sends them as a new feedback. The types come from a query
 * that is tried again when the connection returns or when the user submits without a type. Along
 * with the mutation goes `find`, which looks on the server for a feedback that matches the form.
 * Once there is a feedback, its thread takes the place of the form.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { useSend } from '#/api/useSend';
import { MvText } from '#/components/base/MvText';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { ImagePickerViewer } from '#/components/from/ImagePickerViewer';
import { MvTextInput } from '#/components/from/MvTextInput';
import { Radio, RadioGroup } from '#/components/from/RadioGroup';
import { PageContainer } from '#/components/layout/PageContainer';
import { useBackOnline } from '#/hooks/useBackOnline';
import type { ScreenProps } from '#/navigation/routeParams';
import { appStore, userStore } from '#/stores';

/** A new feedback, which then shows as a thread. */
export const WriteFeedback = observer(function WriteFeedback({ navigation }: ScreenProps<'WriteFeedback'>) {
  const [content, setContent] = useState('');
  const [images, setImages] = useState<string[]>([]);
  // Undefined means that no type has been chosen yet, which `submit` checks for.
  const [type, setType] = useState<number>();
  // With `cache-first`, types that were read before are taken from the cache without a request.
  const types = useQueryMiddleware({
    query: GQL.FeedbackTypesQuery,
    options: { fetchPolicy: 'cache-first' },
  });
  // Does nothing once the types are there. A failed attempt ends as null, so callers need not
  // catch anything.
  const readTypes = () => !types.data && types.refetch().catch(() => null);
  useBackOnline(readTypes);
  const { send } = useSend();

  // An earlier feedback may say the same.
  const last = { query: GQL.FeedbacksQuery, variables: { user_id: Number(userStore.me.id), count: 1 } };
  // The newest feedback from before sending, which `find` compares against. Without a login there
  // is no one to ask for, so the query is skipped.
  const { data: before } = useQueryMiddleware({ ...last, options: { skip: !userStore.login } });
  // Tells whether the newest feedback on the server is the one being sent. Say 41 was the newest
  // before: if the server now gives 42 with the same text and number of pictures, 42 is returned;
  // if it still gives 41, the result is undefined, even when the text is the same. `no-cache` is
  // needed because the cache may still hold the old answer. The result has the same key that
  // `onCompleted` reads.
  const find = async () => {
    const { data } = await appStore.client.query({ ...last, fetchPolicy: 'no-cache' });
    const [createFeedback] = data?.feedbacks?.data ?? [];
    const isNew = createFeedback?.id !== before?.feedbacks?.data[0]?.id;
    // Pictures are compared by number only, not by what they show.
    const isThis = createFeedback?.content === content && createFeedback.images.length === images.length;
    return isNew && isThis ? { createFeedback } : undefined;
  };

  const submit = () => {
    // Compared with undefined, so an id of 0 would count as a choice. The list may be missing
    // because its query failed, hence the new attempt before the toast.
    if (type === undefined) {
      readTypes();
      return Toast.show({ content: '请选择反馈类型' });
    }
    send({
      mutation: GQL.CreateFeedbackMutation,
      variables: { content, images, feedback_type_id: type },
      find,
      showLoading: true,
      onCompleted({ data }) {
        // An answer can complete without a feedback in it. The form then stays as it is for
        // another try.
        if (!data.createFeedback) return Toast.show({ content: '反馈失败，请稍后再试' });
        Toast.show({ content: '反馈成功,有价值的反馈被审核通过后可获得奖励哦！' });
        // `replace` takes the form off the stack, so going back from the thread does not lead to
        // the text already sent.
        navigation.replace('FeedbackDetails', { feedback_id: data.createFeedback.id });
      },
    });
  };

  // The red star marks a part that must be filled in; the pictures have no such heading.
  const heading = (text: string) => (
    <MvText style={[styles.heading, { color: Theme.defaultTextColor }]}>
      {text} <MvText style={{ color: Theme.themeRed }}>*</MvText>
    </MvText>
  );
  // The button stays disabled while the text is empty, so `submit` has only the type left to
  // check. The radio's value is turned into a number before it is kept.
  return (
    <PageContainer title="问题反馈" white>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {heading('选择反馈类型')}
        <RadioGroup onSelect={(id) => setType(Number(id))}>
          {types.data?.feedbackTypes?.map(({ id, name }) => (
            <Radio key={id} value={id} style={styles.type}>
              {name}
            </Radio>
          ))}
        </RadioGroup>
        <View style={[styles.band, { backgroundColor: Theme.borderColor }]} />
        {heading('补充详情')}
        <MvTextInput
          style={styles.text}
          multiline
          maxLength={140}
          placeholder="请写下您问题和意见,我们将为您不断改进"
          value={content}
          onChangeText={setContent}
        />
        <ImagePickerViewer onResponse={setImages} contentContainerStyle={styles.pictures} />
        <PrimaryButton
          text="提交"
          height={pixel(42)}
          style={styles.button}
          disabled={!content}
          onPress={submit}
        />
      </ScrollView>
    </PageContainer>
  );
});

/**
 * Each type takes a third of the width, so three fit in a row. The bottom inset is added to the
 * padding to keep the button clear of the screen's lower edge.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: pixel(30) + Device.bottomInset },
  heading: { marginTop: pixel(15), marginHorizontal: pixel(15), fontSize: font(16), fontWeight: 'bold' },
  type: { width: Device.width / 3 },
  band: { height: pixel(10), marginTop: pixel(15) },
  text: { height: pixel(200), padding: pixel(15), fontSize: font(15), textAlignVertical: 'top' },
  pictures: { marginHorizontal: pixel(15) },
  button: { marginTop: pixel(25), marginHorizontal: pixel(25) },
});
