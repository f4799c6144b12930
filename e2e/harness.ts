/**
 * What every browser test starts from:
 *
 *   import { expect, test } from './harness';
 *
 *   test('a right answer pays', async ({ open }) => {
 *     const page = await open({ as: '小明' });
 *     await page.getByText('知识答题').tap();
 *     await expect(page.getByText('回答正确')).toBeVisible();
 *   });
 *
 * `npm run e2e -- home` runs home.test.ts. Each test begins with the sample content and a new browser profile,
 * and fails if the page logs an error. Of every failure a screenshot lies in build/e2e.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createInterface } from 'node:readline';
import type { TypedDocumentNode } from '@apollo/client';
import { type BrowserContext, test as base, expect, type Locator, type Page } from '@playwright/test';
import { getOperationAST, print } from 'graphql';
import { expo } from '../app.json';
import { GQL as app } from '../src/api/gql';
import type { Operations as AppOperations } from '../src/api/operations.gen';
import { Keys } from '../src/stores/keys';
import { GQL as library } from '../tandor/gql';
import type { Operations as LibraryOperations } from '../tandor/operations.gen';

export { expect };

/** Opens a page as the app does from anywhere, once it is there. */
export async function openRoute(page: Page, ...route: [name: string, params?: object]) {
  await page.getByTestId('tab-Home').waitFor({ state: 'attached' });
  await page.evaluate(`Helper.rootNavigate(...${JSON.stringify(route)})`);
}

/** Waits until something has slid in. Who taps it sooner scrolls to it, and takes the whole page along. */
export const inPlace = (it: Locator) =>
  expect
    .poll(async () => {
      const box = await it.boundingBox();
      return box && box.x > 0 && box.x + box.width < 375;
    })
    .toBe(true);

const accounts = {
  /** Everything filled, all lists over several pages. */
  小明: '13800000001',
  /** Admin; all lists empty. */
  小编: '13800000002',
  /** Level 1, has hardly begun. */
  新手: '13800000003',
  /** One energy point left, about to become a reviewer. */
  阿飞: '13800000004',
};
type Account = keyof typeof accounts;

/** Signs in on the page that asks for it, and comes back to where one was. */
export async function signIn(page: Page, as: Account, password = '123456') {
  await page.getByText('密码登录').tap();
  await page.getByPlaceholder('请输入手机号码').fill(accounts[as]);
  await page.getByPlaceholder('请输入登录密码').fill(password);
  await page.getByRole('button', { name: '登录', exact: true }).tap();
  await expect(page.getByPlaceholder('请输入登录密码')).toHaveCount(0);
}

type Operations = AppOperations & Omit<LibraryOperations, keyof AppOperations>;
type Key = keyof Operations;
type Data<K extends Key> = Operations[K] extends TypedDocumentNode<infer D, infer _> ? D : never;
type Variables<K extends Key> = Operations[K] extends TypedDocumentNode<infer _, infer V> ? V : never;
const documents = { ...Object.getOwnPropertyDescriptors(library), ...Object.getOwnPropertyDescriptors(app) };
const documentOf = (key: Key) => documents[key].get?.() as Operations[Key];

export class Server {
  constructor(readonly url: string) {}

  private async post(path: string, body: unknown = {}, token = '') {
    const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` };
    const response = await fetch(this.url + path, { method: 'POST', headers, body: JSON.stringify(body) });
    if (!response.ok) throw new Error(`${path}: ${response.status} ${await response.text()}`);
    return response.json();
  }

  reset = () => this.post('/dev/reset');

  /** Sends an event to a real-time channel. */
  event = (channel: string, event: string, data: unknown) =>
    this.post('/dev/event', { channel, event, data });

  /** Lets the server's clock go ahead, for what opens an hour or a day later. */
  later = (minutes: number) => this.post('/dev/clock', { ahead: minutes * 60_000 });

  /** Does as somebody else what his own phone would do: a sample account, or whoever has the token. */
  async send<K extends Key>(
    key: K,
    variables: Variables<K>,
    as?: Account | { token?: string | null },
  ): Promise<Data<K>> {
    const { token } = typeof as === 'string' ? await this.signIn(as) : (as ?? {});
    const { data, errors } = await this.post(
      '/gql',
      { query: print(documentOf(key)), variables },
      token ?? '',
    );
    if (errors) throw new Error(`${key}: ${errors[0].message}`);
    return data;
  }

  async signIn(as: Account) {
    const { signIn } = await this.send('SignInMutation', { account: accounts[as], password: '123456' });
    if (!signIn) throw new Error(`${as} can't sign in`);
    return signIn;
  }
}

