// Bundles the code for both phones and generates their native projects, which shows that they hold together.
import { execFileSync } from 'node:child_process';

const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };
const expo = (...args: string[]) => execFileSync('expo', args, { stdio: 'inherit', env });

expo('export', '-p', 'android', '-p', 'ios', '--output-dir', 'dist/phones');
expo('prebuild', '--no-install', '--clean');
