// Validates every GraphQL document in the sources against the server's schema.
import { buildSchema, NoUnusedFragmentsRule, parse, specifiedRules, validate } from 'graphql';
import { readFileSync } from 'node:fs';
import { glob } from 'node:fs/promises';

// The directive is for the types alone; it never reaches the server.
const schema = buildSchema(
  readFileSync('src/api/schema.graphql', 'utf8') + 'directive @_unmask on FRAGMENT_DEFINITION',
);
const rules = specifiedRules.filter((rule) => rule !== NoUnusedFragmentsRule);

const documents: { file: string; text: string }[] = [];
for await (const file of glob('src/**/*.{ts,tsx}')) {
  for (const [, text = ''] of readFileSync(file, 'utf8').matchAll(/\bgraphql\(\s*`([^`]*)`/g)) {
    documents.push({ file, text });
  }
}

const fragments = new Map(
  documents.flatMap(({ text }) =>
    parse(text).definitions.flatMap((definition) =>
      definition.kind === 'FragmentDefinition' ? [[definition.name.value, text] as const] : [],
    ),
  ),
);

/** A document together with the fragments that it spreads, wherever they stand. */
function whole(text: string, seen = new Set([text])): string {
  for (const [, name = ''] of text.matchAll(/\.\.\.\s*(?!on\b)(\w+)/g)) {
    const fragment = fragments.get(name);
    if (fragment && !seen.has(fragment)) whole(fragment, seen.add(fragment));
  }
  return [...seen].join('\n');
}

let faults = 0;
for (const { file, text } of documents) {
  for (const { message } of validate(schema, parse(whole(text)), rules)) {
    console.error(`${file}: ${message}`);
    faults += 1;
  }
}
console.log(`${documents.length} documents, ${faults} faults`);
process.exitCode = faults ? 1 : 0;
