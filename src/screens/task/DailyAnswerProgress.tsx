/*
 * Draws the day's progress as a filled track with four dots, above four counts of questions. The
 * fill follows the fraction in `assignment_progress`, while dots and labels stand at fixed places.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import type { TaskRecord } from './taskRecord';

const width = 0.45 * Device.width;
const dot = pixel(4);
/**
 * Left edges of the dots: on a track of 180 with a scale of 1 they are 4, 60, 120 and 170. They
 * also serve as keys, so they must differ.
 */
const marks = [pixel(4), width / 3, (2 * width) / 3, width - pixel(10)];

/** How many of today's questions are answered, against the numbers that pay. */
export const DailyAnswerProgress = observer(function DailyAnswerProgress({ task }: { task: TaskRecord }) {
  // A little is added so that a small start shows: 0.5 fills 0.55 of the track, and 0.97 stops at
  // 1. Zero or no progress stays empty.
  const progress = task.assignment_progress ? Math.min(1, task.assignment_progress + 0.05) : 0;
  return (
    <View style={styles.progress}>
      <View style={[styles.track, { backgroundColor: Theme.borderColor }]}>
        <View style={[styles.fill, { width: width * progress, backgroundColor: Theme.primaryColor }]} />
        {marks.map((left) => (
          <View key={left} style={[styles.mark, { left }]} />
        ))}
      </View>
      <View style={styles.labels}>
        {[1, 50, 100, 300].map((count) => (
          <MvText key={count} style={[styles.label, { color: Theme.grey }]}>
            {count}题
          </MvText>
        ))}
      </View>
    </View>
  );
});

/**
 * `space-between` spreads the labels by their widths and not by their counts, so the track is no
 * linear scale from 1 to 300.
 */
const styles = StyleSheet.create({
  progress: { width, gap: pixel(3) },
  track: { height: pixel(8), justifyContent: 'center', overflow: 'hidden', borderRadius: pixel(4) },
  fill: { position: 'absolute', left: 0, top: 0, bottom: 0, borderRadius: pixel(4) },
  mark: { position: 'absolute', width: dot, height: dot, borderRadius: dot / 2, backgroundColor: '#FFF' },
  labels: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { fontSize: font(10) },
});
