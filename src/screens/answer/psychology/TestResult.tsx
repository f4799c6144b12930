/*
 * Shows the outcome of a finished test: people with the same result, its picture, the vote on
 * accuracy and the comments. The route brings what the test's page reported, and a query by the
 * question's id brings the category and the explanations; the selected value picks one
 * explanation, whose cover is the picture. The result goes into CategoryComments as its header, so
 * that everything scrolls as one list, while the share footer lies over the bottom.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import type { ForkQuestionQuery } from '#/api/types';
import { storageRoot } from '#/base/sites';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PageContainer } from '#/components/layout/PageContainer';
import { UserAvatar } from '#/components/social/UserAvatar';
import type { RouteParams, ScreenProps } from '#/navigation/routeParams';
import { morvaneTrack, track } from '#/services/tracking';
import { CategoryComments } from './CategoryComments';
import { TestAccuracyVote } from './TestAccuracyVote';
import { resultSize, TestShareFooter } from './TestShareFooter';

/** The test as the server keeps it, with the votes on it. */
export type TestCategory = NonNullable<NonNullable<ForkQuestionQuery['forkQuestion']>['category']>;

const defaultPicture = `${storageRoot}/storage/app/avatars/avatar-11.jpeg`;

/** What a psychological test has found out, and what people say about it. */
export const TestResult = observer(function TestResult({ route, navigation }: ScreenProps<'TestResult'>) {
  const { question, select, answers } = route.params;
  const { data, loading, refetch } = useQueryMiddleware({
    query: GQL.ForkQuestionQuery,
    variables: { id: question.id },
  });
  // The empty dependencies tie the tracking to the mount; votes and new query data render the
  // screen again without counting another result.
  useEffect(() => {
    morvaneTrack('心理测试', '获取', '测试结果', 1);
    track({ category: '心理测试', action: '获取测试结果', name: '获取测试结果' });
  }, []);

  // Undefined while the first answer is awaited, and also when the query fails or finds no
  // question. PageContainer tells these apart by `loading`. Once there is a category, a later
  // refetch shows neither the loading state nor the error, so the comments stay in place.
  const category = data?.forkQuestion?.category;
  const results = data?.forkQuestion?.forkExplanations ?? [];
  // Both sides are compared as strings because the selected value comes from a web page and
  // `answer` from the server: 2 and '2' match. Without a match, or with a match that has no cover,
  // the screen draws defaultPicture, but the footer gets the empty value and leaves the picture
  // off the shared card.
  const picture = results.find(({ answer }) => String(answer) === String(select.Value))?.cover;
  return (
    <PageContainer
      title={category?.name ?? ''}
      white
      loading={loading && !category}
      error={!loading && !category}
      refetch={refetch}
    >
      {category && (
        <>
          <CategoryComments
            category={category}
            renderHeader={
              <View style={styles.body}>
                <SameResult answers={answers} />
                <View style={styles.result}>
                  <MvImage
                    source={{ uri: picture ?? defaultPicture }}
                    {...resultSize}
                    radius={pixel(10)}
                    accessibilityLabel="测试结果"
                  />
                </View>
                <TestAccuracyVote
                  category={category}
                  question={question}
                  onRetake={() => navigation.replace('PsychologicalTests', { category })}
                />
                <MvText style={[styles.heading, { color: Theme.defaultTextColor }]}>全部评论</MvText>
              </View>
            }
          />
          {Config.AppStore !== 'huawei' && <TestShareFooter image={picture} category={category} />}
        </>
      )}
    </PageContainer>
  );
});

const SameResult = observer(function SameResult({ answers }: Pick<RouteParams['TestResult'], 'answers'>) {
  // The web page may report nobody else; the sentence and the row of avatars are then left out
  // together.
  if (!answers?.length) return null;
  return (
    <>
      <MvText style={[styles.line, { color: Theme.defaultTextColor }]}>你们有着一样的测试结果哦~</MvText>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.people}>
        {answers.map(({ user }, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: somebody may have had it twice
          <UserAvatar key={i} user={user} size={pixel(55)} />
        ))}
      </ScrollView>
    </>
  );
});

const styles = StyleSheet.create({
  body: { padding: pixel(15), paddingBottom: 0 },
  line: { marginBottom: pixel(12), fontSize: font(15) },
  people: { gap: pixel(15), marginBottom: pixel(15) },
  result: { borderRadius: pixel(10), boxShadow: `0 ${pixel(2)}px ${pixel(8)}px rgba(0,0,0,0.15)` },
  heading: { marginTop: pixel(20), fontSize: font(16), fontWeight: 'bold' },
});
