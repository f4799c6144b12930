/*
 * Asks whether to give up a running battle. It holds no state and ends nothing itself: cancelling
 * just calls `close`, while leaving calls `close` and then `onConfirm`, so the caller decides what
 * leaving means.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { dialogGround } from '#/base/theme';
import { MvButton } from '#/components/base/MvButton';
import { MvText } from '#/components/base/MvText';
import { PrimaryButton } from '#/components/base/PrimaryButton';

type Props = { close: () => void; onConfirm: () => void };

export const LeaveGameDialog = observer(function LeaveGameDialog({ close, onConfirm }: Props) {
  // Read during rendering and not in the style sheet below, which is built once when the module
  // loads and would keep the colours of that moment.
  const { cardColor, defaultTextColor } = Theme;
  return (
    <View style={[styles.dialog, dialogGround()]} accessibilityRole="alert">
      <MvText style={[styles.title, { color: defaultTextColor }]}>提示</MvText>
      <MvText style={[styles.text, { color: defaultTextColor }]}>退出将视为放弃比赛，是否离开？</MvText>
      <View style={styles.buttons}>
        <MvButton
          text="取消"
          onPress={close}
          style={{ ...styles.button, backgroundColor: cardColor }}
          textStyle={{ color: defaultTextColor }}
        />
        <PrimaryButton
          text="离开"
          onPress={() => {
            // Closing comes first, so the dialog has been told to go even if `onConfirm` throws or
            // navigates away.
            close();
            onConfirm();
          }}
          height={pixel(40)}
          style={styles.button}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  dialog: { width: Percent(80), padding: pixel(20), borderRadius: pixel(12) },
  title: { fontSize: font(18), fontWeight: 'bold', textAlign: 'center' },
  text: { marginVertical: pixel(20), fontSize: font(15), textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: Percent(32), height: pixel(40), borderRadius: pixel(20) },
});
