/*
 * Sends a report about the thing that the route names by id and type. The type decides which
 * reasons are offered and which hint stands in the text box. The user picks a reason or writes
 * one, and `submit` sends a single text made from the two. Success shows a toast and leaves the
 * screen.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import type { ReportableEnum } from '#/api/types';
import { useSend } from '#/api/useSend';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { MvTextInput } from '#/components/from/MvTextInput';
import { Radio, RadioGroup } from '#/components/from/RadioGroup';
import { PageContainer } from '#/components/layout/PageContainer';
import type { ScreenProps } from '#/navigation/routeParams';

/**
 * `reasons` must not be empty, as the first one is the default, and must not repeat, as each
 * serves as a key. `hint` is only the placeholder and is not sent.
 */
type Form = { reasons: string[]; hint: string };

/**
 * The keys are optional, so a type without an entry still compiles and falls back to
 * `aboutQuestions`. COMMENT gets four reasons here, USER six.
 */
const forms: { [type in ReportableEnum]?: Form } = {
  COMMENT: {
    reasons: ['辱骂攻击', '垃圾广告', '低俗色情', '政治敏感'],
    hint: '共同营造良好的答题环境！',
  },
  USER: {
    reasons: ['侮辱谩骂', '垃圾广告', '恶意审题', '色情低俗', '政治敏感', '恶意出题'],
    hint: '请描述举报原因',
  },
};
const aboutQuestions: Form = {
  reasons: ['题目重复', '分类错误', '描述不清', '低质量内容', '题目有误', '垃圾广告'],
  hint: '您的耐心指点,是我们前进的动力！',
};

/** Says what is wrong with a comment, a user or a question. */
export const Report = observer(function Report({ route, navigation }: ScreenProps<'Report'>) {
  const { reportable_id, reportable_type } = route.params;
  const { reasons, hint } = forms[reportable_type] ?? aboutQuestions;
  // Starts with the first reason, so a report sent without touching the radios carries that one:
  // 辱骂攻击 for a comment.
  const [chosen, choose] = useState(reasons[0]);
  const [text, setText] = useState('');
  const { send } = useSend();

  // Written words win over the chosen reason, which is then not sent. A text of nothing but spaces
  // trims to an empty string and falls back to the choice.
  const submit = () =>
    send({
      mutation: GQL.ReportMutation,
      variables: { reportable_id, reportable_type, reason: text.trim() || chosen },
      showLoading: true,
      // The screen is left only on completion, so the text stays in place until then.
      onCompleted() {
        Toast.show({ content: '举报成功' });
        navigation.goBack();
      },
    });

  const block = [styles.block, { backgroundColor: Theme.backgroundColor }];
  // With `handled`, a tap on a radio while the keyboard is open reaches the radio at once instead
  // of only closing the keyboard.
  return (
    <PageContainer
      title="举报"
      white
      rightView={
        <TouchFeedback style={styles.submit} onPress={submit}>
          <MvText style={{ color: Theme.primaryColor, fontSize: font(15) }}>提交</MvText>
        </TouchFeedback>
      }
    >
      <ScrollView style={{ backgroundColor: Theme.cardColor }} keyboardShouldPersistTaps="handled">
        <View style={block}>
          <RadioGroup onSelect={(reason) => choose(String(reason))}>
            {reasons.map((reason) => (
              <Radio key={reason} value={reason} style={styles.reason}>
                {reason}
              </Radio>
            ))}
          </RadioGroup>
        </View>
        <View style={block}>
          <MvTextInput
            style={styles.text}
            multiline
            maxLength={140}
            placeholder={hint}
            value={text}
            onChangeText={setText}
          />
        </View>
      </ScrollView>
    </PageContainer>
  );
});

/**
 * Two reasons fit side by side. At a width of 360 and a scale of 1 each gets (360 - 40) / 2 = 160,
 * together 320 of the 340 that the block's padding leaves.
 */
const styles = StyleSheet.create({
  submit: { paddingHorizontal: pixel(15), paddingVertical: pixel(10) },
  block: { marginTop: pixel(10), paddingHorizontal: pixel(10), paddingVertical: pixel(10) },
  reason: { width: (Device.width - pixel(40)) / 2 },
  text: { height: pixel(150), paddingHorizontal: pixel(10), fontSize: font(15), textAlignVertical: 'top' },
});
