export { ContentLoader } from './ContentLoader';
export { MComboRow } from './MComboRow';
export { MFooterAnimation } from './MFooterAnimation';
export {
  LoadingBarcode,
  LoadingCard,
  LoadingDesktopListItem,
  LoadingLine,
  LoadingList,
  LoadingListItem,
  LoadingListWithCountdown,
} from './placeholders';
export { QoxList, type QoxListSection } from './QoxList';
export { QoxListItem } from './QoxListItem';
