/**
 * `npm run codegen`: types of the schema, the operations and the back end's resolvers, and the operations' texts.
 * With `--check` it only compares them with what stands.
 */
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import {
  type ASTNode,
  buildSchema,
  type DocumentNode,
  type FragmentDefinitionNode,
  GraphQLError,
  type GraphQLInputType,
  type GraphQLObjectType,
  type GraphQLType,
  getNamedType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
  isObjectType,
  isScalarType,
  Kind,
  type OperationDefinitionNode,
  parse,
  print,
  type SelectionSetNode,
  Source,
  specifiedRules,
  typeFromAST,
  validate,
} from 'graphql';

// What is wrong in a `.graphql` file is told with its place there.
process.once('uncaughtException', (error) => {
  // This has to be registered before the first file is read, as the work below runs while the
  // module loads. As a string, a GraphQLError shows file, line and column; other errors are
  // printed whole, with their stack.
  console.error(error instanceof GraphQLError ? String(error) : error);
  process.exit(1);
});

const sourceOf = (file: string) => new Source(readFileSync(file, 'utf8'), file);
const schema = buildSchema(sourceOf('server/schema.graphql'));
/**
 * A root that the schema lacks is empty here, which does no harm, as the list only serves for
 * comparisons.
 */
const roots = [schema.getQueryType(), schema.getMutationType()];
const schemaTypes = Object.values(schema.getTypeMap()).filter((type) => !type.name.startsWith('__'));

/** Its `categories` are a page that it reads as a list. Nothing sends it. */
const invalid = ['tagQuery'];

const scalars: Record<string, string> = {
  Int: 'number',
  Float: 'number',
  String: 'string',
  Boolean: 'boolean',
  DateTime: 'string',
  JSON: 'unknown',
};

/** A type of the schema in TypeScript; `name` writes the named type in its middle. */
function typeOf(type: GraphQLType, name: string): string {
  // GraphQL marks what can't be null, TypeScript what can, so `| null` is added wherever the mark
  // is absent. `[Int!]` becomes `Array<number> | null`, and `[Tag]!` becomes `Array<Tag | null>`.
  if (isNonNullType(type)) {
    const inner: GraphQLType = type.ofType;
    return isListType(inner) ? `Array<${typeOf(inner.ofType, name)}>` : name;
  }
  return `${isListType(type) ? `Array<${typeOf(type.ofType, name)}>` : name} | null`;
}

const inputName = (name: string) => (name === 'ID' ? 'number | string' : (scalars[name] ?? name));

/**
 * What may be null may also be left out: `page: Int` gives `page?: number | null`, but `ids:
 * [ID!]!` gives `ids: Array<number | string>`.
 */
const inputField = (name: string, type: GraphQLInputType) =>
  `${name}${isNonNullType(type) ? '' : '?'}: ${typeOf(type, inputName(getNamedType(type).name))}`;

const outputField = (name: string, type: GraphQLType) => {
  const named = getNamedType(type).name;
  return `${name}: ${typeOf(type, scalars[named] ?? named)}`;
};

function appType(type: GraphQLObjectType) {
  const fields = Object.values(type.getFields()).map(
    (field) => `  ${outputField(field.name, field.type)};\n`,
  );
  return `export interface ${type.name} {\n${fields.join('')}}`;
}

/**
 * Enums and inputs come out the same for app and server; `objectType` decides how the object types
 * are written.
 */
function schemaFile(objectType: (type: GraphQLObjectType) => string) {
  const types = schemaTypes.flatMap((type) => {
    if (isEnumType(type))
      return `export type ${type.name} = ${type
        .getValues()
        .map((value) => `'${value.name}'`)
        .join(' | ')};`;
    // Scalars are written in place by their TypeScript names. The roots are left out, as
    // operations and resolvers describe their fields.
    if (isScalarType(type) || roots.some((root) => root === type)) return [];
    if (isObjectType(type)) return objectType(type);
    // Interfaces and unions end up here and stop the run, rather than being left out silently.
    if (!isInputObjectType(type)) throw new Error(`${type.name}: not supported`);
    const fields = Object.values(type.getFields()).map((field) => inputField(field.name, field.type));
    return `export interface ${type.name} {\n${fields.map((field) => `  ${field};\n`).join('')}}`;
  });
  return types.join('\n');
}

/** A record of the back end's state stands behind some types; of the others the server fills in what is missing. */
function serverType(type: GraphQLObjectType) {
  const fields = Object.values(type.getFields()).map((field) => {
    // Only a scalar that can't be null stays required. `name: String!` gives `name: string`, while
    // `tags: [Tag!]!` gives `tags?: Array<Tag>`, so a record may come without its lists and
    // objects.
    const required = isNonNullType(field.type) && isScalarType(field.type.ofType);
    return outputField(required ? field.name : `${field.name}?`, field.type);
  });
  return `export type ${type.name} = Model<'${type.name}', { ${fields.join('; ')} }>;`;
}

