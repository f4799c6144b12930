import { io, type Socket } from 'socket.io-client';

type Kind = 'public' | 'private' | 'presence';
type Handler = (payload: never) => void;
type Message = { channel: string; event: string; data: unknown };
export type Member = { id: number; name: string };

/** One subscribed channel. `listen` returns the channel, so calls chain. */
export class Channel {
  private readonly handlers = new Map<string, Set<Handler>>();

  listen<T>(event: string, handler: (payload: T) => void): this {
    const set = this.handlers.get(event) ?? new Set();
    this.handlers.set(event, set.add(handler));
    return this;
  }

  stopListening(event: string, handler: (payload: never) => void): this {
    this.handlers.get(event)?.delete(handler);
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

  receive({ event, data }: Message): void {
    for (const handler of [...(this.handlers.get(event) ?? [])]) handler(data as never);
  }
}

type Options = { host: string; auth: { headers: { Authorization: string } } };

/** Milliseconds before it connects again after the service has hung up. */
const firstPause = 1000;
const longestPause = 60_000;

/** The client of the real-time channel service: one connection, any number of channels. */
export class Echo {
  private readonly channels = new Map<string, { kind: Kind; channel: Channel }>();
  private readonly socket: Socket;
  private connectedAt = 0;
  private pause = firstPause;
  private waiting?: ReturnType<typeof setTimeout>;

  constructor(private readonly options: Options) {
    this.socket = io(options.host, { transports: ['websocket'], forceNew: true });
    // The service forgets its subscriptions with the connection.
    this.socket.on('connect', () => {
      this.connectedAt = Date.now();
      for (const [name, { kind }] of this.channels) this.subscribe(name, kind);
    });
    this.socket.on('event', (message: Message) =>
      this.channels.get(message.channel)?.channel.receive(message),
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
    if (this.channels.delete(name)) this.socket.emit('unsubscribe', { channel: name });
  }

  disconnect(): void {
    clearTimeout(this.waiting);
    this.channels.clear();
    this.socket.disconnect();
  }

  private open(name: string, kind: Kind): Channel {
    const known = this.channels.get(name);
    if (known) return known.channel;
    const channel = new Channel();
    this.channels.set(name, { kind, channel });
    if (this.socket.connected) this.subscribe(name, kind);
    return channel;
  }

  private subscribe(channel: string, kind: Kind): void {
    this.socket.emit('subscribe', { channel, kind, auth: this.options.auth }, ({ ok }: { ok: boolean }) => {
      if (ok) this.channels.get(channel)?.channel.receive({ channel, event: 'subscribed', data: null });
    });
  }
}
