import {
  BinaryBitmap,
  Code128Reader,
  GlobalHistogramBinarizer,
  RGBLuminanceSource,
  type Reader,
} from '@zxing/library';
import type { Locator } from 'playwright-core';

/** Reads a code off the screen: a barcode, as a scanner at a till does, unless the reader is one for others. */
export async function scan(element: Locator, reader: Reader = new Code128Reader()) {
  const picture = (await element.screenshot()).toString('base64');
  const { grey, width, height } = await element.page().evaluate(async (data) => {
    const file = await fetch(`data:image/png;base64,${data}`);
    const image = await createImageBitmap(await file.blob());
    const canvas = document.createElement('canvas');
    Object.assign(canvas, { width: image.width, height: image.height });
    const context = canvas.getContext('2d')!;
    context.drawImage(image, 0, 0);
    const pixels = context.getImageData(0, 0, image.width, image.height).data;
    // Bars are black on white: one of the four values tells everything.
    const grey = Array.from(pixels).filter((_, index) => index % 4 === 0);
    return { grey, width: image.width, height: image.height };
  }, picture);
  const source = new RGBLuminanceSource(Uint8ClampedArray.from(grey), width, height);
  const bitmap = new BinaryBitmap(new GlobalHistogramBinarizer(source));
  return reader.decode(bitmap).getText();
}
