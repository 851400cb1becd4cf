// The library that the page of 3D models loads by address, put beside it in `public`.
import { copyFileSync } from 'node:fs';
import { join } from 'node:path';

const ROOT = join(import.meta.dirname, '..');

copyFileSync(
  join(ROOT, 'node_modules/@google/model-viewer/dist/model-viewer-umd.min.js'),
  join(ROOT, 'public/model_viewer.js'),
);
