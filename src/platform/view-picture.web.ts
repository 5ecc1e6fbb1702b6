import type { savePictureOf as onPhones } from './view-picture';

/** The image is saved with the browser's downloads. */
export const savePictureOf: typeof onPhones = async (view, name) => {
  try {
    // Heavy, so it is loaded at the first press.
    const { captureRef } = await import('react-native-view-shot');
    const link = document.createElement('a');
    link.href = await captureRef(view, { format: 'png', result: 'data-uri' });
    link.download = `${name}.png`;
    link.click();
    return true;
  } catch {
    return false;
  }
};
