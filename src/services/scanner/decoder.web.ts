import { BarcodeDetector, prepareZXingModule } from 'barcode-detector';
// Comes with barcode-detector, whose version it has to fit.
import decoder from 'zxing-wasm/reader/zxing_reader.wasm';
import { captureError } from '../errorReports';
import type * as native from './decoder';

/**
 * Browsers that can't read codes get a decoder, while the camera is still starting: ours, and not from a stranger's
 * network as the library would. In the others the library's own detector isn't the one in place.
 */
export const prepareDecoder: typeof native.prepareDecoder = () => {
  if (globalThis.BarcodeDetector !== BarcodeDetector) return;
  const overrides = { locateFile: () => decoder };
  prepareZXingModule({ overrides, fireImmediately: true }).catch(captureError);
};