function resolversFile() {
  const types = schemaTypes.filter(isObjectType).map((type) => {
    // The root resolvers have no object above them whose type could be named.
    const parent = roots.includes(type) ? 'unknown' : type.name;
    const fields = Object.values(type.getFields()).map((field) => {
      const args = field.args.map((argument) => inputField(argument.name, argument.type)).join('; ');
      // With an empty name the field reads `: string | null`, and the slice takes off the colon
      // and the space.
      const result = outputField('', field.type).slice(2);
      return `    ${field.name}?: Resolve<${parent}, ${args ? `{ ${args} }` : 'object'}, ${result}>;\n`;
    });
    return `  ${type.name}?: {\n${fields.join('')}  };\n`;
  });
  return [
    "import type { Context, Models } from './web/graphql';",
    'type Model<Name extends string, Fields> = Name extends keyof Models ? Models[Name] : Fields;',
    'type Resolve<Parent, Args, Result> = (parent: Parent, args: Args, context: Context) => Result | undefined;',
    schemaFile(serverType),
    `export interface Resolvers {\n${types.join('')}}`,
  ].join('\n');
}

/** On one line, as every phone loads these texts. */
const textOf = (node: ASTNode) => print(node).replace(/\s+/g, ' ');

interface Operation {
  /**
   * The name under which the types and the text are exported. It may differ from the operation's
   * own name, which stays in the text.
   */
  key: string;
  node: OperationDefinitionNode;
  text: string;
}

/**
 * Collects the operations by file, but the fragments for the whole folder, so an operation can use
 * a fragment from another file.
 */
function read(folder: string) {
  const groups: Record<string, Operation[]> = {};
  const fragments: Record<string, FragmentDefinitionNode> = {};
  // Sorting keeps the output the same on every machine, which the comparison with the existing
  // files relies on.
  for (const file of readdirSync(folder).sort()) {
    const source = sourceOf(`${folder}/${file}`);
    const operations: Operation[] = [];
    let end = 0;
    for (const node of parse(source).definitions) {
      if (!node.loc) throw new Error('The parser gives locations');
      if (node.kind === Kind.FRAGMENT_DEFINITION) fragments[node.name.value] = node;
      else if (node.kind === Kind.OPERATION_DEFINITION && node.name) {
        // Comments aren't part of the parsed nodes, so the key is looked for in the raw text since
        // the previous definition. `# key: Short` above `query Long` exports it as `Short`;
        // without such a line the key is `Long`.
        const key = /# key: (\w+)/.exec(source.body.slice(end, node.loc.start))?.[1] ?? node.name.value;
        operations.push({ key, node, text: textOf(node) });
      } else throw new GraphQLError('Only named operations and fragments are supported', { nodes: node });
      // This moves on after fragments too, so that a key counts only for the definition right
      // below it.
      end = node.loc.end;
    }
    // A file with nothing but fragments makes no group.
    if (operations.length) groups[file.replace('.graphql', '')] = operations;
  }
  return { groups, fragments };
}

