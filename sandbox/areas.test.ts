import assert from 'node:assert/strict';
import { test } from 'node:test';
import { PARTS } from './areas.ts';

test('nothing is answered, set or called alike by two areas', () => {
  const names = PARTS.flatMap(({ accounts = [], ...part }) => [
    ...accounts.map(({ email }) => email),
    ...Object.entries(part).flatMap(([kind, content]) =>
      Object.keys(content).map((name) => `${kind.replace('ForAll', '')} ${name}`),
    ),
  ]);
  const repeated = names.filter((name, index) => names.indexOf(name) !== index);
  assert.deepEqual(repeated, []);
});
