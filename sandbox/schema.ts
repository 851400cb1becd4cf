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
const LETTERS_KEPT = 500;

/** Forms that the server insists on; other texts are taken as they come. */
const FORMS: Record<string, RegExp> = {
  Account: /^\S+@\S+$/,
  Email: /^\S+@\S+$/,
  Phone: /^\d+$/,
  NumberString: /^\d+(\.\d+)?$/,
};

/**
 * The types whose fields clients ask for one by one. Each is noted as a request of its own, and its next answer can be
 * settled beforehand.
 */
const ASKED = ['Query', 'Mutation', 'Me'];

/** A null means the same as nothing, also within an input. */
function given(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(given);
  if (typeof value !== 'object' || value === null) return value;
  const entries = Object.entries(value).filter(([, part]) => part !== null);
  return Object.fromEntries(entries.map(([name, part]) => [name, given(part)]));
}

/** The schema, answered by the areas' fields. What nobody answers says that it isn't built yet. */
export function openSchema(areas: Area[]) {
  const schema = buildSchema(readFileSync(SCHEMA, 'utf8'));
  const endpoints = schema.getType('Endpoint') as GraphQLEnumType;
  const paths = new Map(endpoints.getValues().map(({ name, description }) => [name, description!]));
  const asked = new Set<string>();
  for (const type of Object.values(schema.getTypeMap())) {
    const form = FORMS[type.name];
    if (form && isScalarType(type)) type.parseValue = (value) => inForm(value, form, type.name);
    if (!isObjectType(type) || type.name.startsWith('__')) continue;

    const isAsked = ASKED.includes(type.name);
    for (const field of Object.values(type.getFields())) {
      if (isAsked) asked.add(field.name);
      const answer = areas
        .map((area) => area[type.name as 'Query']?.[field.name as 'me'])
        .find(Boolean);
      const served = pathsOf(field, paths);
      field.resolve = async (owner, args, call: Call, info) => {
        const ending = isAsked ? await receive(served, call, info) : undefined;
        if (ending !== undefined && ending !== 'lose') return ending;
        try {
          const value = answer
            ? await answer(given(args) as never, call, owner as never)
            : owner?.[field.name];
          if (value !== undefined) return value;
          throw new Refusal(501, `${type.name}.${field.name} is not built yet`);
        } finally {
          if (ending === 'lose') call.hangUp();
        }
      };
    }
  }
  return { schema, paths: [...paths.values()], asked };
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

/** Photos are sent as texts of millions of letters. */
const shortened = (variables: Record<string, unknown>) =>
  JSON.parse(
    JSON.stringify(variables, (_, value) =>
      typeof value === 'string' ? value.slice(0, LETTERS_KEPT) : value,
    ),
  );

/** Notes the call of a field, and gives it the ending that was settled for it, if any. */
async function receive(served: string[], call: Call, info: GraphQLResolveInfo) {
  const { path, brokerage } = call;
  const { fieldName: field, operation, variableValues: variables } = info;
  if (!served.includes(path)) {
    throw new Refusal(400, `${field} is not served at ${path}, but at ${served.join(' and ')}`);
  }
  // The fields of `me` tell more than itself.
  if (field !== 'me') {
    const noted = { name: operation.name?.value, path, field, variables: shortened(variables) };
    brokerage.requests.unshift(noted);
    brokerage.requests.splice(REQUESTS_KEPT);
  }

  const ending = brokerage.endings.get(field)?.shift();
  if (ending === 'drop') call.hangUp();
  if (ending === 'hold') {
    await new Promise<void>((goOn) => brokerage.held.push(goOn));
    return undefined;
  }
  if (!ending || typeof ending === 'string') return ending;
  if ('delay' in ending) return setTimeout(ending.delay, undefined);
  throw new Refusal(ending.code, ending.message, ending.message, ending.metadata);
}
