import { makeAutoObservable, observableRef, reaction } from 'mobx';
import { isLost } from '#/api/errors';
import { GQL } from '#/api/gql';
import { mutateMiddleware, queryMiddleware } from '#/api/middleware';
import type { MessagesQuery } from '#/api/types';
import { refreshUnread } from '#/api/unread';
import { track } from '#/services/tracking';
import { appStore, userStore } from '#/stores';
import type { Me } from '#/stores/me';

type Person = { id?: number | null; name?: string | null; avatar?: string | null };
export type Friend = Person & { id: number; is_black_user?: boolean | null };

export type ChatKitMessage = {
  /** A text while the message is on its way to the server. */
  _id: number | string;
  text: string;
  user: { _id?: number | null; name?: string | null; avatar?: string | null };
};

type Row = NonNullable<MessagesQuery['messages']>['data'][number];
type Live = {
  message: {
    id: number;
    body: { text: string };
    user: { id: number; name?: string; avatar_url?: string | null };
  };
};

const PAGE = 10;

const senderOf = ({ id, name, avatar }: Person) => ({ _id: id, name, avatar });
const rowMessage = ({ id, body, user }: Row): ChatKitMessage => ({
  _id: id,
  text: body?.text ?? '',
  user: senderOf(user ?? {}),
});

const rank = ({ _id }: ChatKitMessage) => (typeof _id === 'number' ? _id : Number.MAX_SAFE_INTEGER);

/** One private chat: what was written, what is being written, and the way to the server for both. */
export class ChatStore {
  readonly me: Person & { id: number };
  readonly friend: Friend;
  /** 0 until the chat of the two is known. */
  chatId: number;
  /** When the oldest message here was written. */
  startTime = '';
  status: 'init' | 'loadMore' | 'loaded' | 'finished' | 'error' = 'init';
  /** Newest first. */
  messagesData: ChatKitMessage[] = [];
  messageId = 1;
  textMessage = '';

  private sending = Promise.resolve();
  /** Texts that the server may have, though its answer never came, each with the newest message before it. */
  private lost = new Map<string, number>();
  /** Texts that weren't sent and wait until the field is free for them. */
  private unsent: string[] = [];
  private creating?: Promise<boolean>;
  private loading?: Promise<void>;
  private stopJoining?: () => void;
  private closed = false;
  /** The newest message before which none is missing. */
  private unbroken = 0;

  constructor({ me, friend, chatId = 0 }: { me: Me; friend: Friend; chatId?: number }) {
    this.me = { ...me, id: Number(me.id) };
    this.friend = friend;
    this.chatId = chatId;
    makeAutoObservable<
      this,
      'sending' | 'lost' | 'unsent' | 'creating' | 'loading' | 'stopJoining' | 'closed' | 'unbroken'
    >(
      this,
      {
        me: false,
        messagesData: observableRef,
        sending: false,
        lost: false,
        unsent: false,
        creating: false,
        loading: false,
        stopJoining: false,
        closed: false,
        unbroken: false,
      },
      { autoBind: true },
    );
  }

  open() {
    this.closed = false;
    this.fetchMessages();
    // A renewed session has another connection, and has joined nothing yet.
    this.stopJoining = reaction(() => [appStore.echo, this.chatId], this.listenChat, {
      fireImmediately: true,
    });
  }

  leaveChatRoom() {
    this.closed = true;
    this.stopJoining?.();
    if (this.chatId && 'leave' in appStore.echo) appStore.echo.leave(`chat.${this.chatId}`);
  }

  private listenChat() {
    if (!this.chatId || !('join' in appStore.echo)) return;
    appStore.echo.join(`chat.${this.chatId}`).listen('NewMessage', this.receive).subscribed(this.catchUp);
  }

  /** Whoever signs in next says nothing that waits here. */
  private get isHere(): boolean {
    return Number(userStore.me.id) === this.me.id;
  }

  /** Finds the chat of the two, or makes it. A failure is told, and the next one who needs the chat tries again. */
  private createChatroom(): Promise<boolean> {
    if (!this.isHere) return Promise.resolve(false);
    if (this.chatId) return Promise.resolve(true);
    this.creating ??= new Promise<boolean>((done) =>
      mutateMiddleware({
        mutation: GQL.CreateChatMutation,
        variables: { users: [this.me.id, this.friend.id] },
        onCompleted: ({ data }) => {
          if (this.closed) return done(false);
          this.take({ chatId: data.createChat?.id ?? 0 });
          if (!this.chatId) Toast.show({ content: '建立聊天失败' });
          done(this.chatId > 0);
        },
        onFailure: () => done(false),
      }),
    ).finally(() => {
      this.creating = undefined;
    });
    return this.creating;
  }

  changText(text: string) {
    this.textMessage = text;
  }

  sendMessage(): Promise<void> {
    track({ category: '聊天', action: '发私信', name: '发私信' });
    const text = this.textMessage;
    if (!text.trim()) return this.sending;
    this.messageId++;
    const message: ChatKitMessage = { _id: `_id${this.messageId}`, text, user: senderOf(this.me) };
    this.add([message]);
    this.textMessage = '';
    // One at a time: everybody sees them in the order in which the server gets them.
    this.sending = this.sending.then(() => this.deliver(message));
    return this.sending;
  }

