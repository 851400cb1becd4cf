import { createSwitchByAppEnv } from './environment';

test.each([
  ['prod', { prod: false, defaultValue: true }, false],
  ['stag', { dev: true, defaultValue: false }, false],
  ['stag', { prod: 'p', stag: '', defaultValue: 'd' }, ''],
  ['toString', { prod: 'p', defaultValue: 'd' }, 'd'],
  [undefined, { prod: 'p', defaultValue: 'd' }, 'd'],
])('%s picks out of %j %j', (env, table, value) => {
  expect(createSwitchByAppEnv(env)<unknown>(table)).toBe(value);
});
