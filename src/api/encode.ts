/*
 * Turns text into unpadded, URL-safe Base64 of its UTF-8 bytes, and signs text with HMAC-SHA-256
 * under the configured `VersionKey`.
 */
import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { appConfigJson } from '#/base/config';

/** Any text as one that headers and addresses can carry. */
export const encode = (text: string): string =>
  btoa(String.fromCharCode(...utf8ToBytes(text)))
    .replace(/\+/g, '-')
    .replace(/\//g, '_')
    .replace(/=+$/, '');

/**
 * Gives 64 lowercase hex digits, whatever the text's length.
 */
export const sign = (text: string): string =>
  bytesToHex(hmac(sha256, utf8ToBytes(appConfigJson.VersionKey), utf8ToBytes(text)));
