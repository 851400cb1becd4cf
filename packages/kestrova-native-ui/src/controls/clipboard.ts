import { setStringAsync } from 'expo-clipboard';

/** Whether the clipboard has taken the text: browsers may refuse it. */
export async function copyText(text: string) {
  try {
    return await setStringAsync(text);
  } catch {
    return false;
  }
}
