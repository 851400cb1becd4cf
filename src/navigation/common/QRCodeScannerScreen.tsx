import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { CodeScanner, type ScannedCode } from '@/services/scanner/CodeScanner';
import { Screen } from '@/widgets/page/Screen';

/** Reads one QR code for the screen that opened this one. What it means is that screen's business. */
export function QRCodeScannerScreen({ route }: ScreenProps<'QRCodeScannerModal'>) {
  const t = useTranslate();
  const { title = t('scan_qr_code'), handleBarCodeScanned } = route.params;

  function handOver(code: ScannedCode) {
    // What the caller opens for the code must not be closed in the scanner's place.
    NavigationService.back();
    handleBarCodeScanned(code);
  }
  return (
    <Screen kind="list" header={{ title }}>
      <CodeScanner onScan={handOver} />
    </Screen>
  );
}
