export type { Artwork, Outline } from './artwork';
export { BadgedImage } from './BadgedImage';
export { COIN_CODES, CryptoIcon } from './CryptoIcon';
export * from './figures';
export { ProtocolIcon } from './ProtocolIcon';
export { ICON_NAMES } from './registry';
export { SvgIcon } from './SvgIcon';
export { Drawing } from './Drawing';
