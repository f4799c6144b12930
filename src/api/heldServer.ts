import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';

type Answer = { data?: Record<string, unknown>; errors?: { message: string }[] } | Error;
type Sent = {
  name?: string;
  variables: Record<string, unknown>;
  /** Lets the operation go, with an answer or a lost connection. */
  answer: (answer: Answer) => Promise<void>;
};

export const settle = () => new Promise<void>((done) => setTimeout(done));

/** For tests: a client whose operations wait until the test answers them. */
export function heldServer() {
  const sent: Sent[] = [];
  const link = new ApolloLink(
    ({ operationName: name, variables }) =>
      new Observable((observer) => {
        const answer = async (result: Answer) => {
          if (result instanceof Error) observer.error(result);
          else observer.next(result as ApolloLink.Result);
          observer.complete();
          await settle();
        };
        sent.push({ name, variables, answer });
      }),
  );
  return {
    sent,
    client: new ApolloClient({ link, cache: new InMemoryCache(), devtools: { enabled: false } }),
  };
}
