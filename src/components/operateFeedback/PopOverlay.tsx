/*
 * Shows a question with two buttons as a layer of kind `pop`. `PopOverlay` is a plain function to
 * call, not a component to render: it hands a drawing function to `overlays`, which gives back the
 * `close` that both buttons use. Each button runs its own callback, while `onClose` belongs to the
 * layer and is told of any closing.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { dialogGround, inLight } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { overlays } from '#/overlay/overlays';

type Props = {
  title?: string;
  /** A text is centred, an element stands as it is. */
  content?: ReactNode;
  leftContent?: string;
  leftConfirm?: () => void;
  rightContent?: string;
  onConfirm?: () => void;
  /** However it closes, by a tap beside it too. */
  onClose?: () => void;
};

/** Asks for a yes or a no in the middle of the screen. */
export function PopOverlay({ onClose, ...props }: Props): void {
  // `onClose` is split off so that it reaches the layer alone. If the buttons called it as well,
  // it would run twice for one closing.
  overlays.show({ kind: 'pop', onClose, draw: (close) => <Question {...props} close={close} /> });
}

/**
 * Being an observer, it can follow a change of `Theme` while it is open. The labels fall back with
 * `||`, so an empty text counts as a missing one. Without content the title takes over the margin
 * that the text would have put above the buttons.
 */
const Question = observer(function Question(props: Props & { close: () => void }) {
  const { title, content, leftContent, leftConfirm, rightContent, onConfirm, close } = props;
  const { borderColor, defaultTextColor } = Theme;
  return (
    <View style={[styles.box, dialogGround()]} accessibilityRole="alert">
      <MvText style={[styles.title, !content && styles.alone, { color: defaultTextColor }]}>
        {title || '提示'}
      </MvText>
      {typeof content === 'string'
        ? !!content && (
            <Text style={[styles.content, { color: inLight(Theme.secondaryTextColor) }]}>{content}</Text>
          )
        : content}
      <View style={[styles.buttons, { borderColor }]}>
        <TouchFeedback
          style={[styles.button, styles.left, { borderColor }]}
          onPress={() => {
            // Here the layer is told to close before the callback runs, so whatever `leftConfirm`
            // opens comes after that.
            close();
            leftConfirm?.();
          }}
        >
          <Text style={[styles.buttonText, { color: defaultTextColor }]}>{leftContent || '取消'}</Text>
        </TouchFeedback>
        <TouchFeedback
          style={styles.button}
          onPress={() => {
            // The other way round from the left button: the callback runs while the question is
            // still open, and if it throws, `close` isn't reached. A promise that it returns is
            // not awaited.
            onConfirm?.();
            close();
          }}
        >
          <Text style={[styles.buttonText, { color: Theme.primaryColor }]}>{rightContent || '确定'}</Text>
        </TouchFeedback>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { width: Percent(80), overflow: 'hidden', paddingTop: pixel(20), borderRadius: pixel(10) },
  title: { fontSize: font(19), textAlign: 'center' },
  alone: { marginBottom: pixel(20) },
  content: {
    marginVertical: pixel(20),
    paddingHorizontal: pixel(20),
    fontSize: font(16),
    lineHeight: font(23),
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', height: pixel(46), borderTopWidth: StyleSheet.hairlineWidth },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  left: { borderRightWidth: StyleSheet.hairlineWidth },
  buttonText: { fontSize: font(16) },
});
