/*
 * Draws a card with a heading and one row for each task of the group that `isShown` lets through.
 * The group of contribution tasks also shows today's contribution, which it queries itself.
 * `refetch` is just passed down to the rows.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import type { Refetch } from './claimTaskReward';
import { TaskItem } from './TaskItem';
import { isShown } from './taskGroups';
import type { TaskRecord } from './taskRecord';

type Props = { typeName: string; tasks: TaskRecord[]; refetch: Refetch };

/** The tasks of one sort under their heading. */
export const TaskGroup = observer(function TaskGroup({ typeName, tasks, refetch }: Props) {
  // An empty group leaves no trace, not even its heading. The test looks at the list as given;
  // `isShown` is applied later, to the rows.
  if (tasks.length === 0) return null;
  return (
    <View style={[styles.card, { backgroundColor: Theme.backgroundColor }]}>
      <View style={styles.header}>
        <MvText style={[styles.title, { color: Theme.defaultTextColor }]}>{typeName}</MvText>
        {typeName === '贡献任务' && <TodayContributes />}
      </View>
      {tasks.filter(isShown).map((task) => (
        <TaskItem key={task.id} task={task} refetch={refetch} />
      ))}
    </View>
  );
});

/**
 * A component of its own so that the query belongs to it: hooks can't be called conditionally, but
 * this is mounted only under the heading 贡献任务, and other groups send no request.
 */
const TodayContributes = observer(function TodayContributes() {
  const { data } = useQueryMiddleware({ query: GQL.MeContributeQuery });
  // Reads 0 until the answer arrives, and also when there is none.
  return (
    <View style={styles.today}>
      <MvText style={[styles.label, { color: Theme.defaultTextColor }]}>今日贡献值：</MvText>
      <MvText style={[styles.label, { color: Theme.theme }]}>{data?.me?.today_contributes ?? 0}</MvText>
      <MvImage source={{ uri: cdnUri('reward/ic_contribution.png') }} size={pixel(15)} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    marginTop: pixel(12),
    paddingHorizontal: pixel(14),
    paddingTop: pixel(14),
    borderRadius: pixel(10),
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: pixel(10),
  },
  title: { fontSize: font(17), fontWeight: 'bold' },
  today: { flexDirection: 'row', alignItems: 'center', gap: pixel(3) },
  label: { fontSize: font(13) },
});
