/*
 * Explains the level system and shows how far the user has come. The upper part is live: it takes
 * level and experience from useShownUser and turns them into a progress bar and a figure such as
 * 120/200. The questions and the table below are fixed texts in this module, so a change of the
 * levels elsewhere does not reach them by itself.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { inLight } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { PageContainer } from '#/components/layout/PageContainer';
import { useShownUser } from '../profile/useShownUser';

/**
 * The first row is the header and is drawn like the others. The first cell of a row is that row's
 * key, and a cell's text is its key within the row, so no row may hold the same text twice.
 */
const levels = [
  ['等级', '头衔', '经验值', '精力点上限'],
  ['10', '举世无双', '50000', '500'],
  ['9', '登峰造极', '20000', '400'],
  ['8', '国士无双', '10000', '350'],
  ['7', '仁人名师', '5000', '320'],
  ['6', '为师有道', '2000', '300'],
  ['5', '学长师友', '1000', '280'],
  ['4', '有学而志', '500', '250'],
  ['3', '游学四方', '200', '220'],
  ['2', '小有所成', '50', '200'],
  ['1', '初来乍到', '0', '180'],
];

/**
 * Pairs of question and answer, taken apart by position when rendered; the question is the key.
 */
const questions = [
  [
    'Q：头衔是什么？有什么作用？',
    '头衔是身份的象征，会随着等级变化；等级则反映您答题的活跃程度。等级越高，精力点上限越高，每天能答的题也越多。',
  ],
  [
    'Q：如何升级？',
    '经验值达到要求就会升级。经验值就是您答对的题数，每答对一题获得1点经验值。答得越准，升级越快。',
  ],
];

export const GradeDescription = observer(function GradeDescription() {
  const user = useShownUser();
  const { level } = user;
  // Missing experience counts as 0, so the figures read 0 instead of undefined.
  const exp = user.exp ?? 0;
  // The bar is filled by exp / next: 120 of 200 gives 0.6, a width of 60%. Experience beyond the
  // goal, say 250 of 200, is capped at 1 to keep the width at 100%. A goal of 0 would mean a
  // division by zero and takes the other branch, a full bar.
  const next = user.next_level_exp ?? 0;
  // On the highest level there is nothing left to reach.
  const share = next > 0 ? Math.min(1, exp / next) : 1;
  const color = Theme.defaultTextColor;
  const brand = { color: Theme.primaryColor };
  return (
    <PageContainer title="等级说明" white>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={[styles.progress, { borderColor: Theme.borderColor }]}>
          <MvText style={[styles.heading, { color }]}>下个等级所需经验:</MvText>
          <View style={[styles.bar, { backgroundColor: inLight('#f0f0f0', Theme.borderColor) }]}>
            <View
              style={{ width: `${100 * share}%`, height: '100%', backgroundColor: Theme.primaryColor }}
              testID="level-progress"
            />
          </View>
          <View style={styles.figures}>
            <MvText style={[styles.text, brand]}>{`Lv.${level?.level ?? 0} (${level?.name ?? ''})`}</MvText>
            <MvText style={[styles.text, { color }]}>{`${exp}/${next}`}</MvText>
          </View>
        </View>
        {questions.map(([question, answer]) => (
          <View key={question} style={styles.question}>
            <MvText style={[styles.heading, { color }]}>{question}</MvText>
            <MvText style={[styles.text, { color: Theme.textColor }]}>{answer}</MvText>
          </View>
        ))}
        <View style={[styles.table, { borderColor: Theme.borderColor }]}>
          {levels.map((row) => (
            <View key={row[0]} style={styles.row}>
              {row.map((cell) => (
                <View key={cell} style={[styles.cell, { borderColor: Theme.borderColor }]}>
                  <MvText style={[styles.text, { color }]}>{cell}</MvText>
                </View>
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
    </PageContainer>
  );
});

/**
 * One hairline for the whole grid: the table draws its left and top edge and the cells draw their
 * right and bottom edge, so neighbouring cells share a line instead of doubling it.
 */
const line = StyleSheet.hairlineWidth;

const styles = StyleSheet.create({
  content: { padding: pixel(15), paddingBottom: pixel(30) + Device.bottomInset },
  progress: { gap: pixel(10), paddingBottom: pixel(15), borderBottomWidth: line },
  heading: { fontSize: font(15), fontWeight: 'bold' },
  text: { fontSize: font(13), lineHeight: font(22) },
  bar: { height: pixel(6), overflow: 'hidden', borderRadius: pixel(3) },
  figures: { flexDirection: 'row', justifyContent: 'space-between' },
  question: { gap: pixel(6), marginTop: pixel(18) },
  table: { marginTop: pixel(20), borderLeftWidth: line, borderTopWidth: line },
  row: { flexDirection: 'row' },
  cell: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: pixel(6),
    borderRightWidth: line,
    borderBottomWidth: line,
  },
});
