import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { isMultiple } from 'tandor/tandor_components/answer/question';
import { GQL } from '#/api/gql';
import type { AuditHistoriesQuery } from '#/api/types';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { MvText } from '#/components/base/MvText';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { ListFooter } from '#/components/layout/ListFooter';
import { TitleNavBar } from '#/components/layout/NavBar';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import type { ScreenProps } from '#/navigation/routeParams';
import { deviceStore } from '#/stores';
import { votesOf } from './votesOf';

type Row = NonNullable<NonNullable<AuditHistoriesQuery['me']>['answerHistories']>['data'][number];

const looks: Record<number, [accent: string, ground: string]> = {
  1: ['#57CDFF', '#EAF6FF'],
  0: ['#FFBE25', '#FFF9E8'],
  [-1]: ['#FF7ABA', '#FFEEF3'],
};

const hasQuestion = ({ question }: Row) => Boolean(question);

/** The questions that the user has dealt with, and how others voted on them. */
export const AuditLog = observer(function AuditLog({ navigation }: ScreenProps<'AuditLog'>) {
  const histories = usePagedQuery({
    query: GQL.AuditHistoriesQuery,
    page: ({ me }) => me?.answerHistories,
    keep: hasQuestion,
  });
  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <TitleNavBar title="审题生涯" />
      <QueryList
        queryResult={histories}
        ListHeaderComponent={
          <MvText style={[styles.heading, { color: Theme.defaultTextColor }]}>我的审核记录</MvText>
        }
        ListFooterComponent={() => <ListFooter finished />}
        renderItem={({ item: { question } }) =>
          question && (
            <LogRow question={question} open={() => navigation.navigate('AuditLogDetail', { question })} />
          )
        }
      />
    </View>
  );
});

type RowProps = { question: NonNullable<Row['question']>; open: () => void };

const LogRow = observer(function LogRow({ question, open }: RowProps) {
  const { outcome, rejecting, approving } = votesOf(question);
  const [accent = Theme.borderColor, ground = Theme.cardColor] = looks[question.status ?? 2] ?? [];
  const backgroundColor = deviceStore.isDark ? Theme.cardColor : ground;
  const ink = { color: Theme.defaultTextColor };
  return (
    <TouchableOpacity
      style={[styles.row, { borderColor: accent, backgroundColor }]}
      onPress={open}
      accessibilityRole="button"
    >
      <View style={styles.texts}>
        <MvText style={[styles.outcome, ink]}>
          {outcome}
          <MvText style={[styles.votes, { color: accent }]}>
            {'  '}
            {rejecting}太水了/{approving}题不错
          </MvText>
        </MvText>
        <MvText style={ink} numberOfLines={1}>
          [{isMultiple(question) ? '多选题' : '单选题'}]{question.description}
        </MvText>
      </View>
      <View style={[styles.arrow, { borderColor: accent }]}>
        <SvgIcon name={SvgPath.right} size={pixel(12)} color={accent} />
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  heading: { padding: pixel(15), fontSize: font(18), fontWeight: 'bold' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: pixel(15),
    marginBottom: pixel(12),
    padding: pixel(12),
    borderWidth: 1,
    borderRadius: pixel(10),
  },
  texts: { flex: 1, gap: pixel(8) },
  outcome: { fontSize: font(15), fontWeight: 'bold' },
  votes: { fontSize: font(12) },
  arrow: {
    width: pixel(26),
    height: pixel(26),
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: pixel(12),
    borderWidth: 1,
    borderRadius: pixel(13),
  },
});
