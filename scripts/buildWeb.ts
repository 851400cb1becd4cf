// Exports the web build into the folder WEB_BUILD, without what no page uses. With `--plain` that stays in, which
// takes seconds in place of a minute and is enough for journeys; with `--maps` it tells where its code comes from.
import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { globSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import './publicFiles.ts';
import { BOT_CHECK, WEB_HEADERS } from './webHeaders.ts';

const { plain, maps } = parseArgs({
  options: { plain: { type: 'boolean' }, maps: { type: 'boolean' } },
}).values;
const { WEB_BUILD = 'dist/web', EXPO_PUBLIC_STREAM } = process.env;

const args = ['export', '-p', 'web', '--output-dir', WEB_BUILD, ...(maps ? ['--source-maps'] : [])];
console.log(`Building ${WEB_BUILD}`);
execFileSync('expo', args, {
  // It would list every file. What goes wrong comes by the other stream.
  stdio: ['ignore', 'ignore', 'inherit'],
  env: {
    ...process.env,
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    ...(!plain && {
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
      EXPO_UNSTABLE_TREE_SHAKING: '1',
    }),
  },
});

// The first load names every chunk. Their long names are most of what a browser can't unpack from next to nothing.
// Browsers keep a name's content for a year, and that is also made here: whenever this file changes, so do the names.
// Worth 30 ms of the 3.3 s until a slow phone network has brought the first price. It may go, after the halves below.
const scripts = join(WEB_BUILD, '_expo/static/js/web');
const own = readFileSync(import.meta.filename);
const shorten = (text: string) =>
  text.replace(/[\w-]+-([0-9a-f]{32})(?=\.js)/g, (_, hash: string) =>
    createHash('sha256').update(own).update(hash).digest('hex').slice(0, 12),
  );
for (const name of readdirSync(scripts)) {
  const path = join(scripts, name);
  writeFileSync(path, shorten(readFileSync(path, 'utf8')));
  renameSync(path, join(scripts, shorten(name)));
}

/** Cuts the first load's large script between two of its modules. */
function halve(code: string) {
  const middle = code.indexOf('\n__d(', code.length * 0.4) + 1;
  return middle ? [code.slice(0, middle), code.slice(middle)] : [code];
}

// Browsers read each script on a thread of its own, and Chromium reads it as a whole when told so: the page's thread
// has less to wait for, and less to do. Worth 60 ms of those 3.3 s; it may go.
const page = join(WEB_BUILD, 'index.html');
const html = shorten(readFileSync(page, 'utf8'));
const inHalves = html.replace(/<script src="([^"]+)\.js" defer>/g, (_, name: string) => {
  const halves = halve(readFileSync(join(WEB_BUILD, `${name}.js`), 'utf8'));
  const addresses = halves.map((half, index) => {
    const address = `${name}${index ? 'b' : ''}.js`;
    writeFileSync(join(WEB_BUILD, address), `//# allFunctionsCalledOnLoad\n${half}`);
    return address;
  });
  return addresses.map((address) => `<script src="${address}" defer>`).join('</script>');
});

// The start waits for the fonts, which the code would ask for last. With the usual priority they'd keep it waiting.
const fonts = globSync('assets/**/*.ttf', { cwd: WEB_BUILD }).map(
  (font) => `<link rel="preload" href="/${font}" as="font" crossorigin fetchpriority="low" />`,
);
const withFonts = inHalves.replace('</head>', `${fonts.join('')}</head>`);
const stream = EXPO_PUBLIC_STREAM ? ` data-address="${EXPO_PUBLIC_STREAM}"` : '';
writeFileSync(page, withFonts.replace(' src="/stream.js"', `$&${stream}`));

writeFileSync(join(WEB_BUILD, 'headers.json'), JSON.stringify(WEB_HEADERS, null, 2));

if (BOT_CHECK) {
  const { key, hosts } = BOT_CHECK;
  const tags = `<meta property="recaptcha-site-key" content="${key}" />
    <script src="${hosts[0]}api.js?render=${key}" async></script>`;
  writeFileSync(page, readFileSync(page, 'utf8').replace('</head>', `${tags}</head>`));
}
