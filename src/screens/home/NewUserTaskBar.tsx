/*
 * Shows the next task for a new user as a card floating over the home page, with its progress, its
 * reward in gold and a button to act on it. Which task comes next is worked out by newUserTask;
 * this component only draws the result.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { inLight } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TaskButton } from '#/screens/task/TaskButton';
import { newUserTask } from './newUserTask';

/** Leads new users through their tasks, over the foot of the home page. */
export const NewUserTaskBar = observer(function NewUserTaskBar() {
  // Called while an observer renders, so a change in observable state that it reads draws the bar
  // again. Without a next task the bar disappears.
  const next = newUserTask();
  if (!next) return null;
  // The step and the total are printed as a fraction, so step 2 of 5 reads 2/5.
  const { task, step, steps } = next;
  return (
    <View
      style={[styles.card, { backgroundColor: inLight('#FFF7F5', Theme.backgroundColor) }]}
      testID="new-user-task"
    >
      <MvImage source={{ uri: cdnUri('ic_answer_task_guide.png') }} size={pixel(40)} />
      <View style={styles.texts}>
        <MvText style={[styles.name, { color: Theme.defaultTextColor }]} numberOfLines={1}>
          {task.name}
          {!!task.progress_details && `（${task.progress_details}）`}
        </MvText>
        <MvText style={[styles.line, { color: inLight('#666666') }]}>
          新手任务{step}/{steps}
          {'     '}
          <MvText style={styles.reward}>+{task.reward_info?.gold}智慧点</MvText>
        </MvText>
      </View>
      <TaskButton task={task} />
    </View>
  );
});

/**
 * The card is placed absolutely and takes no room in the page. Device.bottomInset is added to its
 * distance from the bottom, so it rises with the device's inset.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: pixel(15),
    right: pixel(15),
    bottom: pixel(70) + Device.bottomInset,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: pixel(65),
    padding: pixel(10),
    borderRadius: pixel(10),
    boxShadow: '0 0 5px rgba(200,200,200,0.5)',
  },
  texts: { flex: 1, gap: pixel(6), marginHorizontal: pixel(8) },
  name: { fontSize: font(14) },
  line: { fontSize: font(13) },
  reward: { color: '#E44B43' },
});
