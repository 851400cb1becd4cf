// Exports the web build into dist/web, without what no page uses.
import { execFileSync } from 'node:child_process';

execFileSync('expo', ['export', '-p', 'web', '--output-dir', 'dist/web'], {
  stdio: 'inherit',
  env: {
    ...process.env,
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    EXPO_UNSTABLE_TREE_SHAKING: '1',
  },
});
