/*
 * Reads an item's comments page by page and draws them in a QueryList, each row a CommentItem.
 * Pressing a comment, or whatever else CommentItem hands to onPressItem, opens an action sheet
 * that leads to the report screen or to an answer. The list holds no input of its own: it passes
 * the answer's target up through onReply and setReply.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import type { CommentTableEnum } from '#/api/types';
import { EmptyView } from '#/components/layout/EmptyView';
import { ListFooter } from '#/components/layout/ListFooter';
import { Placeholder } from '#/components/layout/Placeholder';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { ActionSheet } from '#/components/operateFeedback/ActionSheet';
import { CommentItem } from './CommentItem';
import { type ReplyTarget, replyTo } from './replyTarget';
import type { Comment, Reply } from './sendComment';

type Props = Partial<Omit<ComponentProps<typeof QueryList<Comment>>, 'queryResult'>> & {
  media: { id: number };
  commentType: CommentTableEnum;
  /** Nothing is read while this holds. */
  skip?: boolean;
  /** The user is about to answer a comment: time to show the input. */
  onReply?: () => void;
  setReply: (target: ReplyTarget) => void;
};

/**
 * One shared object takes the place of whatever error the query gave, so the list view gets this
 * wording and not the raw message.
 */
const failure = new Error('好像出了点问题，请提交反馈');

/** The comments on an item. Other props go to the list view, a header for example. */
export const CommentList = observer(function CommentList(props: Props) {
  // ListEmptyComponent is taken out of the rest so that the placeholder can stand in for it during
  // loading. What remains in `list` is spread after the defaults below and may replace them, but
  // it can't replace queryResult or ListFooterComponent, which come later.
  const { media, commentType, skip, onReply, setReply, ListEmptyComponent = NoComments, ...list } = props;
  const comments = usePagedQuery({
    query: GQL.CommentsQuery,
    variables: { type: commentType, id: media.id },
    options: { skip },
    page: ({ comments }) => comments,
  });

  const choose = (comment: Comment | Reply) =>
    ActionSheet.show({
      data: [{ name: '举报' }, { name: '回复' }],
      callback: ({ name }) => {
        if (name === '举报')
          return Helper.rootNavigate('Report', {
            reportable_id: comment.id,
            reportable_type: 'COMMENT',
          });
        // CommentSection passes `write` here, which asks for the sign-in first, and a setReply
        // that drops the target while nobody is signed in. Hence neither call needs a check of its
        // own.
        onReply?.();
        setReply(replyTo(comment));
      },
    });

  return (
    <QueryList
      renderItem={({ item }) => <CommentItem comment={item} onPressItem={choose} />}
      ItemSeparatorComponent={Separator}
      onEndReachedThreshold={0.3}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      {...list}
      // What stands above the comments stays while they load.
      queryResult={{ ...comments, loading: false, error: comments.error && failure }}
      ListEmptyComponent={comments.loading ? Loading : ListEmptyComponent}
      ListFooterComponent={End}
    />
  );
});

const Separator = observer(function Separator() {
  return <View style={[styles.separator, { backgroundColor: Theme.borderColor }]} />;
});
const Loading = () => <Placeholder type="comment" quantity={5} />;
const NoComments = () => <EmptyView description="还没有评论，开始你的表演吧" />;
const End = () => <ListFooter finished />;

const styles = StyleSheet.create({ separator: { height: 0.6, marginLeft: pixel(15) + 42 } });
