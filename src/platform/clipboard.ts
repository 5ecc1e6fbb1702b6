import * as Clipboard from 'expo-clipboard';
import { Platform } from 'react-native';

export const copyText = (text: string): Promise<boolean> => Clipboard.setStringAsync(text).catch(() => false);

/**
 * The text on the clipboard, which may be a link. The empty text when there is none, or when the app may not read it.
 * An iPhone asks its owner before it hands over the text, but tells without asking whether it is a link.
 */
export async function copiedText(): Promise<string> {
  try {
    if (Platform.OS === 'ios' && !(await Clipboard.hasUrlAsync())) return '';
    return await Clipboard.getStringAsync();
  } catch {
    return '';
  }
}
