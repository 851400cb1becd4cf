import { bytesToHex, randomBytes } from '@noble/hashes/utils.js';
import type * as native from './device';

export const userAgent: typeof native.userAgent = navigator.userAgent;

export const base64DeviceInfo: typeof native.base64DeviceInfo = btoa(
  JSON.stringify({ os: navigator.platform, language: navigator.language }),
);

const KEY = 'kestrova-installation';

/** A browser keeps no identifier for a page, so the page keeps one of its own. */
export const installationId: typeof native.installationId = async () => {
  const id = localStorage.getItem(KEY) ?? bytesToHex(randomBytes(16));
  localStorage.setItem(KEY, id);
  return id;
};
