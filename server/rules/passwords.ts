/*
 * Stores passwords as a random salt and an scrypt key, both in hex and joined by a colon.
 */
import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

/**
 * Changing the key length or N would make stored hashes stop matching.
 */
const derive = (password: string, salt: string) => scryptSync(password, salt, 32, { N: 4096 });

export function hashPassword(password: string) {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${derive(password, salt).toString('hex')}`;
}

export function isPassword(password: string, stored: string | null) {
  const [salt, hash] = (stored ?? '').split(':');
  // Without a stored hash the answer is false before anything is derived.
  return !!hash && timingSafeEqual(derive(password, salt), Buffer.from(hash, 'hex'));
}
