/*
 * Draws the button of a task and runs the action that `actionOf` finds for it. Most of the look
 * follows from caption and colour, but two cases leave the common path: the reward video, which
 * counts down, and apps to try out, which show a download.
 */
import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { DownLoadProgress } from '#/components/operateFeedback/DownLoadProgress';
import { useCountDown } from '#/hooks/useCountDown';
import { useThrottle } from '#/hooks/useThrottle';
import { track } from '#/services/tracking';
import type { Refetch } from './claimTaskReward';
import { actionOf, red } from './taskActions';
import { kindOf, type TaskRecord } from './taskRecord';
import { installInfo } from './tryOuts';

type Props = { task: TaskRecord; refetch?: Refetch; style?: StyleProp<ViewStyle> };

/** Leads to where a task is done, and claims its reward afterwards. */
export const TaskButton = observer(function TaskButton({ task, refetch, style }: Props) {
  // An action may come without a colour, and perhaps without an `act`; the press is recorded in
  // either case.
  const { caption, color = Theme.borderColor, act } = actionOf(task);
  const press = useThrottle(() => {
    act?.(task, refetch);
    const name = `点击做${task.name}任务`;
    track({ category: '任务', action: name, name });
  }, 1000);

  // Later entries win: the caller's `style` overrides the pill, and the action's colour overrides
  // both. Flattening gives a plain object, which the video button needs in order to spread it.
  const shape = StyleSheet.flatten([styles.pill, style, { backgroundColor: color }]);
  if (kindOf(task) === '看激励视频')
    // Each claim begins a wait, be it as long as the one before.
    return <RewardVideoTaskButton key={task.assignment_progress} task={task} onPress={press} style={shape} />;
  // The download button works from `installInfo` and isn't given `press`, so neither `act` nor the
  // tracking above runs for it.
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
    <PrimaryButton
      text={caption}
      height={height}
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
  // The server's time is in seconds and the countdown is given milliseconds: 1700000000 becomes
  // 1700000000000. A missing time becomes 0, a moment long past, so there is nothing to wait for.
  const wait = useCountDown({ expirationTime: 1000 * (task.next_reward_video_time ?? 0) });
  const done = task.assignment_progress === 1;
  const ready = wait.isEnd && !done;
  // A running wait goes before completion, so a finished task still shows its remaining time
  // first. Only with the wait over and the task unfinished is the button enabled and animated.
  const [text, backgroundColor, color] = !wait.isEnd
    ? [`${wait.minutes}:${wait.seconds}`, Theme.textColor, Theme.backgroundColor]
    : done
      ? ['已完成', Theme.borderColor, Theme.grey]
      : ['领奖励', red, Theme.TouchTextColor];
  return (
    <PrimaryButton
      text={text}
      height={height}
      style={{ ...style, backgroundColor }}
      textStyle={[styles.text, { color }]}
      disabled={!ready}
      animate={ready}
      onPress={onPress}
    />
  );
});

/**
 * Also halved for the corner radius, which makes the ends of the pill round.
 */
const height = pixel(28);

const styles = StyleSheet.create({
  // What can't be tapped has colours of its own.
  pill: { width: pixel(66), height, borderRadius: height / 2, opacity: 1 },
  text: { fontSize: font(13), fontVariant: ['tabular-nums'] },
});
