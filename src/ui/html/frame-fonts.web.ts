import regular from '@fontsource/rubik/files/rubik-latin-400-normal.woff2';
import bold from '@fontsource/rubik/files/rubik-latin-700-normal.woff2';
import { useEffect, useState } from 'react';

const asData = async (address: string): Promise<string> => {
  // The app itself has loaded these files, so they are there at once. Pages must not wait for a lost connection.
  const signal = AbortSignal.timeout(2000);
  const bytes = new Uint8Array(await (await fetch(address, { signal })).arrayBuffer());
  return `data:font/woff2;base64,${btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))}`;
};

const face = async (address: string, weight: number) =>
  `@font-face{font-family:Rubik;font-weight:${weight};src:url(${await asData(address)})}`;

let faces: string | undefined;

/** The frames are sandboxed and cannot load the app's files. Undefined until the fonts are read. */
export function useFrameFonts(): string | undefined {
  const [fonts, setFonts] = useState(faces);
  useEffect(() => {
    if (fonts !== undefined) return;
    Promise.all([face(regular, 400), face(bold, 700)])
      .then((all) => {
        faces = all.join('');
        setFonts(faces);
      })
      // The next page tries again.
      .catch(() => setFonts(''));
  }, [fonts]);
  return fonts;
}
