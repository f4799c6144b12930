/*
 * Shows a test's comments as one scrolling list, with the caller's header and a prompt to write on
 * top. useCommentInput ties the parts together: the prompt and the list's onReply both call its
 * `write`, the list also gets its `setReply`, and the `input` it returns is drawn beside the list.
 */
import { observer } from 'mobx-react-lite';
import { type ReactElement, useRef } from 'react';
import { type FlatList, StyleSheet, TouchableOpacity } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { CommentList } from '#/components/comment/CommentList';
import type { Comment } from '#/components/comment/sendComment';
import { useCommentInput } from '#/components/comment/useCommentInput';
import { EmptyView } from '#/components/layout/EmptyView';
import type { TestCategory } from './TestResult';
import { footerHeight } from './TestShareFooter';

type Props = { category: TestCategory; renderHeader: ReactElement };

/** What people say about a test, below the header. */
export const CategoryComments = observer(function CategoryComments({ category, renderHeader }: Props) {
  // Held so that the callback given to useCommentInput can scroll to offset 0, which is the top of
  // the header and not the first comment.
  const list = useRef<FlatList<Comment>>(null);
  const { input, write, setReply } = useCommentInput(category, 'categories', () =>
    list.current?.scrollToOffset({ offset: 0 }),
  );
  return (
    <>
      <CommentList
        ref={list}
        media={category}
        commentType="categories"
        onReply={write}
        setReply={setReply}
        contentContainerStyle={styles.content}
        ListEmptyComponent={NoComments}
        ListHeaderComponent={
          <>
            {renderHeader}
            <TouchableOpacity
              style={[styles.prompt, { backgroundColor: Theme.cardColor }]}
              onPress={write}
              accessibilityRole="button"
            >
              <MvText style={{ color: Theme.textColor }}>我来点评一句吧...</MvText>
            </TouchableOpacity>
          </>
        }
      />
      {input}
    </>
  );
});

const NoComments = () => <EmptyView description="还没有人讨论哦~" />;

/**
 * The bottom padding equals the height of the share footer, which lies over the end of the page;
 * without it the last comment would stay hidden beneath. flexGrow lets a short list still fill the
 * height.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: footerHeight },
  prompt: {
    height: pixel(40),
    justifyContent: 'center',
    margin: pixel(15),
    paddingHorizontal: pixel(15),
    borderRadius: pixel(20),
  },
});