function operationsFile(folder: string, schemaModule: string) {
  const { groups, fragments } = read(folder);
  const operations = Object.values(groups).flat();
  // Names that the generated file must import. Writing the types fills it as a side effect, so it
  // is complete only after the last of them.
  const used = new Set<string>();

  const named = (type: GraphQLType) => {
    const { name } = getNamedType(type);
    if (!scalars[name] && name !== 'ID') used.add(name);
    return name;
  };

  // Writes the type of what is selected from `parent`. Several sets come in when the same field is
  // selected more than once; their fields are merged into one object type.
  function selected(parent: GraphQLObjectType, sets: SelectionSetNode[]): string {
    const [only, ...others] = sets.flatMap((set) => set.selections);
    // A lone fragment needs no object of its own: the type written for that fragment is used by
    // name.
    if (only?.kind === Kind.FRAGMENT_SPREAD && !others.length) return only.name.value;
    // Gathers the inner selections by field. With `{ tag { id } ...F }`, where F selects `tag {
    // name }`, `tag` holds two sets, and the next call writes both fields into one object.
    const fields = new Map<string, SelectionSetNode[]>();
    const collect = (set: SelectionSetNode) => {
      for (const node of set.selections) {
        if (node.kind === Kind.FRAGMENT_SPREAD) collect(fragments[node.name.value].selectionSet);
        else if (node.kind === Kind.FIELD && !node.alias)
          fields.set(node.name.value, [
            ...(fields.get(node.name.value) ?? []),
            ...(node.selectionSet ? [node.selectionSet] : []),
          ]);
        else throw new GraphQLError('Aliases and inline fragments are not supported', { nodes: node });
      }
    };
    sets.forEach(collect);
    // `__typename` must leave the map before the members are written, since the schema's field
    // list doesn't have it and the lookup below would fail.
    const typename = fields.delete('__typename') ? '__typename' : '__typename?';
    const members = [...fields].map(([name, inner]) => {
      const { type } = parent.getFields()[name];
      const target = getNamedType(type);
      const value = isObjectType(target) ? selected(target, inner) : (scalars[target.name] ?? named(target));
      return `${name}: ${typeOf(type, value)}`;
    });
    if (!roots.includes(parent)) members.unshift(`${typename}: '${parent.name}'`);
    return `{ ${members.join('; ')} }`;
  }

  function typesOf({ key, node }: Operation) {
    const root = schema.getRootType(node.operation) as GraphQLObjectType;
    const document: DocumentNode = {
      kind: Kind.DOCUMENT,
      definitions: [node, ...Object.values(fragments)],
    };
    // Every fragment of the folder goes into the document, so most operations would otherwise fail
    // for those they don't use.
    const rules = specifiedRules.filter((rule) => rule.name !== 'NoUnusedFragmentsRule');
    const [error] = invalid.includes(key) ? [] : validate(schema, document, rules);
    // Passing the first error on keeps its place in the file; the key in front tells which
    // operation it belongs to.
    if (error) throw new GraphQLError(`${key}: ${error.message}`, error);
    const variables = (node.variableDefinitions ?? []).map(({ variable, type, defaultValue }) => {
      const input = typeFromAST(schema, type as Parameters<typeof typeFromAST>[1]) as GraphQLInputType;
      // Called only to note the input's type for the import.
      named(input);
      const field = inputField(variable.name.value, input);
      // A variable with a default may be left out even if its type can't be null: `$first: Int! =
      // 10` turns `first: number` into `first?: number`. A name that already has its question mark
      // doesn't match and stays.
      return defaultValue ? field.replace(/^(\w+):/, '$1?:') : field;
    });
    return [
      `export type ${key} = ${invalid.includes(key) ? 'unknown' : selected(root, [node.selectionSet])};`,
      `export type ${key}Variables = ${variables.length ? `{ ${variables.join('; ')} }` : 'Record<string, never>'};`,
    ].join('\n');
  }

  // Each fragment gets a type that isn't exported, for the selections that refer to it by name.
  const fragmentTypes = Object.entries(fragments).map(([name, { typeCondition, selectionSet }]) => {
    const type = schema.getType(typeCondition.name.value) as GraphQLObjectType;
    return `type ${name} = ${selected(type, [selectionSet])};`;
  });
  const types = [...fragmentTypes, ...operations.map(typesOf)];
  const texts = Object.entries(groups).map(
    ([group, members]) =>
      `  ${group}: {\n${members.map(({ key, text }) => `    ${key}: '${text}',\n`).join('')}  },\n`,
  );
  const fragmentTexts = Object.entries(fragments).map(([name, node]) => `  ${name}: '${textOf(node)}',\n`);

  // The import line stands first in the output but is put together last, when `used` has all its
  // names.
  return [
    "import type { TypedDocumentNode } from '@apollo/client';",
    `import type { ${[...used].sort().join(', ')} } from '${schemaModule}';`,
    ...types,
    'export type Operations = {',
    ...operations.map(({ key }) => `  ${key}: TypedDocumentNode<${key}, ${key}Variables>;`),
    '};',
    `export const texts = {\n${texts.join('')}};`,
    ...(fragmentTexts.length ? [`export const fragments = {\n${fragmentTexts.join('')}};`] : []),
  ].join('\n');
}

/**
 * All four texts are made before the first is written, so an error in any source leaves the
 * existing files as they were.
 */
const files = Object.entries({
  'src/api/schema.gen.ts': schemaFile(appType),
  'server/schema.gen.ts': resolversFile(),
  'src/api/operations.gen.ts': operationsFile('src/api/operations', './schema.gen'),
  'tandor/operations.gen.ts': operationsFile('tandor/operations', '#/api/schema.gen'),
});
for (const [file, content] of files) {
  const text = `// Made by \`npm run codegen\`. Don't edit.\n${content}\n`;
  // A file that is already right isn't touched, with or without `--check`.
  if (existsSync(file) && readFileSync(file, 'utf8') === text) continue;
  if (process.argv.includes('--check')) {
    console.error(`${file} is out of date: run \`npm run codegen\`.`);
    // Setting the code instead of exiting lets the loop go on and name every file that is out of
    // date.
    process.exitCode = 1;
  } else {
    writeFileSync(file, text);
    console.log(file);
  }
}
