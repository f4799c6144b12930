/*
 * Creates accounts, signs people in and changes or removes what an account holds. The ways in by
 * device, phone, password, code, token or outside account each find or make a user, and nearly all
 * finish in `open`; a token instead puts its user straight on the caller. Resolvers that share a
 * flow hand over to one function above them, so a change there reaches several mutations at once.
 * Input is checked before anything is written, so a refusal at that stage leaves the user as he
 * was.
 */
import {
  checkPassword,
  checkPhone,
  endTokens,
  newUser,
  open,
  prove,
  redeemCode,
  sendCode,
  setPassword,
  userLinkedTo,
  userOfDevice,
  userOfPhone,
} from '../rules/accounts';
import { type Caller, checkEnabled, oneself, signedIn, userOfToken } from '../rules/caller';
import { refuse } from '../rules/errors';
import { hashPassword, isPassword } from '../rules/passwords';
import { savePicture } from '../rules/pictures';
import { pay } from '../rules/points';
import type { Resolvers, UserInfo } from '../schema.gen';
import { db } from '../state';

const NEW_USER_GOLD = 180;

/**
 * Finds the user of a device or makes one without asking for a password. A known device is opened
 * at once, and the phone passed with it is then ignored.
 */
function autoSignIn(uuid: string | null | undefined, phone: string | null | undefined, caller: Caller) {
  if (!uuid) throw refuse('未获取到设备标识');
  const known = userOfDevice(uuid);
  if (known) return open(known, caller);
  // A malformed or taken number doesn't stop the sign-in: it is dropped, and the user is marked
  // 'device' instead of 'phone'. `uuidBind` relies on that mark to know whether a phone is still
  // to be asked for.
  const free = phone && /^1\d{10}$/.test(phone) && !userOfPhone(phone) ? phone : null;
  const user = newUser({ deviceId: uuid, phone: free, automatic: free ? 'phone' : 'device' });
  // The gift is tied to the device, not to the user. After `removeAccount` the same device gets a
  // new user, but it is still in `rewardedDevices`, so the 180 gold isn't paid again.
  if (!db.rewardedDevices.has(uuid)) pay(user, { gold: NEW_USER_GOLD }, '新人红包');
  db.rewardedDevices.add(uuid);
  user.claims.set('NEW_USER_REWARD', Date.now());
  return open(user, caller);
}

/**
 * The password is checked first, so that one which is refused leaves the code unredeemed. The old
 * tokens end before `open` runs; the other way round, `endTokens` would come after the new
 * sign-in.
 */
function resetPassword(account: string, password: string, code: string, action: string, caller: Caller) {
  checkPassword(password);
  redeemCode(account, action, code);
  const user = userOfPhone(account);
  if (!user) throw refuse('账号不存在');
  checkEnabled(user);
  prove(user, caller);
  setPassword(user, password);
  endTokens(user);
  return open(user, caller);
}

function requestCode(account: string, action: string, caller: Caller) {
  // A code for changing one's details goes only to the phone number of the signed-in user.
  if (action === 'USER_INFO_CHANGE' && signedIn(caller).phone !== account)
    throw refuse('账号获取失败，请重新登录');
  checkPhone(account);
  // Only a reset needs an existing account here. `USER_LOGIN` must pass for an unknown number,
  // because `signIn` with a code makes the account.
  if (action === 'RESET_PASSWORD' && !userOfPhone(account)) throw refuse('账号不存在');
  return sendCode(account, action);
}

/**
 * A field that is left out stays as it is. `null` clears introduction, birthday and age, but
 * leaves name and gender alone. Both checks come before the first write, so a bad introduction
 * doesn't let the new name through.
 */
function changeProfile(
  { name, gender, introduction, birthday, age }: UserInfo & { name?: string | null },
  caller: Caller,
) {
  const user = signedIn(caller);
  const newName = name?.trim();
  // The `u` flag counts an emoji outside the basic plane as one character, not two. A name of
  // blanks is trimmed to nothing and refused, not skipped.
  if (newName !== undefined && !/^.{1,8}$/u.test(newName)) throw refuse('昵称需为1到8个字');
  if ([...(introduction ?? '')].length > 20) throw refuse('签名最多20个字');
  if (newName) user.name = newName;
  if (gender != null) user.gender = gender;
  if (introduction !== undefined) user.introduction = introduction;
  if (birthday !== undefined) user.birthday = birthday || null;
  if (age !== undefined) user.age = age;
  return user;
}

/**
 * The record is emptied and marked, not deleted, so whatever still points to this user, such as
 * his questions, keeps a valid object and shows the placeholder name.
 */
function removeAccount(caller: Caller) {
  const user = signedIn(caller);
  endTokens(user);
  Object.assign(user, {
    name: '已注销用户',
    avatar: null,
    introduction: null,
    birthday: null,
    phone: null,
    password: null,
    deviceId: '',
    linked: {},
    kelvoUser: null,
    inviteCode: null,
    deleted: true,
  });
  return user;
}

