import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { MvButton } from '#/components/base/MvButton';
import { DownLoadProgress } from '#/components/operateFeedback/DownLoadProgress';
import { useCountDown } from '#/hooks/useCountDown';
import { useThrottle } from '#/hooks/useThrottle';
import { track } from '#/services/tracking';
import type { Refetch } from './claimTaskReward';
import { actionOf } from './taskActions';
import { kindOf, type TaskRecord } from './taskRecord';
import { installInfo } from './tryOuts';

type Props = { task: TaskRecord; refetch?: Refetch; style?: StyleProp<ViewStyle> };

/** Leads to where a task is done, and claims its reward afterwards. */
export const TaskButton = observer(function TaskButton({ task, refetch, style }: Props) {
  const { caption, color = Theme.borderColor, act } = actionOf(task);
  const press = useThrottle(() => {
    act?.(task, refetch);
    const name = `点击做${task.name}任务`;
    track({ category: '任务', action: name, name });
  }, 1000);

  const shape = StyleSheet.flatten([styles.pill, style, { backgroundColor: color }]);
  if (kindOf(task) === '看激励视频')
    // Each claim begins a wait, be it as long as the one before.
    return <RewardVideoTaskButton key={task.assignment_progress} task={task} onPress={press} style={shape} />;
  if (caption === '去试玩')
    return (
      <DownLoadProgress
        buttonText={caption}
        style={shape}
        textStyle={{ color: Theme.TouchTextColor }}
        appInfo={installInfo(task)}
      />
    );
  const completed = caption === '已完成';
  return (
    <MvButton
      text={caption}
      style={shape}
      textStyle={[styles.text, { color: completed ? Theme.grey : Theme.TouchTextColor }]}
      disabled={completed}
      onPress={press}
    />
  );
});

type VideoProps = { task: TaskRecord; onPress: () => void; style: ViewStyle };

/** Waits until the next video may be watched. */
const RewardVideoTaskButton = observer(function RewardVideoTaskButton({ task, onPress, style }: VideoProps) {
  const wait = useCountDown({ expirationTime: 1000 * (task.next_reward_video_time ?? 0) });
  if (!wait.isEnd)
    return (
      <MvButton
        text={`${wait.minutes}:${wait.seconds}`}
        style={{ ...style, backgroundColor: Theme.textColor }}
        textStyle={[styles.text, styles.time, { color: Theme.backgroundColor }]}
        disabled
      />
    );
  if (task.assignment_progress === 1)
    return (
      <MvButton
        text="已完成"
        style={{ ...style, backgroundColor: Theme.borderColor }}
        textStyle={[styles.text, { color: Theme.grey }]}
        disabled
      />
    );
  return (
    <MvButton
      text="领奖励"
      style={{ ...style, backgroundColor: '#FE6767' }}
      textStyle={[styles.text, { color: Theme.TouchTextColor }]}
      animate
      onPress={onPress}
    />
  );
});

const styles = StyleSheet.create({
  pill: { width: pixel(66), height: pixel(28), borderRadius: pixel(14) },
  text: { fontSize: font(13) },
  time: { fontVariant: ['tabular-nums'] },
});
