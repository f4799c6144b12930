/*
 * Holds the rules for chatting: which chats a user has, what he has not read, and how a message is
 * stored and passed on. Read state is a single message id per user in the chat's read map, so
 * unread counts depend on ids that grow with time. A message goes through send, which checks,
 * stores, marks as read and then sends events. It may also set off a delayed reply that goes
 * through send again.
 */
import { isPresent, sendEvent } from '../channels';
import { type Chat, db, type Message, type User } from '../state';
import { address, type Caller } from './caller';
import { forbidden, gone, refuse } from './errors';
import { hasBlocked } from './ties';

/** Newest first. */
export const messagesIn = (chat: Chat) => db.messages.list((message) => message.chat === chat).reverse();

/**
 * A user's own messages don't count. Without a read mark the limit is 0, so everything from the
 * others is unread.
 */
export const unreadIn = (chat: Chat, user: User) =>
  db.messages.list(
    (message) => message.chat === chat && message.user !== user && message.id > (chat.read.get(user) ?? 0),
  ).length;

export const chatsOf = (user: User) => db.chats.list(({ users }) => users.includes(user));

export const unreadMessages = (user: User) =>
  chatsOf(user).reduce((sum, chat) => sum + unreadIn(chat, user), 0);

/** Counts all messages so far as read. */
export function markRead(chat: Chat, user: User) {
  const [last] = messagesIn(chat);
  // An empty chat gets no mark.
  if (last) chat.read.set(user, last.id);
}

/** The chat of two users is always the same. */
export const chatBetween = (one: User, other: User) =>
  chatsOf(one).find((chat) => !chat.user && chat.users.includes(other)) ??
  db.chats.add({ users: [one, other], read: new Map() });

const replies = [
  '哈哈，真的吗？',
  '我也这么觉得！',
  '等一下，我先把这道题答完',
  '今天你答了多少题？',
  '收到～',
  '这个我得查一查，晚点告诉你',
  '太厉害了，教教我',
  '好呀好呀',
];

/** Lively company in the sample content: 小红 answers whoever writes to her. */
function answerAsXiaohong({ chat, user, id }: Message, caller: Pick<Caller, 'origin'>) {
  // The sender himself is passed over, and so is a member of that name who has a phone.
  const xiaohong = chat.users.find((member) => member !== user && member.name === '小红' && !member.phone);
  if (!xiaohong) return;
  const reply = () => {
    // Two seconds have passed, so the chat may be gone or the user may have blocked her by now.
    if (db.chats.get(chat.id) !== chat || hasBlocked(user, xiaohong)) return;
    // The message id picks the line: id 19 gives 19 % 8 = 3, the fourth one.
    send(chat, xiaohong, replies[id % replies.length], caller);
  };
  // A waiting reply doesn't keep the process alive.
  setTimeout(reply, 2000).unref();
}

/** Stores a message and brings it to all members; those who are in the chat have read it. */
export function send(chat: Chat, user: User, text: string, caller: Pick<Caller, 'origin'>) {
  if (!chat.users.includes(user)) throw forbidden();
  if (!text.trim()) throw refuse('消息不能为空');
  if (text.length > 2000) throw refuse('消息不能超过2000字');
  const others = chat.users.filter((member) => member !== user);
  // This also holds when nobody else is in the chat, since every is true for an empty list.
  if (others.every(({ deleted }) => deleted)) throw gone();
  // One member who has not blocked the sender is enough to let the message through.
  if (others.every((other) => hasBlocked(other, user))) throw refuse('对方已将您加入黑名单');
  const message = db.messages.add({ chat, user, text, at: Date.now() });
  const { id, name, avatar } = user;
  const channel = `chat.${chat.id}`;
  const event = {
    message: {
      id: message.id,
      body: { text },
      user: { id, name, avatar_url: avatar && address(avatar, caller as Caller) },
    },
  };
  // Must follow the storing, because markRead takes the newest message as its mark.
  for (const member of chat.users) if (member === user || isPresent(member, channel)) markRead(chat, member);
  for (const member of chat.users) sendEvent(`App.User.${member.id}`, 'NewMessage', event);
  sendEvent(channel, 'NewMessage', event);
  answerAsXiaohong(message, caller);
  return message;
}
