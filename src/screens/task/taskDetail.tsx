/*
 * Shows a task's name and its full text on a card in a pop layer. The layer supplies the close
 * function, which goes to the card's button, and the number that overlays.show returns is passed
 * on to the caller.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { dialogGround } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { DialogButton } from '#/components/operateFeedback/DialogButtons';
import { overlays } from '#/overlay/overlays';
import type { TaskRecord } from './taskRecord';

const Detail = observer(function Detail({ task, close }: { task: TaskRecord; close: () => void }) {
  const color = Theme.defaultTextColor;
  return (
    <View style={[styles.card, dialogGround()]} testID="task-detail">
      <MvText style={[styles.title, { color }]}>{task.name}</MvText>
      <ScrollView style={styles.scroll}>
        <MvText style={[styles.details, { color }]}>{task.details}</MvText>
      </ScrollView>
      <DialogButton text="知道了" close={close} />
    </View>
  );
});

/** Explains a task at length. */
export const showTaskDetail = (task: TaskRecord): number =>
  overlays.show({ kind: 'pop', draw: (close) => <Detail task={task} close={close} /> });

/**
 * A ScrollView grows by default; flexGrow 0 lets a short text keep the card small. A long one
 * stops at half the screen, 400 on a height of 800, and scrolls from there.
 */
const styles = StyleSheet.create({
  card: {
    width: Device.width - pixel(60),
    alignItems: 'center',
    padding: pixel(22),
    borderRadius: pixel(12),
  },
  title: { fontSize: font(18), fontWeight: 'bold' },
  scroll: { flexGrow: 0, maxHeight: 0.5 * Device.height, marginTop: pixel(14) },
  details: { fontSize: font(14), lineHeight: font(22) },
});
