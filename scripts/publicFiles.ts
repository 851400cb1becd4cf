// Files of libraries that pages of the web build load by address, put beside our own in `public`.
import { copyFileSync } from 'node:fs';
import { join } from 'node:path';

const ROOT = join(import.meta.dirname, '..');

const FILES = {
  'model_viewer.js': '@google/model-viewer/dist/model-viewer-umd.min.js',
  // Comes with barcode-detector, whose version it has to fit.
  'zxing_reader.wasm': 'zxing-wasm/dist/reader/zxing_reader.wasm',
};

for (const [name, file] of Object.entries(FILES)) {
  copyFileSync(join(ROOT, 'node_modules', file), join(ROOT, 'public', name));
}
