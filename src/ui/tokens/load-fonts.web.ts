import light from '@fontsource/rubik/files/rubik-latin-300-normal.woff2';
import regular from '@fontsource/rubik/files/rubik-latin-400-normal.woff2';
import medium from '@fontsource/rubik/files/rubik-latin-500-normal.woff2';
import bold from '@fontsource/rubik/files/rubik-latin-700-normal.woff2';
import lightExtended from '@fontsource/rubik/files/rubik-latin-ext-300-normal.woff2';
import regularExtended from '@fontsource/rubik/files/rubik-latin-ext-400-normal.woff2';
import mediumExtended from '@fontsource/rubik/files/rubik-latin-ext-500-normal.woff2';
import boldExtended from '@fontsource/rubik/files/rubik-latin-ext-700-normal.woff2';

const fonts = {
  'Rubik-Light': [light, lightExtended],
  'Rubik-Regular': [regular, regularExtended],
  'Rubik-Medium': [medium, mediumExtended],
  'Rubik-Bold': [bold, boldExtended],
};

/** The characters in a font's first file and in its second, which few texts need. */
const ranges = [
  'U+0-FF,U+131,U+152-153,U+2BB-2BC,U+2C6,U+2DA,U+2DC,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215',
  'U+100-130,U+132-151,U+154-2BA,U+1E00-1E9F,U+1EF2-1EFF,U+20A0-20AB,U+20AD-20C0',
];

const fontFace = (name: string, address: string, range?: string) =>
  `@font-face{font-family:"${name}";src:url("${address}");unicode-range:${range};font-weight:1 1000;font-display:swap}`;

/**
 * Registers the app's fonts in the browser, which loads each when a text needs it and shows another until then. Every
 * font is registered for all weights: texts ask for bold as well, so that Chinese and Thai are bold in the system's
 * font, and the browser must not thicken our own bold font once more.
 */
export async function loadFonts(): Promise<void> {
  const style = document.createElement('style');
  style.textContent = Object.entries(fonts)
    .flatMap(([name, files]) => files.map((file, index) => fontFace(name, file, ranges[index])))
    .join('');
  document.head.append(style);
}
