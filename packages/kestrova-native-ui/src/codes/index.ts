export { BarCode, QRCode } from './codes';
export { DashedLine } from './DashedLine';
