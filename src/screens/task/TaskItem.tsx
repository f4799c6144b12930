/*
 * Draws a task as a row with its icon, name, reward, description and button. The kind from
 * `kindOf` decides what stands below the name and how the reward is put together. A tap on the row
 * opens the details, if there are any, while the button acts by itself. `rewardOf` separates fixed
 * sums of money from points, whose amounts come from the task.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import type { Refetch } from './claimTaskReward';
import { DailyAnswerProgress } from './DailyAnswerProgress';
import { TaskButton } from './TaskButton';
import { showTaskDetail } from './taskDetail';
import { kindOf, type TaskRecord } from './taskRecord';
import { useDownLoadTaskStatus } from './tryOuts';

type Props = { task: TaskRecord; refetch: Refetch };

/** One task: what it is, what it pays, and its button. */
export const TaskItem = observer(function TaskItem({ task, refetch }: Props) {
  // Called for each task whatever its kind, because a hook can't be put behind a condition.
  // `refetch` is handed over as the callback, so the list can be asked for again from there.
  useDownLoadTaskStatus({ task, competeTaskCallback: refetch });
  const kind = kindOf(task);
  return (
    <TouchFeedback
      style={[styles.row, { borderColor: Theme.borderColor }]}
      onPress={task.details ? () => showTaskDetail(task) : undefined}
      // It holds a button.
      accessibilityRole={undefined}
      testID={`task-${task.id}`}
    >
      <MvImage source={{ uri: task.icon }} size={pixel(40)} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <MvText style={[styles.name, { color: Theme.defaultTextColor }]} numberOfLines={1}>
            {task.name}
          </MvText>
          {!!task.details && <Icon name="ic_question.png" />}
          <Reward task={task} />
        </View>
        {kind === '每日答题任务(聚合)' ? (
          <DailyAnswerProgress task={task} />
        ) : (
          <View style={styles.line}>
            <MvText style={[styles.description, { color: Theme.grey }]} numberOfLines={1}>
              {task.description}
              {!!task.progress_details && `（${task.progress_details}）`}
            </MvText>
            {['新手答题', '天天提现'].includes(kind) && <Icon name="ic_task_red_package.png" />}
          </View>
        )}
      </View>
      <TaskButton task={task} refetch={refetch} />
    </TouchFeedback>
  );
});

const Icon = ({ name }: { name: string }) => (
  <MvImage source={{ uri: cdnUri(name) }} size={pixel(14)} resizeMode="contain" />
);

/**
 * The first entry of each pair is the key in `reward_info`, the second its picture. The order
 * counts twice: points are shown in it, and `rewardOf` picks gold by its index 1. `as const` keeps
 * the keys literal, so they can index the reward.
 */
const points = [
  ['ticket', 'reward/ic_ticket.png'],
  ['gold', 'reward/ic_gold.png'],
  ['contribute', 'reward/ic_contribution.png'],
] as const;

/** Some kinds pay money, of which only other apps tell points besides. */
function rewardOf(kind: string) {
  // An empty `money` differs from a missing one: the red packet is shown without a sum beside it.
  if (kind === '高额提现抽奖') return { money: '', points: [] };
  if (kind === '邀请有奖') return { money: '+1元', points: [] };
  // Matched by a part of the kind, so each one containing 引流 shows +0.3元 and, of its points, just
  // the gold.
  if (kind.includes('引流')) return { money: '+0.3元', points: [points[1]] };
  // With `money` undefined there is no red packet, and all three sorts of points may appear.
  return { points };
}

const Reward = observer(function Reward({ task }: { task: TaskRecord }) {
  // These `points` are the ones chosen for this kind and hide the full list of the module.
  const { money, points } = rewardOf(kindOf(task));
  const text = [styles.reward, { color: Theme.primaryColor }];
  return (
    <>
      {money !== undefined && <Icon name="ic_task_red_package.png" />}
      {!!money && <MvText style={text}>{money}</MvText>}
      {points.map(([point, picture]) => {
        // A missing amount counts as 0 and is left out: gold 20 and ticket 0 show just +20 with
        // the gold picture.
        const amount = task.reward_info?.[point] ?? 0;
        // The comparison yields `false`, which renders nothing. A bare 0 would be rendered as
        // text, which React Native doesn't allow outside a text component.
        return (
          amount > 0 && (
            <View key={point} style={styles.line}>
              <Icon name={picture} />
              <MvText style={text}>+{amount}</MvText>
            </View>
          )
        );
      })}
    </>
  );
});

/**
 * Name and description may shrink, so a long one is cut to its single line while the icons, the
 * reward and the button keep their room.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: pixel(13),
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  texts: { flex: 1, gap: pixel(6), marginHorizontal: pixel(10) },
  line: { flexDirection: 'row', alignItems: 'center', gap: pixel(3) },
  name: { flexShrink: 1, marginRight: pixel(3), fontSize: font(15) },
  description: { flexShrink: 1, fontSize: font(12) },
  reward: { fontSize: font(12), fontVariant: ['tabular-nums'] },
});
