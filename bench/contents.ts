import { existsSync, readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** Every so many letters of the code it is asked where they come from. */
const STEP = 24;

const LARGEST = 25;

/** A library by its name, our own code by its room. */
function placeOf(source = '') {
  const [, library] = /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(source) ?? [];
  const [, kit, room] = /(packages\/[^/]+)|(src\/(?:screens\/)?[^/]+)/.exec(source) ?? [];
  return library ?? kit ?? room ?? 'the bundler';
}

/** What the first load of a web build is made of, in kilobytes as they travel, the largest first. */
export function contentsOf(site: string) {
  const page = readFileSync(join(site, 'index.html'), 'utf8');
  const sizes: Record<string, number> = {};
  let map: SourceMap | undefined;
  let before = 0;
  for (const [, script = ''] of page.matchAll(/<script src="([^"]+)"/g)) {
    const code = readFileSync(join(site, script), 'utf8');
    // A script's second half goes on in the map of the first.
    const ownMap = join(site, `${script}.map`);
    if (existsSync(ownMap)) {
      map = new SourceMap(JSON.parse(readFileSync(ownMap, 'utf8')));
      before = 0;
    }
    const share = (gzipSync(code).length / code.length) * STEP;
    // The first line is a word to the browser, which the map doesn't know.
    const lines = code.trimEnd().split('\n').slice(1);
    for (const [line, text] of lines.entries()) {
      for (let column = 0; column < text.length; column += STEP) {
        const entry = map?.findEntry(before + line, column);
        const place = placeOf(entry && 'originalSource' in entry ? entry.originalSource : '');
        sizes[place] = (sizes[place] ?? 0) + share;
      }
    }
    before += lines.length;
  }
  const rows = Object.entries(sizes).toSorted(([, one], [, other]) => other - one);
  return Object.fromEntries(
    rows
      .slice(0, LARGEST)
      .map(([place, size]) => [place, { KB: Number((size / 1000).toFixed(1)) }]),
  );
}