/** The user of an outside account, made if it is new here. */
export function signInWithOutsideAccount(
  platform: 'wechat' | 'alipay',
  outsideAccount: string,
  caller: Caller,
) {
  if (!outsideAccount) throw refuse(platform === 'wechat' ? '微信授权失败，请重试' : '授权失败，请重试');
  const user = userLinkedTo(platform, outsideAccount) ?? newUser({ linked: { [platform]: outsideAccount } });
  return open(user, caller);
}

export const account: Resolvers = {
  Query: {
    me: (_, __, caller) => signedIn(caller),
    accountHasExisted: (_, { account }) => !!userOfPhone(account),
  },
  Mutation: {
    autoSignIn: (_, { uuid, account, phone }, caller) => autoSignIn(uuid, account ?? phone, caller),
    autoSignUp: (_, { uuid, account }, caller) => autoSignIn(uuid, account, caller),
    signIn(_, { account, password, code }, caller) {
      // Without a code this is a sign-in by password, and an unknown account gets the same message
      // as a wrong password. With a code, the password sent along becomes the new one, and an
      // unknown phone number gets an account.
      if (!code) {
        const user = userOfPhone(account);
        if (!user || !isPassword(password, user.password)) throw refuse('账号或密码错误');
        return open(user, caller);
      }
      checkPassword(password);
      redeemCode(checkPhone(account), 'USER_LOGIN', code);
      const user = checkEnabled(userOfPhone(account) ?? newUser({ phone: account }));
      prove(user, caller);
      setPassword(user, password);
      return open(user, caller);
    },
    signUp(_, { account, password, uuid }, caller) {
      if (userOfPhone(checkPhone(account))) throw refuse('账号已存在');
      checkPassword(password);
      // A device that already has a user stays with him; the sign-up goes through all the same,
      // only without a device.
      const device = uuid && !userOfDevice(uuid) ? { deviceId: uuid } : {};
      return open(newUser({ phone: account, password: hashPassword(password), ...device }), caller);
    },
    signInWithToken(_, { token }, caller) {
      const user = userOfToken(token ?? null);
      if (!token || !user) throw refuse('登录已过期，请重新登录');
      // Changes the caller object itself, so whatever runs later with the same caller sees this
      // user and token.
      return Object.assign(caller, { user: checkEnabled(user), token }).user;
    },
    authSignIn: (_, { code, type }, caller) =>
      signInWithOutsideAccount(type === 'ALIPAY' ? 'alipay' : 'wechat', code, caller),
    uuidBind(_, { account, password }, caller) {
      const user = signedIn(caller);
      if (!user.automatic) throw refuse('账号已设置过密码');
      checkPassword(password);
      // A user marked 'phone' got his number in `autoSignIn`, so only the password is set and the
      // `account` argument is ignored.
      if (user.automatic === 'device') {
        const phone = checkPhone(account ?? '');
        if (userOfPhone(phone)) throw refuse('账号已存在');
        user.phone = phone;
      }
      setPassword(user, password);
      return user;
    },
    resetPassword: (_, { account, password, code }, caller) =>
      resetPassword(account, password, code, 'RESET_PASSWORD', caller),
    // Redeems a code sent for `USER_LOGIN`, as `signIn` does, whereas `resetPassword` wants one
    // sent for `RESET_PASSWORD`.
    retrievePassword: (_, { phone, newPassword, code }, caller) =>
      resetPassword(checkPhone(phone ?? ''), newPassword, code, 'USER_LOGIN', caller),
    updateUserPassword(_, { old_password, new_password }, caller) {
      const user = signedIn(caller);
      if (!isPassword(old_password, user.password)) throw refuse('原始密码错误');
      setPassword(user, new_password);
      endTokens(user, caller.token);
      return user;
    },
    updateUserAccount(_, { account }, caller) {
      const user = signedIn(caller);
      if (user.verifiedAt) throw refuse('已经修改或绑定了哦');
      if (userOfPhone(checkPhone(account))) throw refuse('账号已存在');
      user.phone = account;
      return user;
    },
    sendVerificationCode: (_, { account, action }, caller) => requestCode(account, action, caller),
    sendVerifyCode: (_, { phone, action }, caller) => requestCode(phone, action, caller),
    setUserInfo: (_, { data }, caller) => changeProfile(data ?? {}, caller),
    updateUserInfo(_, { id, input: { gender, ...info } }, caller) {
      oneself(caller, id);
      // The input brings gender as text, so "1" becomes 1. A missing one must turn into `null`,
      // which `changeProfile` skips, since `Number(undefined)` would be stored as NaN.
      return changeProfile({ ...info, gender: gender == null ? null : Number(gender) }, caller);
    },
    updateUserName: (_, { name }, caller) => changeProfile({ name }, caller),
    updateUserAvatar(_, { avatar }, caller) {
      const user = signedIn(caller);
      user.avatar = savePicture(avatar).path;
      return user;
    },
    deRegistserUser: (_, __, caller) => removeAccount(caller),
    removeAccount: (_, __, caller) => removeAccount(caller).deleted,
  },
};
