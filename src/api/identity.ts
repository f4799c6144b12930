/*
 * Builds what a request says about its sender: headers on device and user, an address query, and a
 * signature. `makeClient` keeps the result of `getAuthHeaders` until `Device.UUID` changes, so the
 * random time in the query stays the same meanwhile, whereas `getAuthContext` runs anew for each
 * request.
 */
import { appConfigJson } from '#/base/config';
import { device } from '#/platform/device';
import { appStore } from '#/stores/appStore';
import type { Me } from '#/stores/me';
import { encode, sign } from './encode';

const dayMs = 86_400_000;
const versionPrefix = '1000000';
const versionSuffix = '0001';

/** A text as it is, but for what a header can't hold. */
export const headerText = (text: string) => text.replace(/[^ -~]+/g, encodeURIComponent);

export const getDeviceHeaders = () => ({
  os: Device.OS,
  build: '',
  referrer: headerText(Config.AppStore),
  version: headerText(Config.VersionName),
  appid: '',
  package: headerText(Config.PackageName),
  brand: headerText(device.brand),
  deviceCountry: '',
  systemVersion: headerText(Device.SystemVersion),
  uniqueId: Device.UUID,
  deviceId: '',
  ip: '',
});

/** A moment of yesterday between 10:00 and 12:00. */
function randomTime(): number {
  // `setHours` returns milliseconds, so a day can be subtracted directly. The added 1 makes 12:00
  // itself possible.
  const ten = new Date().setHours(10, 0, 0, 0) - dayMs;
  return ten + Math.floor(Math.random() * (2 * 3_600_000 + 1));
}

export function getAuthHeaders({ user }: { user: Me }) {
  const own = getDeviceHeaders();
  const headers = {
    ...own,
    qmuid: encode(`${Config.Build}_${own.referrer}`),
    qmtoken: encode(`${own.os}_${own.systemVersion}`),
    qmuuid: encode(`${appConfigJson.PackageName}_${own.version}`),
    qm_uid: encode(`uid_${user.id ?? ''}`),
    qm_token: encode(`token_${user.token ?? ''}`),
    qm_uuid: encode(`uuid_${own.uniqueId}`),
  };
  const authQuery = [
    `v=${versionPrefix}${encodeURIComponent(own.version)}${versionSuffix}`,
    `u=${encodeURIComponent(own.uniqueId)}`,
    `t=${randomTime()}`,
    `b=${encode(device.brand)}`,
    `o=${encode(Device.SystemVersion)}`,
    `i=${own.ip}`,
  ].join('&');
  return { headers, authQuery };
}

/**
 * Whole numbers from 1 to 100: a random 0.5 gives 50.5, cut to 50.
 */
const draw = () => Math.trunc(100 - 99 * Math.random());

/** The signature of one request, made when it leaves. */
export function getAuthContext() {
  // The clock is read once, since `ct` goes into both the signed text and its header, and the two
  // must agree.
  const [a, b, c, ct] = [draw(), draw(), draw(), Date.now()];
  const signed = `a${a}b${b}c${c}|${ct}|${appConfigJson.VersionKey}`;
  // Offsets count minutes behind UTC, so UTC+8 has -480 and `tz` becomes 8.
  const headers = {
    ct: String(ct),
    s: sign(encode(signed)),
    v: sign(encode(Config.VersionName)),
    a: String(a),
    b: String(b),
    c: String(c),
    tz: String(-new Date().getTimezoneOffset() / 60),
    isStart: String(ct - appStore.startTime < 10_000),
  };
  return { headers };
}
