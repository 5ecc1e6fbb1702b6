import { shareAsync } from 'expo-sharing';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Takes a screenshot of a view and offers to save or send it. False when that failed. */
export async function savePictureOf(view: RefObject<View | null>, name: string): Promise<boolean> {
  try {
    const file = await captureRef(view, { format: 'png', fileName: name });
    await shareAsync(file.startsWith('/') ? `file://${file}` : file, { mimeType: 'image/png' });
    return true;
  } catch {
    return false;
  }
}
