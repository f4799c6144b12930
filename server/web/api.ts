/*
 * Answers plain HTTP calls by going through a table of method, path pattern and handler; the first
 * row that fits answers, and a call that fits none gets a 404. A video takes three calls: one
 * hands out a signature, the upload spends it and stores the bytes, and the last finds the video
 * by its public id for a signed-in user. The first two share `db.uploadSignatures`, so an upload
 * has to follow its signature within ten minutes.
 */
import { createHash, randomBytes } from 'node:crypto';
import { GraphQLError } from 'graphql';
import { signInWithOutsideAccount } from '../domains/account';
import { address, bearer, callerOf, originOf, userOfToken } from '../rules/caller';
import { formatOfVideo, keepFile } from '../rules/pictures';
import { MINUTE } from '../rules/time';
import { db } from '../state';
import { type Call, readFields, send } from './http';

/** A text in this setting turns maintenance on. */
export const maintenance = () => process.env.MAINTENANCE;

/**
 * The query parameter goes before the header. Even an empty `api_token` keeps the header from
 * being read, as `??` passes over null only.
 */
const userOf = ({ request, url }: Call) =>
  userOfToken(url.searchParams.get('api_token') ?? bearer(request.headers.authorization));

function signature() {
  // 24 bytes make 32 characters of base64url, none of which needs escaping in a URL.
  const text = randomBytes(24).toString('base64url');
  db.uploadSignatures.set(text, Date.now() + 10 * MINUTE);
  return text;
}

/**
 * Video 12 is `v12` to clients. `registerVideo` compares this whole form, so a bare `12` finds
 * nothing.
 */
const videoId = (id: number) => `v${id}`;

async function upload(call: Call) {
  const { signature, file, width, height, duration } = await readFields(call);
  // An unknown signature counts as valid until 0 and so fails the same test as an expired one.
  const validUntil = db.uploadSignatures.get(String(signature)) ?? 0;
  // Spent before anything is checked: an upload refused for its format needs a new signature. With
  // no `await` since the lookup, two calls at once can't both use it.
  db.uploadSignatures.delete(String(signature));
  if (validUntil < Date.now()) return send(call, { message: '签名无效' }, { status: 403 });
  // A missing file, or a text in its place, becomes an empty buffer and goes through the same
  // format check.
  const data = Buffer.from(await (file instanceof File ? file : new Blob()).arrayBuffer());
  const format = formatOfVideo(data);
  if (!format) return send(call, { message: '请选择视频' }, { status: 400 });
  // A size that is missing, zero or not a number becomes 720 by 1280, and such a duration 0.
  const video = db.videos.add({
    path: keepFile(data, format.type, format.extension),
    cover: '/media/posters/upload.jpg',
    width: Number(width) || 720,
    height: Number(height) || 1280,
    duration: Number(duration) || 0,
    hash: createHash('md5').update(data).digest('hex'),
  });
  send(call, { video_id: videoId(video.id), video_url: originOf(call.request) + video.path });
}

async function registerVideo(call: Call) {
  if (!userOf(call)) return send(call, { message: '请先登录' }, { status: 401 });
  const { fileId } = await readFields(call);
  const video = db.videos.list(({ id }) => videoId(id) === fileId)[0];
  if (!video) return send(call, { message: '视频不存在' }, { status: 404 });
  // The hash stays out of the answer; path and cover are taken out of the rest because they go
  // back as addresses.
  const { hash: _, path, cover, ...rest } = video;
  const origin = originOf(call.request);
  const url = address(path, { origin });
  send(call, { ...rest, url, path: url, cover: cover && address(cover, { origin }) });
}

async function wechatSignIn(call: Call) {
  const { code } = await readFields(call);
  try {
    const caller = callerOf(call.request);
    const { id } = signInWithOutsideAccount('wechat', String(code ?? ''), caller);
    send(call, { data: { user: { id, api_token: caller.token } } });
  } catch (error) {
    // Only the message of a GraphQLError is passed on; other errors could tell about the server's
    // inside. The 400 stands in the body, not in the call's status.
    const message = error instanceof GraphQLError ? error.message : '微信授权失败，请重试';
    send(call, { code: 400, message });
  }
}

/** Nothing is fetched from outside: every link leads to a sample video. */
function parseShareLink(call: Call) {
  // Takes the first video in the store; the lines below need there to be one.
  const [sample] = db.videos.values();
  const origin = originOf(call.request);
  const cover = address(sample.cover ?? '', { origin });
  const item = { share_info: { share_title: '分享的视频' }, video: { dynamic_cover: { url_list: [cover] } } };
  send(call, { raw: { video: { play_url: address(sample.path, { origin }) }, raw: { item_list: [item] } } });
}

/**
 * Goes out as a list of names and states, so each key is the name that the app receives.
 */
const modules = {
  withdraw: 1,
  task: 1,
  ad: 1,
  forkQuestion: 1,
  useTxRewardVideoAd: 0,
  useTxSplashAd: 0,
  useTxFeedAd: 0,
  checkEnvironment: 0,
};

/**
 * `part` is what the pattern's first group has caught; only the lookup by hash has such a group.
 */
type Endpoint = [method: string, path: RegExp, answer: (call: Call, part: string) => unknown];

/**
 * `*` takes any method. A pattern without `$` at its end, as for signatures, takes longer paths
 * too.
 */
const endpoints: Endpoint[] = [
  ['GET', /^\/api\/user$/, (call) => send(call, {})],
  [
    'GET',
    /^\/api\/app-module-manage$/,
    (call) =>
      send(
        call,
        Object.entries(modules).map(([name, enable_status]) => ({ name, enable_status })),
      ),
  ],
  ['POST', /^\/api\/app-ad-manage/, (call) => send(call, {})],
  ['*', /^\/api\/app-version$/, (call) => send(call, [])],
  ['POST', /^\/api\/track\/matomo$/, (call) => send(call, {})],
  ['POST', /^\/api\/access\/time\/report$/, (call) => send(call, {})],
  ['GET', /^\/api\/app-config$/, (call) => send(call, { ad: 'on', wallet: 'on', movie: 'on' })],
  ['POST', /^\/api\/v1\/wechat\/app\/auth$/, wechatSignIn],
  ['GET', /^\/api\/(?:signature\/vod-|vod\/sign\/)/, (call) => send(call, signature())],
  ['POST', /^\/upload$/, upload],
  ['POST', /^\/api\/video$/, registerVideo],
  [
    'GET',
    /^\/api\/video\/hash\/(\w+)$/,
    (call, hash) => {
      // The hash is the MD5 that `upload` took of the bytes, so a client can find a video that is
      // already here.
      const [video] = db.videos.list((one) => one.hash === hash);
      send(call, video ? videoId(video.id) : '');
    },
  ],
  ['GET', /^\/api\/spider\/parse$/, parseShareLink],
];

export async function answerApi(call: Call, path: string) {
  for (const [method, pattern, answer] of endpoints) {
    const match = pattern.exec(path);
    // A known path with the wrong method goes on through the table and ends at the 404.
    if (match && (method === '*' || method === call.request.method)) return answer(call, match[1]);
  }
  send(call, { message: '接口不存在' }, { status: 404 });
}