type Start = {
  /** The account that is signed in; without one it is a visitor. */
  as?: Account;
  /** The app makes the day's sign-in, and announces it over its first page. */
  signsIn?: boolean;
  /** The app has never run here: it asks for consent, and shows its guidance. */
  first?: boolean;
  /** What the app has stored besides, by its storage keys. */
  stored?: Record<string, unknown>;
  /** Another system than Android, or another release. */
  device?: { os?: 'ios' | 'android'; version?: string; build?: string };
  /** The store that the build is for, such as "huawei" or "xiaomi"; by default one without rules of its own. */
  store?: string;
  path?: string;
  /** In a browser of its own, beside the first. */
  another?: boolean;
  /** Opens a section of the kit's page in place of the app. */
  kit?: string;
};

type Behaviour<K extends Key> = {
  /** Only calls with these variables; the others go as ever. */
  when?: (variables: Variables<K>) => boolean;
  /** Milliseconds */
  delay?: number;
  /** Changes what the back end answers. */
  answer?: (data: Data<K>) => Data<K>;
  /** Fails with this message of the back end. */
  error?: string;
  /** Fails with this HTTP status. */
  status?: number;
  /** The connection breaks before the server has heard anything. */
  offline?: boolean;
  /** The server acts, and the connection breaks before it says so. */
  lost?: boolean;
  /** Waits for this before anything else happens. */
  until?: Promise<void>;
};

type Fixtures = {
  server: Server;
  /** Starts the app. */
  open: (start?: Start) => Promise<Page>;
  /**
   * Changes how an operation is answered from now on, or only watches it.
   * Answers the list of the variables with which it is sent, which goes on growing.
   */
  intercept: <K extends Key>(key: K, behaviour?: Behaviour<K>) => Promise<Variables<K>[]>;
  /** The same, but the call waits until the function that this answers is called. */
  hold: <K extends Key>(key: K, behaviour?: Behaviour<K>) => Promise<() => void>;
  /** Lets the page log errors that the test provokes. */
  allowErrors: (pattern: RegExp) => void;
  allowedErrors: RegExp[];
};

const guidances = Object.keys(Keys).filter((key) => key.startsWith('BeginnerGuidance_'));
const neverFirst = Object.fromEntries(
  [...guidances, 'BeginnerGuidance_AnswerWithdraw', 'BeginnerGuidance_Video'].map((key) => [key, '{}']),
);

