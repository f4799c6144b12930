/** `npm run codegen:server`: the types of all resolvers, from the schema. */
import { readFileSync, writeFileSync } from 'node:fs';
import {
  buildSchema,
  type GraphQLType,
  getNamedType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
  isObjectType,
  isScalarType,
} from 'graphql';

const schema = buildSchema(readFileSync('server/schema.graphql', 'utf8'));
/**
 * A scalar without a row here keeps its schema name in the output, where nothing declares it, so a
 * new one in the schema needs its row.
 */
const scalars: Record<string, string> = {
  Int: 'number',
  Float: 'number',
  String: 'string',
  Boolean: 'boolean',
  ID: 'string',
  DateTime: 'string',
  JSON: 'unknown',
};

/**
 * Writes a GraphQL type as TypeScript. Each level adds ` | null`, and a non-null wrapper cuts off
 * just the last one, as the pattern is tied to the end. So `[Int]!` becomes `Array<number | null>`
 * and `[Int!]` becomes `Array<number> | null`.
 */
function typeOf(type: GraphQLType): string {
  if (isNonNullType(type)) return typeOf(type.ofType).replace(/ \| null$/, '');
  if (isListType(type)) return `Array<${typeOf(type.ofType)}> | null`;
  const { name } = getNamedType(type);
  return `${scalars[name] ?? name} | null`;
}

type Member = { name: string; type: GraphQLType };
/**
 * The caller decides what gets a question mark; the type itself still comes from typeOf. For
 * inputs and arguments, a nullable `limit: Int` becomes `limit?: number | null`.
 */
const members = (all: readonly Member[], required: (type: Member['type']) => boolean) =>
  all.map(({ name, type }) => `${name}${required(type) ? '' : '?'}: ${typeOf(type)}`).join('; ');

const types: string[] = [];
const resolvers: string[] = [];
for (const type of Object.values(schema.getTypeMap())) {
  // The type map also holds GraphQL's own introspection types, which no resolver here serves.
  if (type.name.startsWith('__')) continue;
  if (isEnumType(type)) {
    const values = type.getValues().map(({ name }) => `'${name}'`);
    types.push(`export type ${type.name} = ${values.join(' | ')};`);
  }
  if (isInputObjectType(type))
    types.push(`export type ${type.name} = { ${members(Object.values(type.getFields()), isNonNullType)} };`);
  // Enums and inputs are finished at this point, and scalars write nothing; the rest needs fields
  // that can be resolved.
  if (!isObjectType(type)) continue;
  const fields = Object.values(type.getFields());
  // A missing list, page or record is filled in by the general rule.
  const required = (of: Member['type']) =>
    isNonNullType(of) && (isScalarType(of.ofType) || isEnumType(of.ofType));
  // Queries and mutations start from no parent record, so they get no model and their resolvers
  // see the parent as `unknown`.
  const root = type === schema.getQueryType() || type === schema.getMutationType();
  if (!root) {
    types.push(`interface ${type.name}Shape { ${members(fields, required)} }`);
    // Model takes the type of that name from Models where there is one, and otherwise the shape
    // made from the schema.
    types.push(`export type ${type.name} = Model<'${type.name}', ${type.name}Shape>;`);
  }
  const entries = fields.map((field) => {
    const args = field.args.length ? `{ ${members(field.args, isNonNullType)} }` : 'object';
    // Each resolver is optional, so the server may leave out a field that the general rule can
    // fill.
    return `    ${field.name}?: Resolve<${root ? 'unknown' : type.name}, ${args}, ${typeOf(field.type)}>;\n`;
  });
  resolvers.push(`  ${type.name}?: {\n${entries.join('')}  };\n`);
}

// Written in one go at the end: a schema that cannot be parsed throws earlier and leaves the old
// file as it was.
writeFileSync(
  'server/schema.gen.ts',
  `// Made by \`npm run codegen:server\`. Don't edit.
import type { Context, Models } from './graphql';
type Model<Name extends string, Shape> = Name extends keyof Models ? Models[Name] : Shape;
type Resolve<Parent, Args, Result> = (parent: Parent, args: Args, context: Context) => Result | undefined;
${types.join('\n')}
export interface Resolvers {
${resolvers.join('')}}
`,
);
