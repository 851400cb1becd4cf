import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** Whether the clipboard has taken the text: browsers may refuse it. */
export async function copyText(text: string) {
  try {
    return await setStringAsync(text);
  } catch {
    return false;
  }
}

/** The clipboard's text; none when it holds something else or the browser keeps it to itself. */
export const readClipboard = () => getStringAsync().catch(() => '');
