import { CameraView, useCameraPermissions } from 'expo-camera';
import { Text } from 'kestrova-native-ui';
import { useRef } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import { useTranslate } from '../i18n';
import { closestRatio } from './cameraRatio';
import { prepareDecoder } from './decoder';

export type ScannedCode = { type: string; data: string };

prepareDecoder();

const ratio = closestRatio(Dimensions.get('window'));

/** The back camera, until it has read a QR code. */
export function CodeScanner({ onScan }: { onScan: (code: ScannedCode) => void }) {
  const t = useTranslate();
  const [permission] = useCameraPermissions({ request: true });
  const isDone = useRef(false);

  // The camera goes on reading until the screen has closed.
  function take({ type, data }: ScannedCode) {
    if (isDone.current) return;
    isDone.current = true;
    onScan({ type, data });
  }

  if (!permission?.granted) {
    return (
      <Text centred aria-live="polite" style={styles.notice}>
        {t(permission ? 'error:no_access_to_camera' : 'error:ask_camera_permission')}
      </Text>
    );
  }
  return (
    <CameraView
      ratio={ratio}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={take}
      style={styles.camera}
    />
  );
}

const styles = StyleSheet.create({
  notice: { padding: 32 },
  camera: { flex: 1, backgroundColor: 'black' },
});
