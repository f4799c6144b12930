/*
 * Creates users and rules over the ways into their accounts: tokens, passwords, device ids and
 * codes sent to phones. Its state is in db, where tokens lead to users and codes are kept newest
 * first. For a sign-in by code, redeemCode comes first, then prove, and open last: prove may end
 * every token of the user, including one that open had just issued.
 */
import { randomBytes, randomInt, randomUUID } from 'node:crypto';
import { endChannels } from '../channels';
import { db, nextId, type Platform, type User } from '../state';
import { type Caller, checkEnabled } from './caller';
import { refuse } from './errors';
import { hashPassword } from './passwords';
import { levels } from './points';
import { dayOf, MINUTE, SECOND } from './time';

/**
 * Makes a user from defaults, which the given fields override. The maps, sets and lists are
 * created anew on each call, so users never share them.
 */
export function newUser(given: Partial<User>): User {
  return db.users.add({
    name: `答友${randomInt(100000, 1000000)}`,
    avatar: null,
    gender: 0,
    introduction: null,
    birthday: null,
    age: null,
    role: 'NORMAL_USER',
    createdAt: Date.now(),
    phone: null,
    deviceId: randomUUID(),
    password: null,
    verifiedAt: null,
    automatic: null,
    disabled: false,
    deleted: false,
    linked: {},
    kelvoUser: null,
    realName: null,
    payoutChangesLeft: 3,
    inviter: null,
    invitedAt: null,
    inviteCode: null,
    inviteIncomes: [],
    invitationStage: 0,
    exp: 0,
    gold: 0,
    energy: levels[0].ticket_max,
    energyDay: dayOf(),
    is_auditer: false,
    answers: [],
    golds: [],
    contributes: [],
    signIns: [],
    tasks: new Map(),
    claims: new Map(),
    rewardedAnswers: 0,
    unrewardedVotes: 0,
    doings: {},
    ratings: new Map(),
    noticesReadAt: Date.now(),
    medals: new Set(),
    exam: null,
    visits: new Map(),
    ...given,
  });
}

const findUser = (matches: (user: User) => boolean) => db.users.list(matches)[0] ?? null;
export const userOfPhone = (phone: string) => findUser((user) => user.phone === phone);
export const userOfDevice = (deviceId: string) => findUser((user) => user.deviceId === deviceId);
/**
 * The same outside account name on another platform doesn't match.
 */
export const userLinkedTo = (platform: Platform, outsideAccount: string) =>
  findUser((user) => user.linked[platform] === outsideAccount);

/** Signs a user in: the rest of this call is answered as his. */
export function open(user: User, caller: Caller): User {
  // Comes first, so that a disabled user gets no token.
  checkEnabled(user);
  const token = randomBytes(24).toString('base64url');
  db.tokens.set(token, user);
  // Changes the caller object itself; later steps of the same call see the user through it.
  Object.assign(caller, { user, token });
  return user;
}

/**
 * Ends a user's tokens together with the channels opened under them. A token passed as except
 * survives, so whoever changes a password can stay signed in.
 */
export function endTokens(user: User, except: string | null = null) {
  for (const [token, owner] of db.tokens)
    if (owner === user && token !== except) {
      db.tokens.delete(token);
      endChannels(token);
    }
}

export function checkPassword(password: string) {
  if (!/^\S{6,48}$/.test(password)) throw refuse('密码需为6到48位，不能有空格');
  return password;
}

export function setPassword(user: User, password: string) {
  // The check throws before anything is assigned, so a refused password leaves the old one in
  // force.
  user.password = hashPassword(checkPassword(password));
  user.automatic = null;
}

export function checkPhone(phone: string) {
  // Eleven digits beginning with 1, such as 13800000001.
  if (!/^1\d{10}$/.test(phone)) throw refuse('请输入正确的手机号');
  return phone;
}

export function sendCode(account: string, action: string) {
  // Looks at the number alone: a code sent for one purpose delays those for others too.
  const last = db.codes.find((sent) => sent.account === account);
  if (last && Date.now() - last.at < MINUTE) throw refuse('验证码发送太频繁，请稍后再试');
  const sent = {
    id: nextId(),
    account,
    action,
    code: String(randomInt(1_000_000)).padStart(6, '0'),
    at: Date.now(),
    triesLeft: 5,
  };
  // Added at the front, because the searches here take the first match as the latest.
  db.codes.unshift(sent);
  console.log(`验证码 ${account} ${action}: ${sent.code}`);
  return { id: sent.id, channel: 'sms', surplus_second: MINUTE / SECOND };
}

/** Accepts the last code sent for this number and purpose, once. */
export function redeemCode(account: string, action: string, code: string) {
  const sent = db.codes.find((one) => one.account === account && one.action === action);
  // Checked before the code is compared, so the right code no longer helps after five wrong ones.
  // At exactly ten minutes it is still accepted.
  if (sent && (Date.now() - sent.at > 10 * MINUTE || !sent.triesLeft))
    throw refuse('验证码已过期，请重新获取');
  // Also refuses when no code was sent for this number and purpose.
  if (sent?.code !== code) {
    if (sent) sent.triesLeft--;
    throw refuse('验证码错误');
  }
  // Spends the code: a second use is refused as expired.
  sent.triesLeft = 0;
}

/** A code has shown that the caller holds the account's number: nobody who opened it before keeps a way in. */
export function prove(user: User, caller: Caller) {
  if (user.verifiedAt) return;
  user.verifiedAt = Date.now();
  // The device that opened the account is the one proving it, so its tokens may stay.
  if (caller.device === user.deviceId) return;
  endTokens(user);
  // A fresh random id, so that the former device's id no longer finds this account.
  user.deviceId = randomUUID();
}
