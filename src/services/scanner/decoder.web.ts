import { prepareZXingModule } from 'barcode-detector';
import type * as native from './decoder';

/** Browsers that can't read codes get a decoder: ours, and not from a stranger's network as the library would. */
export const prepareDecoder: typeof native.prepareDecoder = () =>
  prepareZXingModule({ overrides: { locateFile: () => '/zxing_reader.wasm' } });
