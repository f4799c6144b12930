import { start } from './main';

type Answer = {
  // biome-ignore lint/suspicious/noExplicitAny: tests read what they asked for.
  data: any;
  errors?: { message: string; extensions?: { code?: unknown } }[];
};

/** A back end of its own for a test file, with sample content. */
export async function startForTests() {
  // The test runner reads its results from this process's output, and may take a printed code for one.
  console.log = () => {};
  const { url, stop } = await start({ port: 0 });

  async function ask(
    query: string,
    variables: object = {},
    token = '',
    headers: object = {},
  ): Promise<Answer> {
    const answer = await fetch(`${url}/gql`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', token, ...headers },
      body: JSON.stringify({ query, variables }),
    });
    return answer.json() as Promise<Answer>;
  }

  /** The answer of an operation that must succeed. */
  async function get(query: string, token = '', variables: object = {}) {
    const { data, errors } = await ask(query, variables, token);
    if (errors) throw new Error(errors[0].message);
    return data;
  }

  /** The message with which an operation is refused, or null. */
  const refusal = async (query: string, token = '', variables: object = {}) =>
    (await ask(query, variables, token)).errors?.[0].message ?? null;

  const signIn = async (account: string): Promise<string> =>
    (await get(`mutation { signIn(account: "${account}", password: "123456") { token } }`)).signIn.token;

  const newDevice = async (uuid: string): Promise<string> =>
    (await get(`mutation { autoSignIn(uuid: "${uuid}") { token } }`)).autoSignIn.token;

  return { url, stop, ask, get, refusal, signIn, newDevice };
}
