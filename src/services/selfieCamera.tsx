import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import {
  Camera,
  useCameraDevice,
  usePhotoOutput,
  type CameraRef,
} from 'react-native-vision-camera';
import { captureError } from './errorReports';

export { useCameraPermission } from 'react-native-vision-camera';

export type CameraSide = 'front' | 'back';

/** A camera that can focus at a point. Its photos are as others see them: what is written in them can be read. */
export function useSelfieCamera(side: CameraSide) {
  const camera = useRef<CameraRef>(null);
  const device = useCameraDevice(side);
  const photo = usePhotoOutput({ containerFormat: 'jpeg', qualityPrioritization: 'quality' });
  return {
    /** Missing while the phone has no camera on that side. */
    view: device && (
      <Camera
        ref={camera}
        isActive
        device={device}
        outputs={[photo]}
        mirrorMode="off"
        enableNativeZoomGesture
        onError={(error) => captureError(error, 'Camera mount error')}
        style={styles.camera}
      />
    ),
    focusTo: (x: number, y: number) => camera.current?.focusTo({ x, y }).catch(() => {}),
    /** Gives the address of the photo's file. */
    takePhoto: async () => `file://${(await photo.capturePhotoToFile({}, {})).filePath}`,
  };
}

const styles = StyleSheet.create({ camera: { flex: 1 } });
