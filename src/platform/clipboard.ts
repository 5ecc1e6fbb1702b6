import * as Clipboard from 'expo-clipboard';

export const copyText = (text: string): Promise<boolean> => Clipboard.setStringAsync(text).catch(() => false);

/** The empty text when there is none, or when the phone's owner does not let the app read it. */
export const copiedText = (): Promise<string> => Clipboard.getStringAsync().catch(() => '');
