/*
 * The form for writing a question, in two kinds that share one layout. All input lives in a
 * `ContributeStore`, which the fields, the option editor and the toolbar read and change.
 * Submitting goes from the store's `problem` through `submitQuestion` to a reset, and then to the
 * result page or back to where the user came from.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { MvTextInput } from '#/components/from/MvTextInput';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { PageContainer } from '#/components/layout/PageContainer';
import type { ScreenProps } from '#/navigation/routeParams';
import { Keys, Storage } from '#/stores';
import { ContributeRuleModal } from './ContributeRuleModal';
import { ContributeStore, useQuestionStore } from './ContributeStore';
import { ContributeToolbar } from './ContributeToolbar';
import { ExplainCard, VideoExplainCard } from './ExplainCards';
import { MediaPickerBox } from './MediaPickerBox';
import { OptionsEditor } from './OptionsEditor';
import { submitQuestion } from './submitQuestion';

/** Where one writes a question: for a category, or over a video of the feed. */
export const Contribute = observer(function Contribute({ route, navigation }: ScreenProps<'Contribute'>) {
  // Without route params this is an ordinary question for a category.
  const { isVideoQuestion = false, video } = route.params ?? {};
  const draft = useQuestionStore();
  // An ordinary question uses the shared draft, so it is still there after leaving the page. One
  // over a video gets a store of its own and leaves that draft alone. `video ?? {}` matters: the
  // store tells the kinds apart by whether `film` is undefined, so even a missing video must be
  // passed as an object. The state initialiser keeps the same store through all renders.
  const [store] = useState(() => (isVideoQuestion ? new ContributeStore(video ?? {}) : draft));
  // The store replaces these three objects whole instead of changing them inside, so reading them
  // here is enough to redraw the form after a pick on another screen.
  const { media, explain, category } = store;
  // The pickers read the user's limits from the cache.
  useQueryMiddleware({ query: GQL.MeQuery, options: { fetchPolicy: 'cache-first' } });
  const ink = { color: Theme.defaultTextColor };

  useEffect(() => {
    // Anything but a stored `true` brings up the rules, so a first visit with nothing stored does
    // too. Hiding them in the cleanup keeps the card from staying over the next screen.
    Storage.getItem(Keys.contributeRuleRead).then((read) => read !== true && ContributeRuleModal.show());
    return ContributeRuleModal.hide;
  }, []);

  const submit = async () => {
    // `problem` also holds limits that the text field doesn't: the field takes 300 characters for
    // both kinds, but a question over a video with 25 of them is turned back here.
    if (store.problem) return Toast.show({ content: store.problem });
    const sent = await submitQuestion(store);
    // If nothing was sent the store isn't touched, so the user can correct the question or try
    // again.
    if (!sent) return;
    // The reset has to follow the sending, which reads the store. The shared draft outlives this
    // screen, so without the reset the next question would open with the old text.
    store.resetStore();
    // `replace` takes the form out of the history, so going back from the result doesn't lead to
    // an emptied form. What `submitQuestion` returned becomes the params of the result page.
    if (!isVideoQuestion) return navigation.replace('ContributeSubmited', sent);
    navigation.goBack();
    Toast.show({ content: '出题成功' });
  };

  // The category row and the toolbar are left out for a question over a video. `EditCategory`
  // writes to the shared draft, so a choice made there would never reach the separate store.
  return (
    // iPhones' page makes room by itself.
    <KeyboardAvoidingView behavior="padding" enabled={Device.Android} style={styles.fill}>
      <PageContainer
        title="我的试题"
        white
        rightView={
          <TouchFeedback style={styles.submit} onPress={submit} waitTime={1000} authenticated>
            <MvText style={[styles.submitText, { color: Theme.primaryColor }]}>提交</MvText>
          </TouchFeedback>
        }
      >
        <ScrollView
          contentContainerStyle={styles.form}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          keyboardDismissMode={Device.IOS ? 'interactive' : 'on-drag'}
        >
          {!isVideoQuestion && (
            <TouchFeedback
              style={[styles.category, { borderColor: Theme.borderColor }]}
              onPress={() => navigation.navigate('EditCategory')}
              waitTime={500}
            >
              <MvImage source={{ uri: cdnUri('ic_topic.png') }} size={pixel(18)} />
              <MvText style={[styles.categoryName, ink]}>{category?.name ?? '选择题库'}</MvText>
              <SvgIcon name={SvgPath.right} size={pixel(14)} color={Theme.textColor} />
            </TouchFeedback>
          )}
          <MvTextInput
            style={styles.stem}
            value={store.description}
            onChangeText={store.setDescription}
            multiline
            maxLength={300}
            placeholder={`输入题干（不少于8个字${isVideoQuestion ? '，不多于20个字' : ''}）`}
          />
          {(media.picture || media.video) && (
            <MediaPickerBox style={styles.media} media={media} change={store.setMedia} />
          )}
          <OptionsEditor store={store} />
          <VideoExplainCard video={explain.video} />
          <ExplainCard text={explain.text} picture={explain.picture} />
          <TouchFeedback style={styles.guide} onPress={() => navigation.navigate('ContributeRule')}>
            <MvText style={[styles.guideText, { color: Theme.linkColor }]}>出题指南</MvText>
          </TouchFeedback>
        </ScrollView>
        {!isVideoQuestion && <ContributeToolbar store={store} />}
      </PageContainer>
    </KeyboardAvoidingView>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  submit: { height: '100%', justifyContent: 'center', paddingHorizontal: pixel(15) },
  submitText: { fontSize: font(15), fontWeight: 'bold' },
  form: { padding: pixel(15), paddingBottom: pixel(40) },
  category: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: pixel(14),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  categoryName: { flex: 1, marginLeft: pixel(8), fontSize: font(15) },
  stem: { minHeight: pixel(90), marginVertical: pixel(14), fontSize: font(16), textAlignVertical: 'top' },
  media: { marginBottom: pixel(14) },
  guide: { alignSelf: 'flex-end', marginTop: pixel(15), padding: pixel(6) },
  guideText: { fontSize: font(13) },
});
