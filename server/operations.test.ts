/*
 * Checks the GraphQL API from outside, against one server started for the whole file. The app's
 * operation files are parsed and sent with variables made up from the schema's types, so a new
 * operation is tested without a new test here. The later tests send fixed queries about private
 * fields and paging. They share the server's state, so the first test, which sends mutations too,
 * has to reset it before the others compare names and counts.
 */
import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import { after, before, test } from 'node:test';
import {
  buildSchema,
  type GraphQLInputType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
  Kind,
  type OperationDefinitionNode,
  parse,
  print,
  typeFromAST,
} from 'graphql';
import { startForTests } from './testing';

/**
 * Both paths are relative to the working directory, so the tests must be started in the project's
 * root.
 */
const schema = buildSchema(readFileSync('server/schema.graphql', 'utf8'));
const folder = 'src/api/operations';
/**
 * Keeps operations and drops fragments; each operation is later printed and sent alone, so it has
 * to be complete in itself.
 */
const operations = readdirSync(folder)
  .flatMap((file) => parse(readFileSync(`${folder}/${file}`, 'utf8')).definitions)
  .flatMap((node) => (node.kind === Kind.OPERATION_DEFINITION ? node : []));

/** Some value of a type, so that every operation can be sent. */
function example(type: GraphQLInputType): unknown {
  // Wrappers are peeled off one by one: [Int!]! goes from non-null to list to non-null to Int, and
  // gives [2].
  if (isNonNullType(type)) return example(type.ofType);
  if (isListType(type)) return [example(type.ofType)];
  if (isEnumType(type)) return type.getValues()[0].name;
  // Optional fields are filled too, so this ends only as long as no input type contains itself.
  if (isInputObjectType(type))
    return Object.fromEntries(
      Object.values(type.getFields()).map((field) => [field.name, example(field.type)]),
    );
  // String and custom scalars aren't in the table and get the Chinese text.
  return { Int: 2, Float: 0.3, ID: '2', Boolean: true }[type.name] ?? '中国';
}

const examples = ({ variableDefinitions = [] }: OperationDefinitionNode) =>
  Object.fromEntries(
    variableDefinitions.map(({ variable, type }) => [
      variable.name.value,
      example(typeFromAST(schema, type as Parameters<typeof typeFromAST>[1]) as GraphQLInputType),
    ]),
  );

let server: Awaited<ReturnType<typeof startForTests>>;
before(async () => {
  server = await startForTests();
});
after(() => server.stop());

test('every operation answers, or refuses in words', async () => {
  const failed: string[] = [];
  const token = await server.signIn('13800000001');
  for (const node of operations)
    for (const caller of [token, '']) {
      // The empty caller is a visitor, so each operation is sent twice.
      const { errors } = await server.ask(print(node), examples(node), caller);
      const message = errors?.[0].message;
      // Refusals meant for users have no lower-case Latin letters: '请先登录' passes, while an English
      // message from GraphQL or a thrown TypeError is reported.
      if (message && !/^[^a-z]*$/.test(message)) failed.push(`${node.name?.value}: ${message}`);
      // This message has no Latin letters and would pass the check above.
      if (message?.includes('系统繁忙')) failed.push(`${node.name?.value}: unexpected error`);
    }
  // The mutations above ran as a signed-in user; without this, the tests below would find changed
  // data.
  await fetch(`${server.url}/dev/reset`, { method: 'POST' });
  assert.deepEqual(failed, []);
});

test('visitors change nothing', async () => {
  // Mutations that a visitor may call. The anchor in ^sign matters: createSignIn doesn't match and
  // must be refused.
  const forVisitors =
    /auto(signin|signup)|^sign|resetpassword|sendverification|retrieve|savevisits|saveposts/i;
  const accepted: string[] = [];
  for (const node of operations) {
    const name = node.name?.value ?? '';
    if (node.operation !== 'mutation' || forVisitors.test(name)) continue;
    const { errors } = await server.ask(print(node), examples(node));
    if (!errors) accepted.push(name);
  }
  assert.deepEqual(accepted, []);
  assert.equal(await server.refusal('mutation { createSignIn { id } }'), '请先登录');
  assert.equal(await server.refusal('{ me { id } }', 'unknown'), '请先登录');
});

test('private fields are answered to their owner alone', async () => {
  const query = `{ user(id: 2) {
    name account phone token uuid wallet { id } withdrawToOptions
    contributes { data { id } } answerHistories { data { id } } questions(count: 100) { data { status } } } }`;
  const own = (await server.get(query, await server.signIn('13800000001'))).user;
  assert.equal(own.account, '13800000001');
  // The owner must really have these values, or the nulls expected below would prove nothing.
  assert.ok(
    own.token && own.uuid && own.wallet && own.contributes.data.length && own.answerHistories.data.length,
  );
  // Questions with a negative status are there for the owner, while others get only those with
  // status 1.
  assert.ok(own.questions.data.some(({ status }: { status: number }) => status < 0));
  for (const caller of ['', await server.signIn('13800000002')]) {
    const { name, questions, ...rest } = (await server.get(query, caller)).user;
    assert.equal(name, '小明');
    assert.ok(questions.data.every(({ status }: { status: number }) => status === 1));
    assert.deepEqual(rest, {
      account: null,
      phone: null,
      token: null,
      uuid: null,
      wallet: null,
      withdrawToOptions: [],
      contributes: { data: [] },
      answerHistories: { data: [] },
    });
  }
  const other = await server.signIn('13800000002');
  assert.equal(await server.refusal('{ golds(user_id: 2) { data { gold } } }', other), '没有权限');
});

test('pages follow each other without gap or repetition', async () => {
  const token = await server.signIn('13800000001');
  const ids: number[] = [];
  for (let page = 1, more = true; more; page++) {
    const { followers } = await server.get(
      `{ followers(user_id: 2, page: ${page}) { data { id } paginatorInfo { hasMorePages total count } } }`,
      token,
    );
    assert.equal(followers.data.length, followers.paginatorInfo.count);
    ids.push(...followers.data.map(({ id }: { id: number }) => id));
    more = followers.paginatorInfo.hasMorePages;
  }
  // The first count shows that nobody is left out, the second that nobody comes twice: a repeated
  // id would make the set smaller than 23.
  assert.equal(ids.length, 23);
  assert.equal(new Set(ids).size, 23);
  // A page past the end is empty rather than an error, and a count of 5000 is cut to 100.
  const { followers } = await server.get(
    '{ followers(user_id: 2, page: 9, count: 5000) { data { id } paginatorInfo { hasMorePages perPage firstItem } } }',
    token,
  );
  assert.deepEqual(followers, {
    data: [],
    paginatorInfo: { hasMorePages: false, perPage: 100, firstItem: null },
  });
});
