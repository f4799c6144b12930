/*
 * Polls the unread counts while the user is logged in and the screen is in front, and copies each
 * answer into the store. The query result drives the first effect, the timer in the second one
 * drives the query.
 */
import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { useInFront } from '#/hooks/useInFront';
import { GQL } from '../gql';
import { notificationStore } from '../stores';

const pause = 10_000;
const counters = [
  'unread_comments',
  'unread_likes',
  'unread_follows',
  'unread_others',
  'unread_tips',
  'unread_chat',
] as const;

/** Keeps the unread counts of `notificationStore` up to date while the screen is in front. */
export function useUnreadNotification(isLogin: boolean): void {
  const { data, refetch } = useQuery(GQL.unreadsQuery, { fetchPolicy: 'network-only', skip: !isLogin });
  const inFront = useInFront();

  useEffect(() => {
    const me = isLogin ? data?.me : null;
    // Logged out gives no counts and a total of 0. Null counts as 0.
    const counts = me ? counters.map((name) => [name, me[name] ?? 0] as const) : [];
    notificationStore.unreadNotify = Object.fromEntries(counts);
    notificationStore.unreadMessages = counts.reduce((sum, [, count]) => sum + count, 0);
  }, [isLogin, data]);

  useEffect(() => {
    if (!isLogin || !inFront) return;
    const read = () => refetch().catch(() => {});
    // The interval first fires after 10 seconds, so one read goes out at once.
    read();
    const timer = setInterval(read, pause);
    return () => clearInterval(timer);
  }, [isLogin, inFront, refetch]);
}
