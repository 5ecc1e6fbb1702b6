import { Rubik_300Light } from '@expo-google-fonts/rubik/300Light';
import { Rubik_400Regular } from '@expo-google-fonts/rubik/400Regular';
import { Rubik_500Medium } from '@expo-google-fonts/rubik/500Medium';
import { Rubik_700Bold } from '@expo-google-fonts/rubik/700Bold';
import { Asset } from 'expo-asset';

const fonts = {
  'Rubik-Light': Rubik_300Light,
  'Rubik-Regular': Rubik_400Regular,
  'Rubik-Medium': Rubik_500Medium,
  'Rubik-Bold': Rubik_700Bold,
};

/**
 * Names the app's fonts to the browser, which fetches each when a text needs it and shows another until then. Every
 * face stands for all weights: texts ask for bold as well, so that Chinese and Thai are bold in the system's font, and
 * the browser must not thicken our own bold face once more.
 */
export async function loadFonts(): Promise<void> {
  const style = document.createElement('style');
  style.textContent = Object.entries(fonts)
    .map(
      ([name, file]) =>
        `@font-face{font-family:"${name}";src:url("${Asset.fromModule(file).uri}");font-weight:1 1000;font-display:swap}`,
    )
    .join('');
  document.head.append(style);
}
