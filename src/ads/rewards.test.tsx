/*
 * Checks how claims for watched videos and clicked ads end: paid, refused, or with the answer
 * lost. Each claim runs through the app's own code down to a faked `fetch`, which takes its next
 * answer from `refusals` and notes the reason in `claims`. What comes back is read from the toast
 * spy and from the dialogs that `showDialog` renders. `beforeEach` empties both lists, while
 * `gold` runs on from test to test.
 */
import '#/base/installGlobals';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Fragment } from 'react';
import { makeApolloClient } from '#/api/clients';
import { overlays } from '#/overlay/overlays';
import { modalStore, observer, userStore } from '#/stores';
import { ErrorDialog } from './dialogs/ErrorDialog';
import { RewardDialog } from './dialogs/RewardDialog';
import { getVideoReward } from './rewards';
import { useClickReward } from './useClickReward';

// Without it, `adModule` and `adView` give null wherever no native module answers.
jest.mock('./standIn', () => ({ standIn: null }));

const toast = jest.spyOn(Toast, 'show');

/** What the server answers to the next claims: a refusal's message, null for a reward, or the connection breaks. */
let refusals: (string | null | Error)[] = [];
/**
 * The reasons in the order sent. A reason is noted before the answer is picked, so lost and
 * refused claims count as well.
 */
let claims: string[] = [];
/**
 * Not set back between tests: the 200 in the first test holds because no earlier test has been
 * paid.
 */
let gold = 180;

beforeEach(() => {
  jest.clearAllMocks();
  refusals = [];
  claims = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
    const { operationName, variables } = JSON.parse(String(request?.body) || '{}');
    if (operationName === 'RewardMutation') {
      claims.push(variables.reason);
      // An empty list gives undefined, which pays just as null does, so a test lists only the
      // failures that come before the reward.
      const message = refusals.shift();
      if (message instanceof Error) throw message;
      if (message) return Response.json({ data: { reward: null }, errors: [{ message }] });
      gold += 20;
      return Response.json({
        data: { reward: { __typename: 'RewardInfo', gold: 20, ticket: 5, contribute: 0 } },
      });
    }
    const me = { __typename: 'User', id: 7, gold, ticket: 5, exp: 0, next_level_exp: 50, exchange_rate: 600 };
    if (operationName === 'MeMetaQuery')
      return Response.json({ data: { me: { ...me, is_auditer: false, level: null } } });
    if (operationName === 'SignInsQuery') return Response.json({ data: { signIns: null } });
    return Response.json({});
  });
  // Comes before `makeApolloClient`, which is handed `userStore.me`.
  userStore.setMe({ id: 7, gold: 180 });
  makeApolloClient(userStore.me);
});

/** The open layers without their animations. */
const Layers = observer(() =>
  overlays.layers
    .filter(({ closing }) => !closing)
    .map(({ key, draw }) => <Fragment key={key}>{draw(() => overlays.hide(key))}</Fragment>),
);

const showDialog = () =>
  render(
    <>
      <RewardDialog />
      <ErrorDialog />
      <Layers />
    </>,
  );

test('a refused reward shows nothing but the message; a paid one shows itself and the new balance', async () => {
  showDialog();
  refusals = ['再答几题才能领取哦'];
  act(() => getVideoReward({ type: 'AnswerPass' }));
  await waitFor(() => expect(toast).toHaveBeenCalledWith({ content: '再答几题才能领取哦' }));
  expect(screen.queryByTestId('dialog-card')).toBeNull();

  act(() => getVideoReward({ type: 'AnswerPass' }));
  await waitFor(() => expect(screen.getByTestId('reward')).toHaveTextContent('恭喜获得20智慧点'));
  expect(screen.getByText('5精力点')).toBeTruthy();
  // 180 and the 20 of the one paid claim; the refused one added nothing.
  await waitFor(() => expect(screen.getByTestId('balance')).toHaveTextContent(/当前智慧点:200/));
  expect(claims).toEqual(['SUCCESS_ANSWER_VIDEO_REWARD', 'SUCCESS_ANSWER_VIDEO_REWARD']);
});

test('a watched video outlasts a connection that breaks at its claim', async () => {
  showDialog();
  const lost = new TypeError('Failed to fetch');
  // Two losses make three claims: the first and the first press are lost, the second press finds
  // the list empty and is paid.
  refusals = [lost, lost];
  act(() => getVideoReward({ type: 'Audit' }));
  for (const _ of [1, 2]) fireEvent.press(await screen.findByText('重新领取'));
  await waitFor(() => expect(screen.getByTestId('reward')).toHaveTextContent('恭喜获得20智慧点'));
  expect(screen.queryByText('重新领取')).toBeNull();
  expect(claims).toEqual(Array(3).fill('AUDIT_REWAERD_VIDEO_WATCH'));
});

test('a claim that is refused after its answer got lost may have been paid, whatever the server says', async () => {
  showDialog();
  // The loss makes the retry run with `afterLost` set, so the refusal that follows leads to
  // `tellLikelyPaid` and its own text instead of the server's.
  refusals = [new TypeError('Failed to fetch'), '换个说法'];
  act(() => getVideoReward({ type: 'AnswerPass' }));
  fireEvent.press(await screen.findByText('重新领取'));
  await waitFor(() => expect(toast).toHaveBeenCalledWith({ content: '奖励可能已经到账，请查看智慧点' }));
  expect(screen.queryByText('重新领取')).toBeNull();
});

test('what is queued while the dialog is open goes with it; its own button may open it again', () => {
  showDialog();
  const show = (title: string, hideAction?: () => void) =>
    modalStore.showRewardDialog({ reward: { contribute: 2 }, title, hideAction });
  act(() => {
    show('第一个', () => show('按钮带来的'));
    show('第二个');
  });
  expect(screen.getByText('第一个')).toBeTruthy();
  fireEvent.press(screen.getByText('知道了'));
  expect(screen.queryByText('第一个')).toBeNull();
  // This press finds a button only because the first dialog's `hideAction` has opened another.
  // Were 第二个 still queued, a card would remain after it.
  fireEvent.press(screen.getByText('知道了'));
  expect(screen.queryByTestId('dialog-card')).toBeNull();
  expect(modalStore.RewardDialog).toEqual([]);
});

test('a click on an ad pays once, and again only when it was refused', async () => {
  const { result } = renderHook(() => useClickReward({ name: 'Feed广告', again: '请勿重复点击~' }));
  refusals = ['服务器忙'];
  result.current();
  await waitFor(() => expect(toast).toHaveBeenCalledWith({ content: '服务器忙' }));
  // The wait above matters: until the refusal has released the ref, this click would be told
  // 请勿重复点击~. Now it claims, and the next one, made at once, finds the ref set. That makes two
  // claims from three clicks.
  result.current();
  result.current();
  await waitFor(() => expect(toast).toHaveBeenCalledWith({ content: '请勿重复点击~' }));
  expect(claims).toHaveLength(2);
});
