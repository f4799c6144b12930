import { type DocumentNode, parse, visit } from 'graphql';

/** By source text, so that a text that stands in two tables gives one document. */
const parsed = new Map<string, DocumentNode>();

function parseOnce(text: string, fragments: Record<string, string>) {
  let document = parsed.get(text);
  if (!document) {
    document = withFragments(parse(text), fragments);
    parsed.set(text, document);
  }
  return document;
}

/** Appends each fragment that the operation reaches, once, in the order of first spread. */
function withFragments(operation: DocumentNode, fragments: Record<string, string>): DocumentNode {
  const definitions = [...operation.definitions];
  const names = new Set<string>();
  // The list grows while it is read: fragments that only other fragments spread come last.
  for (const definition of definitions) {
    visit(definition, {
      FragmentSpread({ name: { value } }) {
        if (!names.has(value)) definitions.push(...parse(fragments[value]).definitions);
        names.add(value);
      },
    });
  }
  return { ...operation, definitions };
}

/**
 * A table of operation documents, each parsed when it is first looked up.
 * Where two groups have one key, the later group's document stands.
 */
export function documentTable<Table>(
  groups: Array<Record<string, string>>,
  fragments: Record<string, string> = {},
) {
  const texts = Object.fromEntries(groups.flatMap((group) => Object.entries(group)));
  const table = {} as Table;
  for (const key in texts) {
    Object.defineProperty(table, key, { enumerable: true, get: () => parseOnce(texts[key], fragments) });
  }
  return table;
}

/** Each group as a table of its own. */
export function documentGroups<Operations, Groups extends Record<string, Record<string, string>>>(
  groups: Groups,
  fragments?: Record<string, string>,
) {
  const tables = Object.entries(groups).map(([name, group]) => [name, documentTable([group], fragments)]);
  return Object.fromEntries(tables) as {
    [Name in keyof Groups]: Pick<Operations, keyof Groups[Name] & keyof Operations>;
  };
}

type Joined<Tables> = Tables extends [infer First, ...infer Others] ? First & Joined<Others> : unknown;

/** Several tables as one. Where two have one key, the later one's document stands. */
export function joinTables<Tables extends object[]>(...tables: Tables) {
  const entries = Object.assign({}, ...tables.map(Object.getOwnPropertyDescriptors));
  return Object.defineProperties({}, entries) as Joined<Tables>;
}
