import type { Call } from '../brokerage.ts';
import { drawPixels } from './pixels.ts';

/** What an NFT or a collection looks like: a still picture and, for some, a file of another kind. */
export interface Media {
  imgUrl?: string;
  imgMimeType?: string;
  fileUrl?: string;
  mimeType?: string;
}

const ETHEREUM = 'ethmainnet';
const POLYGON = 'polygonmainnet';

export interface Collection extends Media {
  id: string;
  name: string;
  description: string;
  network: string;
  token: string;
}

const png = (imgUrl: string): Media => ({ imgUrl, imgMimeType: 'image/png' });
const svg = (imgUrl: string): Media => ({ imgUrl, imgMimeType: 'image/svg+xml' });

export const heron = (number: number) => png(drawPixels('heron', number));
export const lantern = (number: number) => png(drawPixels('lantern', number));

export const COLLECTIONS = {
  herons: {
    id: 'night-heron',
    name: 'Night Heron',
    description:
      'Ten thousand herons that fish by moonlight.\\nEach one was drawn by hand, square by square.',
    network: ETHEREUM,
    token: '0x71C7656EC7ab88b098defB751B7401B5f6d8976F',
    ...heron(0),
  },
  lanterns: {
    id: 'pingxi-lanterns',
    name: '平溪天燈 Pingxi Lanterns',
    description: '每一盞天燈都載著一個願望。\\nEvery lantern carries a wish.',
    network: POLYGON,
    token: '0x4bBeEB066eD09B7AEd07bF39EEe0460DFa261520',
    ...lantern(1),
  },
  oddities: {
    id: 'cabinet-of-oddities',
    name: 'Cabinet of Oddities',
    description: 'One of every kind.',
    network: POLYGON,
    token: '0xC02aaA39b223FE8D0A0e5C4F27eAD9083C756Cc2',
    ...svg('hills.svg'),
  },
  /** Nobody asked for it, and nobody drew a picture for it. */
  prizes: {
    id: 'claim-your-prize',
    name: 'CLAIM-YOUR-PRIZE.example',
    description: '',
    network: ETHEREUM,
    token: '0x000000000000000000000000000000000000dEaD',
  },
} satisfies Record<string, Collection>;

/** What the files of this area's folder are; everything else is an address already. */
export const ODDITIES: Record<string, Media & { name: string }> = {
  moving: { name: 'Evening Walk', imgUrl: 'walk.gif', imgMimeType: 'image/gif' },
  drawing: { name: 'Hills without a Size', ...svg('hills.svg') },
  chinese: { name: '夜鷺歸巢', ...svg('verse.svg') },
  trap: { name: 'Drawing with a Script', ...svg('trap.svg') },
  video: {
    name: 'Lanterns Rising',
    ...lantern(0),
    fileUrl: 'lanterns.webm',
    mimeType: 'video/webm',
  },
  sound: { name: 'A Tune at Dusk', ...heron(1), fileUrl: 'tune.wav', mimeType: 'audio/wav' },
  model: { name: 'Cut Gem', ...lantern(4), fileUrl: 'gem.glb', mimeType: 'model/gltf-binary' },
  unknown: { name: 'Certificate', fileUrl: 'certificate.pdf', mimeType: 'application/pdf' },
  broken: { name: 'Lost Picture', ...png('lost.png') },
  brokenVideo: {
    name: 'Lost Film',
    ...lantern(3),
    fileUrl: 'lost.webm',
    mimeType: 'video/webm',
  },
};

/** Keeps whoever draws it busy for good: nobody owns it from the start. */
export const ENDLESS = { name: 'Drawing without an End', ...svg('endless.svg') };

const addressOf = ({ origin }: Call, file = '') =>
  file.includes(':') ? file : file && `${origin}/sandbox/nft/${file}`;

/** The same with addresses at which its files are to be had. */
export const withAddresses = <Shown extends Media>(shown: Shown, call: Call) => ({
  ...shown,
  imgUrl: addressOf(call, shown.imgUrl) || null,
  imgMimeType: shown.imgMimeType ?? null,
  fileUrl: addressOf(call, shown.fileUrl) || null,
  mimeType: shown.mimeType ?? null,
});
