/*
 * Serves the web pages seen outside the app and the data for psychological tests. `answerPage`
 * picks the answer by the first part of the path: HTML built here for shared questions and
 * download hints, JSON for a test, or a file from the `h5` folder. Whatever finds nothing ends in
 * the same 404 page. Names and texts from the state are escaped where they are put into HTML.
 */
import { psychologicalTests } from '../content/psychologicalTests';
import { originOf } from '../rules/caller';
import { findQuestion } from '../rules/targets';
import { db } from '../state';
import { sendFile } from './files';
import { type Call, send } from './http';

const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
/**
 * One pass over the text, so an ampersand made by a replacement isn't escaped again: `<b>` becomes
 * `&lt;b&gt;`.
 */
const escaped = (text: string) => text.replace(/[&<>"']/g, (character) => entities[character]);

/** An ordinary page for people outside the app; `content` is HTML. */
function sendPage(call: Call, title: string, content: string, status = 200) {
  // The title is escaped here but `content` goes in as it is, so callers escape each text they put
  // into it.
  const page = `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
<link rel="stylesheet" href="/h5/style.css">
</head>
<body><main>${content}</main></body>
</html>`;
  send(call, page, { status, type: 'text/html; charset=utf-8' });
}

const missing = (call: Call) => sendPage(call, 'Velquo', '<h1>内容不存在或已删除</h1>', 404);
const download = '<p><a href="/download">下载Velquo，一起答题</a></p>';

function sharedBy(call: Call) {
  // Without `user_id` this looks for 0, and for NaN if it is no number; when no user is found the
  // line about the invitation is left out.
  const user = db.users.get(Number(call.url.searchParams.get('user_id')));
  return user ? `<p class="note">${escaped(user.name)}邀请你来答题</p>` : '';
}

function sendQuestion(call: Call, id: number) {
  const question = findQuestion(id, null);
  if (!question) return missing(call);
  // A question with a video shows its cover; with neither picture nor cover there is no image.
  const picture = question.image?.path ?? question.video?.cover;
  const options = question.options.map((option) => `<li>${escaped(option)}</li>`).join('');
  sendPage(
    call,
    question.description,
    `${sharedBy(call)}<h1>${escaped(question.description)}</h1>
${picture ? `<img src="${escaped(picture)}" alt="">` : ''}
<ol type="A">${options}</ol>${download}`,
  );
}

/** What the page of a psychological test needs, with some people who had the same result. */
function sendTest(call: Call, id: number) {
  const test = psychologicalTests.find((one) => one.id === id);
  if (!test) return missing(call);
  const origin = originOf(call.request);
  // At most six, the last of those listed who have an avatar and aren't deleted.
  const others = db.users.list(({ avatar, deleted }) => !!avatar && !deleted).slice(-6);
  send(call, {
    needLookAd: test.needsVideo,
    question: { id },
    questions: test.questions,
    results: test.results.map(({ value, title }) => ({ Value: value, Text: title })),
    answers: others.map(({ id, name, avatar }) => ({ user: { id, name, avatar: origin + avatar } })),
  });
}

/** The app's web pages under `/h5/`, and those behind shared links. */
export async function answerPage(call: Call, path: string) {
  // The path starts with a slash, so the first part is empty: `/h5/tests/3` gives room `h5`, name
  // `tests` and last `3`.
  const [, room, name = '', last = ''] = path.split('/');
  if (room === 'question') return sendQuestion(call, Number(name));
  if (room === 'download')
    return sendPage(
      call,
      '下载Velquo',
      '<h1>Velquo</h1><p>答题长知识，还有奖励拿。请在手机的应用商店中搜索“Velquo”下载。</p>',
    );
  if (room === 'jdjr')
    return sendPage(
      call,
      '京东金融',
      '<h1>京东金融</h1><p>请在手机的应用商店中搜索“京东金融”下载，用同一个手机号登录后即可收到提现。</p>',
    );
  if (room !== 'h5') return missing(call);
  if (name === 'tests') return sendTest(call, Number(last));
  // `/h5` leaves '' and `/h5/` leaves '/', which both become `/index.html`; `/h5/style.css`
  // becomes `/style.css`.
  const file = path.slice('/h5'.length).replace(/^\/?$/, '/index.html');
  if (!(await sendFile(call, `${__dirname}/../h5`, file, 'no-cache'))) missing(call);
}
