// Bundles the code for both phones and generates their native projects, which shows that they hold together.
import { execFileSync } from 'node:child_process';
import { globSync } from 'node:fs';

const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };
const expo = (...args: string[]) => execFileSync('expo', args, { stdio: 'inherit', env });

// As the text that an app is compiled from when it is built, and that `npm run phones` runs.
const asText = ['--no-bytecode', '--no-minify'];
expo('export', '-p', 'android', '-p', 'ios', ...asText, '--output-dir', 'dist/phones');

// Only the phones' own compiler knows whether their engine can read it.
const folder = process.platform === 'darwin' ? 'osx-bin' : 'linux64-bin';
for (const bundle of globSync('dist/phones/_expo/static/js/*/*.js')) {
  execFileSync(
    `node_modules/hermes-compiler/hermesc/${folder}/hermesc`,
    ['-O0', '-w', '-emit-binary', bundle],
    { stdio: ['ignore', 'ignore', 'inherit'] },
  );
}

expo('prebuild', '--no-install', '--clean');
