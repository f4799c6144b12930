/*
 * Reports on a handed-in exam from the questions in the route: the verdict, a ring with the share
 * of right answers, and a grid coloured by outcome. One set of figures feeds the texts, the ring
 * and the reward buttons, so they agree with each other. From the grid one gets to the exam screen
 * with the same questions, which shows them as handed in; the buttons below lead on to a new exam.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Question } from 'tandor/tandor_components/answer/question';
import { inLight } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { PageContainer } from '#/components/layout/PageContainer';
import { chinaTime } from '#/helpers/format';
import type { ScreenProps } from '#/navigation/routeParams';
import { ProgressCircle } from '#/overlay/ProgressCircle';
import { ExamButtons } from './ExamButtons';
import { figuresOf, isDone, isRight } from './figures';
import { Numbers } from './Numbers';

/**
 * Serves the verdict, the ring, the legend and the grid alike, so the legend stays true when the
 * colour is changed here.
 */
const right = '#3BD4C2';
const wrong = '#FF7271';

/** How an exam went. Each question leads to its answer; the reward waits below. */
export const ExamResult = observer(function ExamResult({ route, navigation }: ScreenProps<'ExamResult'>) {
  const { category, questions } = route.params;
  // The initialiser runs once, so the time stays that of the first render and doesn't move on when
  // the page is drawn again.
  const [time] = useState(() => chinaTime());
  const figures = figuresOf(questions);
  const open = inLight('#C9CFD6', Theme.borderColor);
  // The order of the tests matters: right answers are taken out first, so a question that is done
  // but falls through to the second test was answered wrongly.
  const colorOf = (question: Question) => (isRight(question) ? right : isDone(question) ? wrong : open);
  const ink = { color: Theme.defaultTextColor };
  const grey = { color: Theme.textColor };

  // Numbers use navigate, which leaves this page beneath, so going back returns to it with its
  // claimed reward remembered. Going on uses replace and passes no questions, which is what makes
  // the exam screen start a fresh exam instead of showing this one.
  return (
    <PageContainer title="练习报告" white>
      <ScrollView contentContainerStyle={styles.page}>
        <MvText style={[styles.line, grey]}>考试分区：{category.name}</MvText>
        <MvText style={[styles.line, grey]}>交卷时间：{time}</MvText>
        <MvText style={[styles.line, grey]}>
          考试结果：
          <MvText style={{ color: figures.passed ? right : wrong }}>
            {figures.passed ? '通过' : '未及格，领安慰奖励'}
          </MvText>
        </MvText>
        <View style={styles.ring} testID="exam-score">
          <ProgressCircle
            size={0.45 * Device.width}
            thickness={10}
            progress={figures.rightShare}
            color={right}
            trackColor={Theme.borderColor}
            showsText={false}
          />
          <View style={styles.score}>
            <MvText style={[styles.number, ink]}>
              {figures.right}
              <MvText style={styles.small}>正确</MvText>
            </MvText>
            <MvText style={[styles.small, grey]}>（共{figures.total}题）</MvText>
          </View>
        </View>
        <MvText style={[styles.title, ink]}>答题卡</MvText>
        <View style={styles.legend}>
          {[
            [right, '正确'],
            [wrong, '错误'],
            [open, '未答'],
          ].map(([color, name]) => (
            <View key={name} style={styles.sign}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              <MvText style={[styles.small, grey]}>{name}</MvText>
            </View>
          ))}
          <MvText style={[styles.total, grey]}>共{figures.total}题</MvText>
        </View>
        <Numbers
          questions={questions}
          colorOf={colorOf}
          onPress={(viewableQuestionIndex) =>
            navigation.navigate('Exam', { viewableQuestionIndex, questions, category })
          }
        />
      </ScrollView>
      <ExamButtons
        questions={questions}
        passed={figures.passed}
        goOn={() => navigation.replace('Exam', { category, question_id: null })}
      />
    </PageContainer>
  );
});

/**
 * The score has no offsets of its own: lying absolutely inside the ring, it is centred by the
 * ring's alignment and so sits in the middle of the circle. That is why the circle draws no text
 * itself.
 */
const styles = StyleSheet.create({
  page: { padding: pixel(15) },
  line: { marginBottom: pixel(6), fontSize: font(13) },
  ring: { alignItems: 'center', justifyContent: 'center', marginVertical: pixel(20) },
  score: { position: 'absolute', alignItems: 'center' },
  number: { fontSize: font(36), fontWeight: 'bold' },
  small: { fontSize: font(12) },
  title: { fontSize: font(16), fontWeight: 'bold' },
  legend: { flexDirection: 'row', alignItems: 'center', gap: pixel(15), marginVertical: pixel(10) },
  sign: { flexDirection: 'row', alignItems: 'center', gap: pixel(5) },
  dot: { width: pixel(8), height: pixel(8), borderRadius: pixel(4) },
  total: { flex: 1, fontSize: font(12), textAlign: 'right' },
});
