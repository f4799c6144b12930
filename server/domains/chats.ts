import { type Caller, signedIn } from '../rules/caller';
import { chatBetween, chatsOf, markRead, messagesIn, send, unreadIn } from '../rules/chats';
import { badArguments, refuse } from '../rules/errors';
import { page } from '../rules/paging';
import { checkTarget } from '../rules/targets';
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

const lastMessage = (chat: Chat) => messagesIn(chat)[0];
const unreads = (chat: Chat, _: unknown, { user }: Caller) => (user ? unreadIn(chat, user) : 0);

export const chats: Resolvers = {
  Query: {
    chats(_, { user_id: __, ...paging }, caller) {
      const user = signedIn(caller);
      const begun = chatsOf(user).filter(lastMessage);
      return page(
        begun.sort((a, b) => lastMessage(b).id - lastMessage(a).id),
        paging,
      );
    },
    chat: (_, { chat_id }, caller) => ownChat(chat_id, caller).chat,
    messages(_, { chat_id, ...paging }, caller) {
      const { chat, user } = ownChat(chat_id, caller);
      const answer = page(messagesIn(chat), paging);
      if (answer.paginatorInfo.currentPage === 1) markRead(chat, user);
      return answer;
    },
  },
  Mutation: {
    createChat(_, { users }, caller) {
      const user = signedIn(caller);
      const others = new Set(users);
      others.delete(user.id);
      const [id] = others;
      if (others.size !== 1) throw badArguments();
      checkTarget('users', id, user);
      return chatBetween(user, db.users.get(id) as User);
    },
    sendMessage(_, { chat_id, body, text }, caller) {
      const { chat, user } = ownChat(chat_id, caller);
      return send(chat, user, body?.text ?? text ?? '', caller);
    },
  },
  Chat: {
    last_message: lastMessage,
    lastMessage,
    unreads_count: unreads,
    unreads,
    withUser: ({ users }, _, { user }) => users.find((member) => member !== user),
  },
  Message: {
    body: ({ text }) => ({ text }),
    message: ({ text }) => text,
    created_at: ({ at }) => timeText(at),
    time_ago: ({ at }) => timeAgo(at),
  },
};
