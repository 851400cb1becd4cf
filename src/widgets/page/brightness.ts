import * as Brightness from 'expo-brightness';
import { Platform } from 'react-native';

/** What the user had before; Android keeps that by itself. */
let before: number | undefined;

/** Turns the screen up, for scanners to read a code on it, and back. It may fail unnoticed: the code shows anyway. */
export async function setFullBrightness(isFull: boolean) {
  try {
    if (isFull) {
      if (Platform.OS === 'ios') before ??= await Brightness.getBrightnessAsync();
      await Brightness.setBrightnessAsync(1);
    } else if (Platform.OS === 'android') {
      await Brightness.restoreSystemBrightnessAsync();
    } else if (before !== undefined) {
      await Brightness.setBrightnessAsync(before);
      before = undefined;
    }
  } catch {
    // See above.
  }
}
