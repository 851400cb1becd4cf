import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';
import { CAMERA } from './camera.ts';

export const PHONE = { viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true };

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function findChromium() {
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  const known = folders.flatMap((folder) => NAMES.map((name) => join(folder, name)));
  return process.env.CHROMIUM_PATH ?? known.find(existsSync);
}

const INSTALL = `command -v chromium || {
  apt-get update && DEBIAN_FRONTEND=noninteractive apt-get install -y chromium fonts-noto-cjk
}`;

/** Test files run side by side: the first one installs, and the others wait for it. */
function installChromium() {
  if (existsSync('/etc/debian_version') && process.getuid?.() === 0) {
    spawnSync('flock', ['/tmp/chromium-installation.lock', 'sh', '-c', INSTALL], {
      stdio: ['ignore', 'ignore', 'inherit'],
    });
  }
  const path = findChromium();
  if (!path) throw new Error('Install Chromium, or set CHROMIUM_PATH to where it is.');
  return path;
}

export const openBrowser = () =>
  chromium.launch({ executablePath: findChromium() ?? installChromium(), args: CAMERA });
