/*
 * Tests sendComment against a server whose answers are held back, so that each test can look at
 * the cache before and after an answer arrives. Every test starts with a new client, a signed-in
 * user and one loaded comment, number 5. `sent` lists the requests in the order they went out, and
 * `outcome` collects what onSent and onRefused report. The tests cover optimistic entries,
 * replies, and the search for a comment whose answer got lost.
 */
import '#/base/installGlobals';
import { GQL } from '#/api/gql';
import { heldServer, settle } from '#/api/heldServer';
import { appStore, userStore } from '#/stores';
import { sendComment } from './sendComment';

/**
 * Somebody other than the signed-in user, whose id is 9; isNew therefore never takes this author's
 * comments for the user's own.
 */
const author = {
  __typename: 'User',
  id: 2,
  name: '小红',
  avatar: null,
  is_admin: false,
  level: null,
  gender: 1,
};
const row = (id: number, more = {}) => ({
  __typename: 'Comment',
  id,
  content: `第${id}条`,
  user: author,
  liked: false,
  time_ago: '1天前',
  count_likes: 0,
  ...more,
});
/**
 * Page 2 with more to come isn't what a fresh first page would say, so a test can tell whether
 * adding a comment left the paging as it was.
 */
const page = (data: unknown[]) => ({
  __typename: 'CommentPaginator',
  paginatorInfo: { __typename: 'PaginatorInfo', currentPage: 2, hasMorePages: true },
  data,
});
/**
 * The count follows the number of rows, so one reply written here gives comment 5 a count of 1.
 */
const replies = (data: unknown[]) => ({
  comment: { __typename: 'Comment', id: 5, comments_count: data.length, replies: page(data) },
});

const target = { type: 'questions', id: 1 } as const;
let sent: ReturnType<typeof heldServer>['sent'];
let outcome: string[];

beforeEach(() => {
  const server = heldServer();
  sent = server.sent;
  outcome = [];
  appStore.setClient(server.client);
  userStore.setMe({ id: 9, name: '小明', token: 't' });
  // The list has to be in the cache beforehand: addComment changes a loaded list and does nothing
  // where none is held.
  appStore.client.writeQuery({
    query: GQL.CommentsQuery,
    variables: target,
    data: { comments: page([row(5, { comments_count: 1 })]) } as never,
  });
});

/**
 * The second argument asks for optimistic data too; without it, comments still under way wouldn't
 * be seen.
 */
const shown = () =>
  appStore.client.readQuery({ query: GQL.CommentsQuery, variables: target }, true)?.comments;
const texts = () => shown()?.data.map(({ content }) => content);
const send = (content: string, replyId: number | null = null) =>
  sendComment({
    mediaId: 1,
    commentType: 'questions',
    replyId,
    content,
    onSent: () => outcome.push(`${content} 成功`),
    onRefused: (error) => outcome.push((error as Error).message),
  });

test('comments under way stand side by side; each becomes the server’s or goes', async () => {
  send('  甲 ');
  send('乙');
  await settle();
  expect(texts()).toEqual(['乙', '  甲 ', '第5条']);
  // The server gets the trimmed text, while the provisional entry above keeps the blanks as typed.
  expect(sent[0].variables).toEqual({ ...target, content: '甲' });

  // The second request is answered first, to show that each provisional entry is settled on its
  // own. Comment 21 takes the place of its entry; the refusal that follows removes the other one
  // and leaves 21 alone.
  await sent[1].answer({ data: { createComment: row(21, { content: '乙', comments_count: 0 }) } });
  await sent[0].answer({ data: { createComment: null }, errors: [{ message: '不可以' }] });
  expect(shown()?.data.map(({ id }) => id)).toEqual([21, 5]);
  expect(shown()?.paginatorInfo).toMatchObject({ currentPage: 2, hasMorePages: true });
  expect(outcome).toEqual(['乙 成功', '不可以']);
});

test('a reply stands last and counts in both lists', async () => {
  const query = { query: GQL.RepliesCommentQuery, variables: { id: 5 } };
  appStore.client.writeQuery({ ...query, data: replies([row(6, { reply: null })]) as never });
  // Number 5 is a comment and not a reply on a watched list, so findReply finds nothing and 5
  // itself serves as the parent.
  send('丙', 5);
  await settle();
  expect(appStore.client.readQuery(query, true)?.comment?.replies.data.map(({ content }) => content)).toEqual(
    ['第6条', '丙'],
  );
  // The cache keeps comment 5 once for both queries, so the count that addReply raises from 1 to 2
  // shows in the item's list as well.
  expect(shown()?.data[0].comments_count).toBe(2);
});

test('an answer to a reply joins the list in which that reply stands', async () => {
  // findReply goes through the client's observable queries, so writing to the cache wouldn't do
  // here: the replies must be watched by a subscriber.
  const list = appStore.client.watchQuery({ query: GQL.RepliesCommentQuery, variables: { id: 5 } });
  const watched = list.subscribe(() => {});
  await settle();
  await sent[0].answer({ data: replies([row(6, { reply: null })]) });
  const below = () =>
    list
      .getCurrentResult()
      .data?.comment?.replies?.data?.map((reply) => [reply?.content, reply?.reply?.user?.name]);

  // Reply 6 stands below comment 5, so the new entry has to land in that list, naming the author
  // of 6 as the one answered.
  send('丁', 6);
  await settle();
  expect(below()).toEqual([
    ['第6条', undefined],
    ['丁', '小红'],
  ]);
  await sent[1].answer({ data: { createComment: row(22, { content: '丁', reply: row(6) }) } });
  expect(below()?.at(-1)).toEqual(['丁', '小红']);
  expect(outcome).toEqual(['丁 成功']);

  // One that is on no list goes its way all the same.
  send('戊', 77);
  // With 77 on no list, the parent falls back to 77, for which no replies are held. addReply then
  // changes nothing, yet onSent still runs.
  await settle();
  await sent[2].answer({ data: { createComment: row(23, { reply: null }) } });
  expect(outcome).toEqual(['丁 成功', '戊 成功']);
  watched.unsubscribe();
});

test('a comment whose answer got lost is looked for before it is sent again', async () => {
  // A comment by user 9, the one signed in, as isNew demands of a match.
  const own = (id: number, content: string) =>
    row(id, { content, user: { ...author, id: 9 }, comments_count: 0 });
  send('甲');
  await settle();
  // A failed connection leaves open whether the server stored the comment. That is why the next
  // send of the same words starts with a query.
  await sent[0].answer(new Error('Failed to fetch'));
  send('甲');
  await settle();
  // The newest known id was 5 when the words were sent. Comment 21 is higher, has the same author
  // and the same text, so it counts as the lost one and no second mutation goes out.
  await sent[1].answer({ data: { comments: page([own(21, '甲'), row(5, { comments_count: 1 })]) } });
  expect(outcome).toEqual(['Failed to fetch', '甲 成功']);
  expect(texts()).toEqual(['甲', '第5条']);

  // The same words again are another comment, of which the one before tells nothing.
  send('甲');
  await settle();
  await sent[2].answer(new Error('Failed to fetch'));
  send('甲');
  await settle();
  // By now 21 is in the cache and thus the newest known id. As 21 isn't greater than 21, the
  // search finds nothing and the comment is sent again, which makes the fifth request.
  await sent[3].answer({ data: { comments: page([own(21, '甲')]) } });
  expect(sent.map(({ name }) => name)).toEqual([
    'CreateCommentMutation',
    'CommentsQuery',
    'CreateCommentMutation',
    'CommentsQuery',
    'CreateCommentMutation',
  ]);
});
