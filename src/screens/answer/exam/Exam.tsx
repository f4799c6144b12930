/*
 * Runs an exam in one of two modes. Without questions in the route it gets them from
 * useExamQuestions, lets the user answer, judges them on handing in, sends the answers and gives
 * way to the result page. With questions in the route it shows those, and going back needs no
 * confirmation. The pager writes the page in view to the store and the screen reads it there; the
 * question pages reach the screen through events.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { judge } from 'tandor/tandor_components/answer/question';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { events } from '#/base/events';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { CommentOverlay, type CommentOverlayHandle } from '#/components/comment/CommentOverlay';
import { ExamGuidance } from '#/components/guidance/ExamGuidance';
import { useGuidance } from '#/components/guidance/useGuidance';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { TitleNavBar } from '#/components/layout/NavBar';
import { useHandleBack } from '#/hooks/useHandleBack';
import { useInFront } from '#/hooks/useInFront';
import { useThrottle } from '#/hooks/useThrottle';
import type { ScreenProps } from '#/navigation/routeParams';
import { generalKnowledge } from '../category';
import { NoQuestion } from '../NoQuestion';
import { QuestionShareOptions } from '../QuestionShareOptions';
import { AnswerCard } from './AnswerCard';
import { ExamPager, type ExamPagerHandle } from './ExamPager';
import { answersOf, isCounted } from './figures';
import { LeaveExamDialog } from './LeaveExamDialog';
import { useExamQuestions } from './useExamQuestions';

/** An exam: its questions side by side, handed in as a whole. With `questions` it shows one that was handed in. */
export const Exam = observer(function Exam({ route, navigation }: ScreenProps<'Exam'>) {
  // The route may carry no params at all; then the category is general knowledge and the start is
  // index 0. Whether judged is set decides the mode throughout this component.
  const { category = generalKnowledge, questions: judged, viewableQuestionIndex = 0 } = route.params ?? {};
  const { store, loading, error, refetch } = useExamQuestions(category, judged);
  const { questions, viewableItemIndex } = store;
  // Undefined while there are no questions. That keeps the tools, the pager, the comments and the
  // guidance away and brings up the placeholder.
  const question = questions[viewableItemIndex];
  const pager = useRef<ExamPagerHandle>(null);
  const comments = useRef<CommentOverlayHandle>(null);
  const inFront = useInFront();

  // Throttled to 1500 ms, so a double tap doesn't send the answers twice or navigate twice.
  const submit = useThrottle(() => {
    if (judged) return navigation.goBack();
    // Judging comes before the answers are gathered and before the result page opens, which
    // colours and counts these same question objects.
    questions.filter(isCounted).forEach(judge);
    // Not awaited: the result page opens without waiting for the server.
    mutateMiddleware({ mutation: GQL.TestAnswersMutation, variables: { answers: answersOf(questions) } });
    // Replacing takes the exam off the stack, so going back from the result doesn't lead into it
    // again.
    navigation.replace('ExamResult', { category, questions });
  }, 1500);
  const showCard = () =>
    AnswerCard.show({
      questions,
      category,
      scrollTo: (index) => pager.current?.goTo(index, false),
      submit,
    });
  const askToLeave = () => LeaveExamDialog.show({ questions, category, leave: navigation.goBack });

  useGuidance(Boolean(question), {
    guidanceKey: 'Exam',
    GuidanceView: ExamGuidance,
    dismissEnabled: true,
  });
  useEffect(() => {
    // Going back is asked about, and swiping between questions looks alike.
    navigation.setOptions({ gestureEnabled: Boolean(judged) });
  }, [navigation, judged]);
  useHandleBack({
    callback: () => {
      // A handed-in exam, or one without questions, has nothing to lose, so the press is reported
      // as not handled. Otherwise the dialog takes over and true says so.
      if (judged || !questions.length) return false;
      askToLeave();
      return true;
    },
  });
  // Without a dependency list this runs after each render, so the handlers see the current
  // questions and mode. The cleanup ends the former listeners first, and none are added while
  // another screen is in front.
  useEffect(() => {
    if (!inFront) return;
    // Reads the store when an event comes, not when the page was drawn. Of 10 questions the one at
    // index 9 is the last.
    const isLast = () => store.viewableItemIndex === questions.length - 1;
    const ends = [
      events.listen('nextQuestion', () => {
        // At index 3 of 10 the pager glides to 4. On the last page a running exam does nothing
        // here; its answer card comes with submitAnswers.
        if (!isLast()) pager.current?.goTo(store.viewableItemIndex + 1);
        else if (judged) Toast.show({ content: '已经是最后一题了' });
      }),
      events.listen('submitAnswers', () => isLast() && showCard()),
      events.listen('showComment', () => comments.current?.showComment()),
    ];
    return () => {
      for (const end of ends) end();
    };
  });

  return (
    <View style={[styles.fill, { backgroundColor: Theme.backgroundColor }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <TitleNavBar
        title={category.name ?? '答题'}
        navBarStyle={{ borderBottomColor: Theme.backgroundColor }}
        backHandler={judged ? undefined : askToLeave}
        rightComponent={
          question && (
            <View style={styles.tools}>
              <TouchableOpacity
                style={styles.card}
                onPress={showCard}
                accessibilityRole="button"
                accessibilityLabel="答题卡"
              >
                <SvgIcon name={SvgPath.order} size={pixel(18)} color={Theme.defaultTextColor} />
              </TouchableOpacity>
              <QuestionShareOptions question={question} category={category} />
            </View>
          )
        }
      />
      {question ? (
        <ExamPager ref={pager} store={store} category={category} startIndex={viewableQuestionIndex} />
      ) : (
        <NoQuestion loading={loading} error={error} reload={refetch} />
      )}
      {question && <CommentOverlay ref={comments} media={question} commentType="questions" />}
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  tools: { flexDirection: 'row', alignItems: 'center' },
  card: { width: pixel(36), height: pixel(44), alignItems: 'center', justifyContent: 'center' },
});
