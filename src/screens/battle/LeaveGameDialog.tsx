import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvButton } from '#/components/base/MvButton';
import { MvText } from '#/components/base/MvText';

type Props = { close: () => void; onConfirm: () => void };

export const LeaveGameDialog = observer(function LeaveGameDialog({ close, onConfirm }: Props) {
  const { backgroundColor, cardColor, defaultTextColor, primaryColor } = Theme;
  return (
    <View style={[styles.dialog, { backgroundColor }]} accessibilityRole="alert">
      <MvText style={[styles.title, { color: defaultTextColor }]}>提示</MvText>
      <MvText style={[styles.text, { color: defaultTextColor }]}>退出将视为放弃比赛，是否离开？</MvText>
      <View style={styles.buttons}>
        <MvButton
          text="取消"
          onPress={close}
          style={{ ...styles.button, backgroundColor: cardColor }}
          textStyle={{ color: defaultTextColor }}
        />
        <MvButton
          text="离开"
          onPress={() => {
            close();
            onConfirm();
          }}
          style={{ ...styles.button, backgroundColor: primaryColor }}
          textStyle={styles.white}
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
  white: { color: '#FFF' },
});
