import {
  buildSchema,
  GraphQLEnumType,
  GraphQLError,
  isObjectType,
  isScalarType,
  type GraphQLField,
  type GraphQLResolveInfo,
} from 'graphql';
import { readFileSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';
import { Refusal, type Area, type Call } from './brokerage.ts';

const SCHEMA = new URL('../src/api/schema.graphql', import.meta.url);
const REQUESTS_KEPT = 1000;

/** Forms that the server insists on; other texts are taken as they come. */
const FORMS: Record<string, RegExp> = {
  Account: /^\S+@\S+$/,
  Email: /^\S+@\S+$/,
  Phone: /^\d+$/,
  NumberString: /^\d+(\.\d+)?$/,
};

/** The schema, answered by the areas' fields. What nobody answers says that it isn't built yet. */
export function openSchema(areas: Area[]) {
  const schema = buildSchema(readFileSync(SCHEMA, 'utf8'));
  const endpoints = schema.getType('Endpoint') as GraphQLEnumType;
  const paths = new Map(endpoints.getValues().map(({ name, description }) => [name, description!]));

  for (const type of Object.values(schema.getTypeMap())) {
    const form = FORMS[type.name];
    if (form && isScalarType(type)) type.parseValue = (value) => inForm(value, form, type.name);
    if (!isObjectType(type) || type.name.startsWith('__')) continue;

    const isRoot = type === schema.getQueryType() || type === schema.getMutationType();
    for (const field of Object.values(type.getFields())) {
      const answer = areas.map((area) => area[type.name as 'Query']?.[field.name]).find(Boolean);
      const served = pathsOf(field, paths);
      field.resolve = async (source, args, call: Call, info) => {
        const ending = isRoot ? await receive(served, call, info) : undefined;
        if (ending !== undefined) return ending;
        // A null argument means the same as none.
        const given = Object.entries(args).filter(([, value]) => value !== null);
        const value = answer
          ? await answer(Object.fromEntries(given) as never, call)
          : source?.[field.name];
        if (value !== undefined) return value;
        throw new Refusal(501, `${type.name}.${field.name} is not built yet`);
      };
    }
  }
  return { schema, paths: [...paths.values()] };
}

function inForm(value: unknown, form: RegExp, name: string) {
  if (typeof value === 'string' && form.test(value)) return value;
  throw new GraphQLError(`${JSON.stringify(value)} is no ${name}`);
}

function pathsOf({ astNode }: GraphQLField<unknown, Call>, paths: Map<string, string>) {
  const names = (astNode?.directives ?? [])
    .filter(({ name }) => name.value === 'endpoint')
    .map(({ arguments: [path] = [] }) => path?.value)
    .map((value) => (value?.kind === 'EnumValue' ? value.value : ''));
  return (names.length > 0 ? names : ['MAIN']).map((name) => paths.get(name)!);
}

/** Notes the call of a root field, and gives it the ending that was settled for it, if any. */
async function receive(served: string[], call: Call, info: GraphQLResolveInfo) {
  const { path, brokerage } = call;
  const { fieldName: field, operation, variableValues: variables } = info;
  if (!served.includes(path)) {
    throw new Refusal(400, `${field} is not served at ${path}, but at ${served.join(' and ')}`);
  }
  brokerage.requests.unshift({ name: operation.name?.value, path, field, variables });
  brokerage.requests.splice(REQUESTS_KEPT);

  const ending = brokerage.endings.get(field)?.shift();
  if (ending === 'drop') call.hangUp();
  if (!ending || ending === 'drop') return ending;
  if ('delay' in ending) return setTimeout(ending.delay, undefined);
  throw new Refusal(ending.code, ending.message, ending.message, ending.metadata);
}
