/*
 * Reads the replies of one comment and draws them as ReplyItems, followed by a row that leads to
 * more. That row takes two steps: the first tap changes its label, later taps load a page. The row
 * goes once as many replies are shown as the comment counts.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { GQL } from '#/api/gql';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { ReplyItem } from './ReplyItem';
import type { Comment, Reply } from './sendComment';

type Props = { of: Comment; onPressItem: (reply: Reply) => void };

/** The replies below a comment, and the way to further ones. */
export const Replies = observer(function Replies({ of: comment, onPressItem }: Props) {
  // addReply in sendComment.ts writes to this same query with the same `{ id }`, which is how a
  // reply just sent gets into `rows`. Changing the variables on one side would part the two.
  const { rows, refreshing, loadMore } = usePagedQuery({
    query: GQL.RepliesCommentQuery,
    variables: { id: comment.id },
    page: ({ comment }) => comment?.replies,
  });
  const [expanded, setExpanded] = useState(false);
  const [loadingMore, setLoadingMore] = useState(false);
  // Holds for a comment without replies and also while the first page is still on its way, so no
  // spinner shows then.
  if (rows.length === 0) return null;

  // The comment's own total, against which the loaded rows are measured. With a count of 5 and one
  // row loaded, the label offers 4 more; after the first tap it changes to the general wording.
  // addReply raises count and rows together, so a new reply doesn't bring the row back.
  const count = comment.comments_count ?? 0;
  const loading = refreshing || loadingMore;
  const expand = async () => {
    // The first tap only says that there are more.
    if (!expanded) return setExpanded(true);
    setLoadingMore(true);
    await loadMore();
    setLoadingMore(false);
  };
  return (
    <>
      {rows.map((reply) => (
        <ReplyItem key={reply.id} comment={reply} onPressItem={onPressItem} />
      ))}
      {(loading || count !== rows.length) && (
        <TouchFeedback style={styles.expander} onPress={expand} waitTime={300} disabled={loading}>
          {loading && <ActivityIndicator size="small" color={Theme.grey} />}
          <MvText style={[styles.text, { color: Theme.grey }]}>
            {loading
              ? '加载中'
              : !expanded && count > rows.length
                ? `展开${count - 1}条回复`
                : '展开更多回复'}
          </MvText>
          {!loading && <SvgIcon name={SvgPath.down} size={font(12)} color={Theme.grey} />}
        </TouchFeedback>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  expander: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixel(7),
    marginLeft: pixel(74),
    paddingLeft: pixel(15),
    paddingTop: pixel(15),
    paddingBottom: 10,
  },
  text: { fontSize: pixel(12) },
});
