// Serves the app, its API and its prices at one address, and reloads whatever changes.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer, type AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';
import { createInterface } from 'node:readline';
import { setTimeout } from 'node:timers/promises';
import './publicFiles.ts';
import './schema.ts';

const { PORT = '8080' } = process.env;

const REFUSALS: Record<string, string> = {
  EACCES: 'needs rights that you lack',
  EADDRINUSE: 'is in use',
  ERR_SOCKET_BAD_PORT: "isn't a number up to 65535",
};

/** Answers the port that it was asked for, or any free one for 0. */
async function freePort(wanted: number) {
  const probe = createServer().listen(wanted);
  await once(probe, 'listening');
  const { port } = probe.address() as AddressInfo;
  await once(probe.close(), 'close');
  return port;
}

const port = await freePort(Number(PORT)).catch(({ code }) => {
  const refusal = REFUSALS[code] ?? `can't be opened (${code})`;
  console.error(`The port ${PORT} ${refusal}. Another one works too: PORT=8081 npm start`);
  process.exit(1);
});
const bundlerPort = await freePort(0);
const address = `http://localhost:${port}`;

/** Phones reach this computer by its address in the local network. */
const inNetwork = Object.values(networkInterfaces())
  .flatMap((addresses) => addresses ?? [])
  .find(({ family, internal }) => family === 'IPv4' && !internal);
const phoneAddress = `${inNetwork?.address ?? 'localhost'}:${port}`;

const run = (args: string[], env: Record<string, string>) =>
  spawn(process.execPath, args, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'inherit'],
  });

const servers = [
  run(['node_modules/expo/bin/cli', 'start', '--port', String(bundlerPort)], {
    BROWSER: 'none',
    EXPO_NO_TELEMETRY: '1',
    // Of code that came later no browser can tell where it failed.
    EXPO_NO_METRO_LAZY: '1',
    EXPO_OFFLINE: '1',
    EXPO_PACKAGER_PROXY_URL: `http://${phoneAddress}`,
    EXPO_PUBLIC_IS_LOCAL: 'true',
    // Without it a debugger of 115 MB is fetched at every start.
    EXPO_UNSTABLE_HEADLESS: '1',
  }),
  run(['--watch', 'sandbox/server.ts'], {
    PORT: String(port),
    SITE: `http://localhost:${bundlerPort}`,
  }),
];

process.on('exit', () => servers.forEach((server) => server.kill()));
process.on('SIGINT', () => process.exit());
process.on('SIGTERM', () => process.exit());

// Whoever ends npm by its process id leaves this one behind, which would keep the port.
const { ppid } = process;
setInterval(() => process.ppid === ppid || process.exit(), 1000);

for (const server of servers) {
  server.on('exit', () => process.exit(1));
  createInterface(server.stdout).on('line', (line) => {
    // The bundler's own address leads to an app without its data.
    if (!line.includes(`localhost:${bundlerPort}`)) console.log(line);
  });
}

/** The page is there once its code is, which takes a while the first time. */
async function isThere() {
  const page = await fetch(address);
  const script = /<script src="([^"]+)" defer>/.exec(await page.text())?.[1];
  if (!script) return false;
  await fetch(address + script);
  return true;
}
while (!(await isThere().catch(() => false))) await setTimeout(500);

const accounts: { email: string; password: string; shows: string }[] = await (
  await fetch(`${address}/sandbox/accounts`)
).json();
console.log(`
Kestrova is at ${address}
For phones and simulators it is at exp://${phoneAddress}
Mails, SMS and more are at ${address}/sandbox

${accounts.map(({ email, shows }) => email.padEnd(27) + shows).join('\n')}

The password is ${accounts[0]?.password}, codes are 123456.
`);
