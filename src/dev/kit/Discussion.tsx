/*
 * Shows comments on one question in both of their forms, as a full page and as a panel opened by a
 * button. The page first fetches the question, then hands it to the comment list, with the
 * question's text and marks as the list's header. Both forms use id 1 and the type "questions", so
 * they are about the same question, and both sit inside SignedIn.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { MvButton } from '#/components/base/MvButton';
import { MvText } from '#/components/base/MvText';
import { Row } from '#/components/base/Row';
import { CommentOverlay, type CommentOverlayHandle } from '#/components/comment/CommentOverlay';
import { CommentSection } from '#/components/comment/CommentSection';
import { PageContainer } from '#/components/layout/PageContainer';
import { Favorite } from '#/components/social/Favorite';
import { Like } from '#/components/social/Like';
import { SignedIn } from './SignedIn';

/** A whole screen from the kit: a question, its heart and star, and what people say about it. */
const QuestionPage = observer(function QuestionPage({ id }: { id: number }) {
  const { data, loading, error, refetch } = useQueryMiddleware({
    query: GQL.QuestionQuery,
    variables: { id },
  });
  // Undefined until the first result. The flags below lean on it: loading and error count just
  // while there is no question, so a later refetch or its failure doesn't take away a page already
  // shown. `empty` is true during the first load as well.
  const question = data?.question;
  return (
    <PageContainer
      title="题目讨论"
      white
      loading={loading && !question}
      error={!question && error}
      refetch={refetch}
      empty={!question}
    >
      {question && (
        <CommentSection
          media={question}
          commentType="questions"
          ListHeaderComponent={
            <View style={styles.header}>
              <MvText style={{ color: Theme.defaultTextColor, fontSize: font(17) }}>
                {question.description}
              </MvText>
              <Row style={styles.marks}>
                <Favorite media={question} favoriteType="QUESTION" favorited={question.favorite_status} />
                <Like media={question} type="icon" isQuestion iconSize={pixel(18)} />
                <MvText style={{ color: Theme.textColor }}>{question.count_comments} 条评论</MvText>
              </Row>
            </View>
          }
        />
      )}
    </PageContainer>
  );
});

/** The same comments in the panel that videos and exams lay over themselves. */
const Panel = () => {
  // The overlay is opened through its handle and not by a prop. The handle is null until the
  // overlay is mounted, hence the `?.` at the press.
  const panel = useRef<CommentOverlayHandle>(null);
  return (
    <>
      <MvButton text="面板" plain onPress={() => panel.current?.showComment()} />
      <CommentOverlay ref={panel} media={{ id: 1 }} commentType="questions" />
    </>
  );
};

export const Discussion = () => (
  <SignedIn>
    <QuestionPage id={1} />
    <Panel />
  </SignedIn>
);

/**
 * These sizes are worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  header: { gap: pixel(12), padding: pixel(15) },
  marks: { gap: pixel(20) },
});
