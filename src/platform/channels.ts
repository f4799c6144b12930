import { io, type Socket } from 'socket.io-client';

/** What the service puts before a channel's name tells who may listen. */
const prefixes = { public: '', private: 'private-', presence: 'presence-' };
type Kind = keyof typeof prefixes;
type Handler = (payload: never) => void;
export type Member = { id: number; name: string };

/** The service names events by their whole class; on one channel the last word tells them apart. */
const wordOf = (event: string) => event.replace(/^.*[\\.:]/, '');

/** One subscribed channel. `listen` returns the channel, so calls chain. */
export class Channel {
  private readonly handlers = new Map<string, Set<Handler>>();

  listen<T>(event: string, handler: (payload: T) => void): this {
    const word = wordOf(event);
    const set = this.handlers.get(word) ?? new Set();
    this.handlers.set(word, set.add(handler));
    return this;
  }

  stopListening(event: string, handler: (payload: never) => void): this {
    this.handlers.get(wordOf(event))?.delete(handler);
    return this;
  }

  joining(handler: (member: Member) => void): this {
    return this.listen('joining', handler);
  }

  leaving(handler: (member: Member) => void): this {
    return this.listen('leaving', handler);
  }

  /** From now on nothing is missed. Called again after each break of the connection. */
  subscribed(handler: () => void): this {
    return this.listen('subscribed', handler);
  }

  receive(event: string, data?: unknown): void {
    for (const handler of [...(this.handlers.get(wordOf(event)) ?? [])]) handler(data as never);
  }
}

type Options = { host: string; auth: { headers: { Authorization: string } } };

/** Milliseconds before it connects again after the service has hung up. */
const firstPause = 1000;
const longestPause = 60_000;

/** The client of the real-time channel service: one connection, any number of channels. */
export class Echo {
  private readonly channels = new Map<string, Channel>();
  private readonly socket: Socket;
  private connectedAt = 0;
  private pause = firstPause;
  private waiting?: ReturnType<typeof setTimeout>;

  constructor(private readonly options: Options) {
    this.socket = io(options.host, { transports: ['websocket'], forceNew: true });
    // The service forgets its subscriptions with the connection.
    this.socket.on('connect', () => {
      this.connectedAt = Date.now();
      for (const name of this.channels.keys()) this.subscribe(name);
    });
    this.socket.onAny((event: string, channel: string, data: unknown) =>
      this.channels.get(channel)?.receive(event, data),
    );
    this.socket.on('disconnect', (reason) => {
      // The library itself returns only after a broken connection, not when the service hung up.
      if (reason !== 'io server disconnect') return;
      const lasted = Date.now() - this.connectedAt;
      this.pause = lasted > longestPause ? firstPause : Math.min(2 * this.pause, longestPause);
      this.waiting = setTimeout(() => this.socket.connect(), this.pause);
    });
  }

  channel = (name: string): Channel => this.open(name, 'public');
  private = (name: string): Channel => this.open(name, 'private');
  join = (name: string): Channel => this.open(name, 'presence');

  leave(name: string): void {
    for (const channel of Object.values(prefixes).map((prefix) => prefix + name))
      if (this.channels.delete(channel))
        this.socket.emit('unsubscribe', { channel, auth: this.options.auth });
  }

  disconnect(): void {
    clearTimeout(this.waiting);
    this.channels.clear();
    this.socket.disconnect();
  }

  private open(name: string, kind: Kind): Channel {
    const fullName = prefixes[kind] + name;
    const known = this.channels.get(fullName);
    if (known) return known;
    const channel = new Channel();
    this.channels.set(fullName, channel);
    if (this.socket.connected) this.subscribe(fullName);
    return channel;
  }

  private subscribe(channel: string): void {
    this.socket.emit('subscribe', { channel, auth: this.options.auth });
    // The service itself says so of presence channels alone.
    if (!channel.startsWith(prefixes.presence)) this.channels.get(channel)?.receive('subscribed');
  }
}
