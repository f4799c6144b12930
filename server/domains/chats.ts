/*
 * Runs chats between two users and groups led by their maker. Requests with a chat id pass
 * ownChat, and changes to a group also ownGroup, before they read or write the chat. A set user
 * field marks a group. Lists rely on messagesIn giving the newest message first and on message ids
 * that grow with time.
 */
import { endChannel } from '../channels';
import { type Caller, signedIn } from '../rules/caller';
import { chatBetween, chatsOf, markRead, messagesIn, send, unreadIn } from '../rules/chats';
import { badArguments, forbidden, refuse } from '../rules/errors';
import { onePage, page } from '../rules/paging';
import { checkTarget } from '../rules/targets';
import { hasBlocked } from '../rules/ties';
import { timeAgo, timeText } from '../rules/time';
import type { Resolvers } from '../schema.gen';
import { type Chat, db, type User } from '../state';

/** The chat, which only its members may see. */
function ownChat(id: number, caller: Caller) {
  const user = signedIn(caller);
  const chat = db.chats.get(id);
  if (!chat?.users.includes(user)) throw refuse('没有权限查看该聊天');
  return { chat, user };
}

/** A group, which only its maker changes. */
function ownGroup(id: number, caller: Caller) {
  const { chat, user } = ownChat(id, caller);
  // A chat of two has no maker, so nobody gets past this for it.
  if (chat.user !== user) throw forbidden();
  return chat;
}

/**
 * Duplicates, nulls, unknown ids and deleted users drop out: [4, null, 4] gives user 4 once. No
 * list at all gives no users.
 */
const people = (ids: readonly (number | null)[] | null | undefined) =>
  [...new Set(ids)].flatMap((id) => {
    const user = id === null ? undefined : db.users.get(id);
    return user && !user.deleted ? user : [];
  });

/** Whom a user may bring into a group: nobody who has blocked him. */
const invited = (user: User, ids: Parameters<typeof people>[0]) =>
  people(ids).filter((one) => !hasBlocked(one, user));

const lastMessage = (chat: Chat) => messagesIn(chat)[0];
const unreads = (chat: Chat, _: unknown, { user }: Caller) => (user ? unreadIn(chat, user) : 0);

export const chats: Resolvers = {
  Query: {
    chats(_, { user_id: __, ...paging }, caller) {
      const user = signedIn(caller);
      // An empty chat has no last message, and undefined > 0 is false, so it is not listed. If a
      // user deletes the chat at message 40, hidden holds 40 and message 41 brings it back.
      const begun = chatsOf(user).filter((chat) => lastMessage(chat)?.id > (chat.hidden?.get(user) ?? 0));
      return page(
        begun.sort((a, b) => lastMessage(b).id - lastMessage(a).id),
        paging,
      );
    },
    chat: (_, { chat_id }, caller) => ownChat(chat_id, caller).chat,
    searchParticipantsInGroupChat: (_, { chat_id, keyword }, caller) =>
      onePage(ownChat(chat_id, caller).chat.users.filter(({ name }) => name.includes(keyword))),
    messages(_, { chat_id, ...paging }, caller) {
      const { chat, user } = ownChat(chat_id, caller);
      const answer = page(messagesIn(chat), paging);
      // Looking through older pages leaves the unread state alone.
      if (answer.paginatorInfo.currentPage === 1) markRead(chat, user);
      return answer;
    },
  },
  Mutation: {
    createChat(_, { users, uids }, caller) {
      const user = signedIn(caller);
      if (uids?.length)
        return db.chats.add({ users: invited(user, [user.id, ...uids]), read: new Map(), user });
      const others = new Set(users);
      // The list may name the caller: [3, 7] from user 3 leaves 7. None or several left over are
      // refused.
      others.delete(user.id);
      const [id] = others;
      if (others.size !== 1) throw badArguments();
      // Has to come before the cast below, which takes for granted that the user exists.
      checkTarget('users', id, user);
      return chatBetween(user, db.users.get(id) as User);
    },
    sendMessage(_, { chat_id, body, text }, caller) {
      const { chat, user } = ownChat(chat_id, caller);
      return send(chat, user, body?.text ?? text ?? '', caller);
    },
    deleteChat(_, { chat_id }, caller) {
      const { chat, user } = ownChat(chat_id, caller);
      chat.hidden ??= new Map();
      // Hides the chat for this user alone; the messages and the other members' lists stay as they
      // are.
      chat.hidden.set(user, lastMessage(chat)?.id ?? 0);
      markRead(chat, user);
      return chat;
    },
    updateChat: (_, { chat_id, subject }, caller) => Object.assign(ownGroup(chat_id, caller), { subject }),
    addParticipantsInGroupChat(_, { chat_id, uids }, caller) {
      const chat = ownGroup(chat_id, caller);
      chat.users = [...new Set([...chat.users, ...invited(signedIn(caller), uids)])];
      return chat;
    },
    removeParticipantsInGroupChat(_, { chat_id, uids }, caller) {
      const chat = ownGroup(chat_id, caller);
      // The maker stays even if his id is given, so the group keeps the one who may change it.
      const gone = people(uids).filter((user) => user !== chat.user);
      chat.users = chat.users.filter((user) => !gone.includes(user));
      // Being off the list stops requests through ownChat; the channel has to be ended separately.
      for (const user of gone) endChannel(user, `chat.${chat.id}`);
      return chat;
    },
  },
  Chat: {
    last_message: lastMessage,
    lastMessage,
    unreads_count: unreads,
    unreads,
    withUser: ({ user: maker, users }, _, { user }) =>
      maker ? null : users.find((member) => member !== user),
  },
  Message: {
    body: ({ text }) => ({ text }),
    message: ({ text }) => text,
    created_at: ({ at }) => timeText(at),
    time_ago: ({ at }) => timeAgo(at),
  },
};
