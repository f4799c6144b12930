/*
 * Collects a complaint about a question and sends it as a report. The component itself draws
 * nothing in its parent: it keeps the chosen problem and the typed text, and hands the form to an
 * overlay layer that the parent opens through a ref. Submitting picks one reason from the two
 * inputs, sends it, and closes the layer whether the request succeeds or fails.
 */
import { observer } from 'mobx-react-lite';
import { type Ref, useImperativeHandle, useState } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useSend } from '#/api/useSend';
import { dialogGround } from '#/base/theme';
import { MvButton } from '#/components/base/MvButton';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { MvTextInput } from '#/components/from/MvTextInput';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { useLayer } from '#/overlay/useLayer';
import { morvaneTrack } from '#/services/tracking';

/**
 * These texts serve as label, React key and the reason that is sent, so they must differ from one
 * another, and rewording one changes what the server receives.
 */
const problems = ['答案错误', '分类错误', '题目重复', '低质量内容', '题目有误', '垃圾广告'];

export type CorrectProblemHandle = { showModal(): void; hideModal(): void };
type Props = { ref: Ref<CorrectProblemHandle>; reportable_id: number };

/** Where the user says what is wrong with a question. What he has entered stays when he closes it. */
export const CorrectProblemModal = observer(function CorrectProblemModal({ ref, reportable_id }: Props) {
  // Both states live here and not inside the layer's content, so they outlast the closing of the
  // layer for as long as this component stays mounted.
  const [problem, setProblem] = useState('');
  const [text, setText] = useState('');
  const { send, sending } = useSend();

  const submit = () => {
    // Typed text replaces the chosen problem and isn't added to it: with 答案错误 chosen and a
    // sentence typed, just the sentence is sent.
    const reason = text || problem;
    // With neither input there is nothing to report, so the form stays open and no request is
    // made.
    if (!reason) return Toast.show({ content: '您还没有选择问题类型哦～' });
    send({
      mutation: GQL.ReportMutation,
      variables: { reportable_id, reportable_type: 'QUESTION', reason },
      // The layer is declared further down, but this runs after the request, when that constant
      // has long been set.
      onCompleted() {
        layer.hide();
        Toast.show({ content: '感谢反馈，我们会尽快处理～' });
        morvaneTrack('纠题', '点击', reason, 1);
      },
      // A text that didn't reach the server can be sent again.
      onError: () => layer.hide(),
    });
  };

  // The form is drawn from this component's state, so choosing a problem or typing has to render
  // it anew. The close function given to it serves the cross in the corner.
  const layer = useLayer(
    (close) => (
      <KeyboardAvoidingView behavior="padding">
        <View style={[styles.card, dialogGround()]}>
          <TouchFeedback style={styles.close} onPress={close} accessibilityLabel="关闭纠错">
            <SvgIcon name={SvgPath.close} size={pixel(14)} color={Theme.textColor} />
          </TouchFeedback>
          <MvText style={[styles.title, { color: Theme.defaultTextColor }]}>请选择问题类型</MvText>
          <View style={styles.problems}>
            {problems.map((name) => {
              // One problem can be chosen at a time, as a tap overwrites the last one. Tapping the
              // same problem again doesn't clear it.
              const chosen = name === problem;
              return (
                <Pressable
                  key={name}
                  style={[styles.problem, { backgroundColor: chosen ? '#FAF4D4' : Theme.cardColor }]}
                  onPress={() => setProblem(name)}
                  accessibilityRole="radio"
                  aria-checked={chosen}
                >
                  <MvText style={[styles.name, { color: chosen ? '#F4A523' : Theme.defaultTextColor }]}>
                    {name}
                  </MvText>
                </Pressable>
              );
            })}
          </View>
          <MvTextInput
            style={[styles.text, { backgroundColor: Theme.cardColor }]}
            value={text}
            onChangeText={setText}
            maxLength={140}
            multiline
            placeholder="有价值的纠错可以获得额外贡献奖励哦，尽情反馈给我们吧～"
          />
          <MvButton
            text="提交"
            loading={sending}
            loadingText="提交中"
            loadingColor={Theme.buttonMainColor}
            disabled={sending}
            onPress={submit}
            style={{ ...styles.send, backgroundColor: Theme.primaryColor }}
            textStyle={{ fontSize: font(15), color: Theme.buttonMainColor }}
          />
        </View>
      </KeyboardAvoidingView>
    ),
    { kind: 'pop', backdrop: 'rgba(0,0,0,0.3)' },
  );
  // There is no dependency list, so the handle is rebuilt after each render and its two functions
  // belong to the current layer.
  useImperativeHandle(ref, () => ({ showModal: layer.show, hideModal: layer.hide }));
  return null;
});

const styles = StyleSheet.create({
  card: { width: 0.8 * Device.width, padding: pixel(15), borderRadius: pixel(10) },
  close: { position: 'absolute', top: 0, right: 0, zIndex: 1, padding: pixel(14) },
  title: { marginTop: pixel(5), fontSize: font(16), fontWeight: 'bold', textAlign: 'center' },
  problems: { flexDirection: 'row', flexWrap: 'wrap', gap: pixel(10), marginTop: pixel(18) },
  problem: {
    width: (0.8 * Device.width - pixel(51)) / 3,
    height: pixel(34),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixel(17),
  },
  name: { fontSize: font(13) },
  text: {
    height: pixel(90),
    marginVertical: pixel(15),
    padding: pixel(10),
    borderRadius: pixel(6),
    textAlignVertical: 'top',
  },
  send: { height: pixel(40), borderRadius: pixel(20) },
});
