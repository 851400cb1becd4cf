import { StyleSheet, View } from 'react-native';
import { onDemand, useSource } from '../icons/onDemand';
import { Modules } from './Modules';

const qrCodes = onDemand(async () => (await import('./qrCode')).qrCode);
const barcodes = onDemand(async () => (await import('./barcodes')).barcodes);

const styles = StyleSheet.create({
  code: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
});

/** Draws nothing for a value that no QR code can hold. */
export function QRCode({ value, size = 128 }: { value: string; size?: number }) {
  const encode = useSource(qrCodes);
  const rows = encode?.(value);
  if (rows?.length === 0) return null;
  return (
    <View style={[styles.code, { width: size, height: size }]}>
      {rows && <Modules rows={rows} side={size / rows.length} />}
    </View>
  );
}

type BarCodeProps = {
  value: string;
  format?: 'CODE39' | 'CODE128';
  /** Of one module. */
  width?: number;
  height?: number;
};

/** Draws nothing for a value that the format can't hold. */
export function BarCode({ value, format = 'CODE128', width = 2, height = 100 }: BarCodeProps) {
  const formats = useSource(barcodes);
  const bars = formats?.[format](value);
  if (formats && !bars) return null;
  return (
    <View style={[styles.code, { height }]}>
      {bars && <Modules rows={[bars]} side={width} rowHeight={height} />}
    </View>
  );
}
