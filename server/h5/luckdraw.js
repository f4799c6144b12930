/*
 * Builds the lucky draw page: a countdown, a button to join, tonight's entrants and last night's
 * result. The elements are made first, then fromApp supplies id and token, and refresh fills the
 * page from the server. Joining and reloading run through attempt, which shows errors and allows a
 * retry. A timer redraws the countdown and refreshes when it runs out.
 */
import { fromApp, make, tell } from './bridge.js';

/**
 * Shaped like a GraphQL error, so a failed request or an unreadable answer takes the same path as
 * a refusal.
 */
const unreachable = { errors: [{ message: '网络异常，请稍后再试' }] };

async function ask(token, query, variables) {
  const { data, errors } = await fetch('/gql', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', token: token ?? '' },
    body: JSON.stringify({ query, variables }),
  })
    .then((answer) => answer.json())
    .catch(() => unreachable);
  if (errors) throw new Error(errors[0].message);
  return data;
}

/**
 * 3725 seconds become 01:02:05.
 */
const clock = (seconds) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');

const resultText = ({ status, amount }) =>
  status === 1 ? `恭喜你，昨晚抽中了${amount}元红包！` : '很遗憾，昨晚没有抽中，继续参与可以提高中奖率哦';

export default async function luckdraw(main) {
  main.className = 'draw';
  const back = make('button', { className: 'back', ariaLabel: '返回', onclick: () => tell('goBack') }, '‹');
  const countdown = make('div', { className: 'countdown' }, '--:--:--');
  const join = make('button', { disabled: true }, '参与抽奖');
  const message = make('p', { className: 'note' });
  const last = make('section', { hidden: true });
  const entrants = make('div', { className: 'entrants' });
  const caption = make('p', {}, '今晚参与的答友');
  const card = make(
    'section',
    {},
    join,
    message,
    make('button', { className: 'plain', onclick: () => tell('startRewardVideoAd') }, '看视频领奖励'),
  );
  main.append(back, make('h1', {}, '高额提现抽奖'), make('p', {}, '距离开奖还有'), countdown, card, last);
  main.append(make('section', {}, caption, entrants));

  const { id, token } = await fromApp();
  // 0 means there is nothing to count down to, and the timer then does nothing.
  let end = 0;
  async function refresh() {
    const { luckyDrawInfo } = await ask(token, '{ luckyDrawInfo { countdown signUp data { name } } }');
    // Keeping the end time rather than a falling counter means late or skipped ticks do not make
    // the clock drift.
    end = Date.now() + luckyDrawInfo.countdown * 1000;
    join.disabled = luckyDrawInfo.signUp || !token;
    join.textContent = luckyDrawInfo.signUp ? '已参与，等待开奖' : token ? '参与抽奖' : '登录后参与抽奖';
    caption.textContent = `今晚已有${luckyDrawInfo.data.length}位答友参与`;
    entrants.replaceChildren(...luckyDrawInfo.data.map(({ name }) => make('span', {}, name)));
    // Last night's result belongs to a user, so guests stop here.
    if (!token) return;
    const query = 'query ($id: Int!) { luckyUser(user_id: $id) { status amount } }';
    const { luckyUser } = await ask(token, query, { id });
    last.hidden = !luckyUser;
    if (!luckyUser) return;
    last.replaceChildren(resultText(luckyUser));
    if (luckyUser.status === 1)
      last.append(make('button', { onclick: () => tell('navigate', { route: 'Withdraw' }) }, '去提现'));
  }
  /** One thing at a time. After a failure the button tries again. */
  async function attempt(action) {
    // On success the button stays as refresh left it; only a failure enables it here.
    join.disabled = true;
    message.replaceChildren();
    await action().catch((error) => {
      message.replaceChildren(error.message);
      join.disabled = false;
    });
  }
  join.onclick = () =>
    attempt(async () => {
      // For a guest the button is enabled only after a failure, and then it just reloads.
      if (token) await ask(token, 'mutation { joinLuckyDraw { id } }');
      await refresh();
    });
  // attempt catches failures, so the timer below starts even if the first load fails.
  await attempt(refresh);
  const timer = setInterval(() => {
    // Once the page has been taken out of the document the timer ends itself.
    if (!main.isConnected) return clearInterval(timer);
    if (!end) return;
    const left = Math.ceil((end - Date.now()) / 1000);
    countdown.textContent = clock(Math.max(0, left));
    if (left <= 0) {
      // Cleared before the request, or the ticks during it would start further refreshes.
      end = 0;
      attempt(refresh);
    }
  }, 500);
}
