export type { Artwork, Outline } from './artwork';
export { BadgedImage } from './BadgedImage';
export { CryptoIcon } from './CryptoIcon';
export * from './figures';
export { ProtocolIcon } from './ProtocolIcon';
export { SvgIcon } from './SvgIcon';
export { Drawing } from './Drawing';
