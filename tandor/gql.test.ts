/*
 * Holds the app's and the library's tables of operations against the schema on disk and against
 * each other. A document must validate unless its key is listed as invalid, shared operations must
 * be one and the same parsed object, and fragments must come in a fixed order. The schema is read
 * by a relative path while the module loads, so the tests depend on the working directory.
 */
import { readFileSync } from 'node:fs';
import { buildSchema, type DocumentNode, validate } from 'graphql';
import { GQL } from '#/api/gql';
import { question } from '#/api/operationGroups';
import { GQL as LibraryGQL } from './gql';
import { content, withdraw } from './operationGroups';

const schema = buildSchema(readFileSync('server/schema.graphql', 'utf8'));

/**
 * Gives the names of a document's definitions in their order, the operation as well as its
 * fragments. Not every kind of definition has a name, hence the check.
 */
const names = ({ definitions }: DocumentNode) =>
  definitions.map((definition) => ('name' in definition ? definition.name?.value : undefined));

test.each([
  ['app', GQL, []],
  ['library', LibraryGQL, ['tagQuery']],
])('the documents of the %s have all their fragments and fit the schema', (_, table, invalid) => {
  const documents = Object.entries<DocumentNode>(table);
  // The keys are compared as an exact list, so a newly broken document fails the test, and so does
  // `tagQuery` once it fits the schema.
  expect(documents.filter(([, document]) => validate(schema, document).length).map(([key]) => key)).toEqual(
    invalid,
  );
});

test('a document is parsed once, keeps its text and is the same in both tables', () => {
  const document = GQL.QuestionAnswerMutation;
  expect(GQL.QuestionAnswerMutation).toBe(document);
  expect(LibraryGQL.QuestionAnswerMutation).toBe(document);
  expect(document.loc?.source.body).toMatch(/^mutation QuestionAnswerMutation\(/);
});

test('keys that differ in case, or from the operation name, find their own document', () => {
  expect(names(GQL.WithdrawInfoQuery)).toEqual(['withdrawInfoQuery']);
  expect(names(LibraryGQL.taskRewardMutation)).toEqual(['taskRewardMutation']);
  expect(names(LibraryGQL.TaskRewardMutation)).toEqual(['TaskRewardMutation']);
  // Both tables have this key, but each with a document of its own.
  expect(LibraryGQL.TaskRewardMutation).not.toBe(GQL.TaskRewardMutation);
});

test('groups hold the documents of the tables, and withdrawals their own', () => {
  expect(question.QuestionAnswerMutation).toBe(GQL.QuestionAnswerMutation);
  expect(content.collectionPostsQuery).toBe(LibraryGQL.collectionPostsQuery);
  expect(withdraw.WithdrawQuery).toBe(GQL.WithdrawQuery);
  // The group of withdrawals reuses a key of the app for another document. The library's table
  // leaves that group out, which the last line checks.
  expect(withdraw.WithdrawsQuery).not.toBe(GQL.WithdrawsQuery);
  expect(Object.keys(withdraw)).toHaveLength(10);
  expect(LibraryGQL).not.toHaveProperty('WithdrawsQuery');
});

test('fragments follow once each, in the order of first spread', () => {
  expect(names(LibraryGQL.signInMutation)).toEqual([
    'signInMutation',
    'signInFragment',
    'userFragment',
    'walletFragment',
  ]);
  expect(names(LibraryGQL.collectionPostsQuery)).toEqual([
    'collectionPostsQuery',
    'collectionFragment',
    'postFragment',
  ]);
});
