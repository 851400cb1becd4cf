// Serves the app, its API and its prices at one address, and reloads whatever changes.
import { spawn } from 'node:child_process';
import { createServer, type AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';
import { createInterface } from 'node:readline';
import { setTimeout } from 'node:timers/promises';

const { PORT = '8080' } = process.env;
const address = `http://localhost:${PORT}`;

/** Answers the port that it was asked for, or any free one for 0. */
const freePort = (wanted: number) =>
  new Promise<number>((found) => {
    const probe = createServer().listen(wanted, () => {
      const { port } = probe.address() as AddressInfo;
      probe.close(() => found(port));
    });
    probe.on('error', () => {
      console.error(`Port ${wanted} is in use. Another one works too: PORT=8081 npm start`);
      process.exit(1);
    });
  });

await freePort(Number(PORT));
const bundlerPort = await freePort(0);

/** Phones reach this computer by its address in the local network. */
const inNetwork = Object.values(networkInterfaces())
  .flatMap((addresses) => addresses ?? [])
  .find(({ family, internal }) => family === 'IPv4' && !internal);

const run = (args: string[], env: Record<string, string>) =>
  spawn(process.execPath, args, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'inherit'],
  });

const servers = [
  run(['node_modules/expo/bin/cli', 'start', '--port', String(bundlerPort)], {
    BROWSER: 'none',
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    EXPO_PACKAGER_PROXY_URL: `http://${inNetwork?.address ?? 'localhost'}:${PORT}`,
    EXPO_PUBLIC_IS_LOCAL: 'true',
  }),
  run(['--watch', 'sandbox/server.ts'], { PORT, SITE: `http://localhost:${bundlerPort}` }),
];

function stop(code: number) {
  for (const server of servers) server.kill();
  process.exit(code);
}
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

for (const server of servers) {
  server.on('exit', () => stop(1));
  createInterface(server.stdout).on('line', (line) => {
    // The bundler's own address leads to an app without its data.
    if (!line.includes(`localhost:${bundlerPort}`)) console.log(line);
  });
}

/** The page is there once its code is, which takes a while the first time. */
async function isThere() {
  const page = await fetch(address).catch(() => undefined);
  const script = page?.ok && /<script src="([^"]+)"/.exec(await page.text())?.[1];
  if (!script) return false;
  await fetch(address + script);
  return true;
}
while (!(await isThere())) await setTimeout(500);

const accounts = await (await fetch(`${address}/sandbox/accounts`)).json();
console.log(`\nKestrova is at ${address}\n`);
console.table(accounts, ['email', 'password', 'shows']);
console.log(`Codes are 123456. Mails, SMS and more are at ${address}/sandbox\n`);