  /** Brings a message to the server, or its text back into the field. */
  private async deliver(message: ChatKitMessage) {
    const { text } = message;
    let id: number | undefined;
    if (await this.createChatroom()) {
      if (this.lost.has(text)) id = await this.findLost(text);
      if (this.lost.has(text)) Toast.show({ content: '网络错误,请检查网络连接' });
      else id ??= await this.send(text);
    }
    this.remove(message);
    if (id) this.add([{ ...message, _id: id }]);
    if (!this.textMessage) this.changText((id ? this.unsent.shift() : text) ?? '');
    else if (!id) this.unsent.push(text);
  }

  private send(text: string): Promise<number | undefined> {
    if (!this.isHere) return Promise.resolve(undefined);
    const newest = Math.max(0, ...this.known.map(({ _id }) => Number(_id)));
    return new Promise((done) =>
      mutateMiddleware({
        mutation: GQL.SendMessageMutation,
        variables: { chat_id: this.chatId, body: { text } },
        onCompleted: async ({ data }) => {
          // The server may take a message without a word about it.
          const id = data.sendMessage?.id ?? (await this.findLost(text, newest));
          if (!id) Toast.show({ content: '发送失败' });
          done(id);
        },
        onFailure: (error) => {
          // Without what was said before, an older message of the same words could be taken for this one.
          if (!isLost(error) || this.status === 'error') done(undefined);
          else done(this.findLost(text, newest));
        },
      }),
    );
  }

  /** Looks among the newest messages for the one whose answer got lost. It stays lost while they can't be read. */
  private async findLost(text: string, newest = this.lost.get(text) ?? 0): Promise<number | undefined> {
    this.lost.set(text, newest);
    const found = await this.read(1);
    if (!found) return;
    this.lost.delete(text);
    return found.data.find(
      ({ id, body, user }) => id > newest && user?.id === this.me.id && body?.text === text,
    )?.id;
  }

  /** Loads the next older messages. */
  fetchMessages() {
    if (this.status === 'loadMore') return;
    this.status = 'loadMore';
    this.loading = this.loadOlder();
  }

  private async loadOlder() {
    if (!(await this.createChatroom())) return this.take({ status: 'error' });
    const isFirst = !this.known.length;
    // What was written since has moved the older messages back.
    for (let page = Math.floor(this.known.length / PAGE) + 1; ; page++) {
      const found = await this.read(page);
      if (!found) return this.take({ status: 'error' });
      const hasMore = Boolean(found.paginatorInfo.hasMorePages);
      if (!this.add(found.data.map(rowMessage)) && hasMore) continue;
      const startTime = found.data.at(-1)?.created_at ?? this.startTime;
      this.take({ startTime, status: hasMore ? 'loaded' : 'finished' });
      if (isFirst) {
        this.unbroken = found.data[0]?.id ?? 0;
        refreshUnread();
      }
      return;
    }
  }

  /** Adds what was written while nobody listened: all of it or nothing, as nobody would look for a gap later. */
  async catchUp() {
    await this.loading;
    if (this.closed) return;
    if (this.status === 'error' && !this.known.length) return this.fetchMessages();
    const rows: Row[] = [];
    for (let page = 1, missing = true; missing; page++) {
      const found = await this.read(page);
      if (!found || this.closed) return;
      missing = !!found.paginatorInfo.hasMorePages && !found.data.some(({ id }) => id <= this.unbroken);
      rows.push(...found.data);
    }
    this.unbroken = rows[0]?.id ?? 0;
    if (this.add(rows.map(rowMessage))) refreshUnread();
  }

  private async read(page: number) {
    const variables = { chat_id: this.chatId, count: PAGE, page };
    // An answer to an earlier question may lack what came since.
    const options = { context: { queryDeduplication: false } };
    const { data } = await queryMiddleware({ query: GQL.MessagesQuery, variables, options });
    return data?.messages;
  }

  private receive({ message: { id, body, user } }: Live) {
    // What the user writes here stands already.
    if (user.id === this.me.id) return;
    this.add([{ _id: id, text: body.text, user: senderOf({ ...user, avatar: user.avatar_url }) }]);
  }

  private get known() {
    return this.messagesData.filter(({ _id }) => typeof _id === 'number');
  }
  private has(id: number | string) {
    return this.messagesData.some(({ _id }) => _id === id);
  }

  /** Puts messages where they belong, each once. False if all were there. */
  private add(messages: ChatKitMessage[]): boolean {
    const fresh = messages.filter(({ _id }) => !this.has(_id));
    this.messagesData = [...fresh, ...this.messagesData].sort((a, b) => rank(b) - rank(a));
    return fresh.length > 0;
  }
  private remove(message: ChatKitMessage) {
    this.messagesData = this.messagesData.filter(({ _id }) => _id !== message._id);
  }
  private take(fields: Partial<Pick<ChatStore, 'chatId' | 'startTime' | 'status'>>) {
    Object.assign(this, fields);
  }
}
