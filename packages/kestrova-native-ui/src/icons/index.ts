export type { Artwork, Outline } from './artwork';
export { BadgedImage } from './BadgedImage';
export { COIN_CODES, CryptoIcon } from './CryptoIcon';
export {
  GroupHq,
  GroupKestrova,
  GroupQox,
  GroupTolven,
  IconCalendar,
  IconCollectPayment,
  IconZuvioScan,
  Kestrova,
  KestrovaQox,
  StatusFailure,
  StatusNoRecords,
  StatusPending,
  StatusSuccess,
  SvgMaintenance,
  WelcomeIllustration,
} from './figures';
export { ProtocolIcon } from './ProtocolIcon';
export { ICON_NAMES, type IconName } from './registry';
export { SvgIcon } from './SvgIcon';
export { Drawing } from './Drawing';
