import { BarcodeFormat, QRCodeWriter } from '@zxing/library';
import { rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const FILM = join(tmpdir(), `kestrova-camera-${process.pid}.y4m`);

/** Give a browser a camera, and everybody's leave to use it. */
export const CAMERA = [
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
  `--use-file-for-fake-video-capture=${FILM}`,
];

const [WIDTH, HEIGHT, SIDE] = [640, 480, 400];
const [BLACK, WHITE, COLOURLESS] = [16, 235, 128];

/** Holds a QR code in front of the camera, until the test file has ended. */
export function showToCamera(text: string) {
  const code = new QRCodeWriter().encode(text, BarcodeFormat.QR_CODE, SIDE, SIDE, new Map());
  const picture = Buffer.alloc(WIDTH * HEIGHT, WHITE);
  for (let y = 0; y < SIDE; y += 1) {
    for (let x = 0; x < SIDE; x += 1) {
      if (code.get(x, y)) picture[(y + 40) * WIDTH + x + 120] = BLACK;
    }
  }
  const head = `YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\nFRAME\n`;
  const colours = Buffer.alloc((WIDTH * HEIGHT) / 2, COLOURLESS);
  writeFileSync(FILM, Buffer.concat([Buffer.from(head), picture, colours]));
  process.once('exit', () => rmSync(FILM, { force: true }));
}