export const test = base.extend<Fixtures, { address: string }>({
  // Each worker has a back end of its own, as its state lives in memory.
  address: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from the pattern.
    async ({}, use) => {
      const child = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
        cwd: `${__dirname}/..`,
        env: { ...process.env, PORT: '0', BATTLE_QUESTIONS: '2', BATTLE_PATIENCE: '60' },
        stdio: ['ignore', 'pipe', 'inherit'],
      });
      const [line] = await once(createInterface(child.stdout), 'line');
      await use(/http:\S+/.exec(line)?.[0] ?? '');
      child.kill();
    },
    { scope: 'worker' },
  ],
  server: async ({ address }, use) => {
    const server = new Server(address);
    await server.reset();
    await use(server);
  },
  baseURL: async ({ address }, use) => use(address),

  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from the pattern.
  allowedErrors: async ({}, use) => use([]),
  allowErrors: async ({ allowedErrors }, use) => use((pattern) => void allowedErrors.push(pattern)),
  context: async ({ context, allowedErrors }, use) => {
    const errors: string[] = [];
    context.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    context.on('weberror', (error) => errors.push(String(error.error().stack)));
    await use(context);
    // Calls may still be under way.
    await context.unrouteAll({ behavior: 'ignoreErrors' });
    const unexpected = errors.filter((error) => !allowedErrors.some((pattern) => pattern.test(error)));
    expect(unexpected, 'errors that the page logged').toEqual([]);
  },

  open: async ({ browser, context: firstContext, page: firstPage, server }, use) => {
    const others: BrowserContext[] = [];
    await use(async ({ as, signsIn, first, stored, device, store, path = '/', another, kit } = {}) => {
      const context = another ? await browser.newContext({ baseURL: server.url }) : firstContext;
      if (another) others.push(context);
      const page = another ? await context.newPage() : firstPage;
      const entries: Record<string, unknown> = {
        ...(!first && { [Keys.agreeUserAgreement]: true, ...neverFirst }),
        // The app leaves the day's sign-in to people who have only just joined.
        ...(as && {
          [`secret.${Keys.me}`]: { ...(await server.signIn(as)), isNewUser: !signsIn },
          [Keys.lastLoginVersion]: String(expo.android.versionCode),
        }),
        ...stored,
      };
      const localStorage = Object.entries(entries).map(([name, value]) => ({
        name,
        value: JSON.stringify(value),
      }));
      await context.setStorageState({ cookies: [], origins: [{ origin: server.url, localStorage }] });
      if (device || store)
        await context.addInitScript((it) => Object.assign(globalThis, { testDevice: it }), {
          ...device,
          store,
        });
      if (kit) {
        // A development build talks with its bundler, and starts again when there is none.
        await context.routeWebSocket(/\/(hot|message)$/, () => {});
        await context.route(/localhost:\d+\/(_expo\/|\?kit)/, (route) => {
          const { pathname } = new URL(route.request().url());
          return route.fulfill({
            path: `${__dirname}/../build/kit${pathname === '/' ? '/index.html' : decodeURIComponent(pathname)}`,
          });
        });
      }
      await page.goto(kit ? `/?kit=${kit}` : path);
      return page;
    });
    for (const context of others) await context.close();
  },

  intercept: async ({ context, allowErrors }, use) => {
    await use(async (key, { when, delay = 0, until, answer, error, status, offline, lost } = {}) => {
      const sent: Variables<typeof key>[] = [];
      const operation = getOperationAST(documentOf(key));
      const name = operation?.name?.value;
      // Servers refuse a field by a null in its place.
      const nothing = Object.fromEntries(
        operation?.selectionSet.selections.map((field) => ['name' in field && field.name?.value, null]) ?? [],
      );
      if (status || offline || lost) allowErrors(/^Failed to load resource/);
      await context.route(/\/gql\?/, async (route) => {
        const { operationName, variables } = route.request().postDataJSON() ?? {};
        if (operationName !== name) return route.fallback();
        sent.push(variables);
        if (when && !when(variables)) return route.fallback();
        await Promise.all([until, new Promise((done) => setTimeout(done, delay))]);
        if (lost) await route.fetch();
        if (offline || lost) return route.abort('internetdisconnected');
        if (status) return route.fulfill({ status });
        if (error !== undefined)
          return route.fulfill({ json: { errors: [{ message: error }], data: nothing } });
        if (!answer) return route.fallback();
        const response = await route.fetch();
        const { data, ...rest } = await response.json();
        return route.fulfill({ response, json: { ...rest, data: answer(data) } });
      });
      return sent;
    });
    // Answers that are still under way at the end fail nothing.
    await context.unrouteAll({ behavior: 'ignoreErrors' });
  },

  hold: ({ intercept }, use) =>
    use(async (key, behaviour) => {
      let release = () => {};
      const until = new Promise<void>((done) => {
        release = done;
      });
      await intercept(key, { ...behaviour, until });
      return release;
    }),
});
