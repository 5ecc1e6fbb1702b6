import * as Clipboard from 'expo-clipboard';

export const copyText = (text: string): Promise<boolean> => Clipboard.setStringAsync(text).catch(() => false);

/** The empty text when there is none, or when the app may not read it. */
export const copiedText = (): Promise<string> => Clipboard.getStringAsync().catch(() => '');
