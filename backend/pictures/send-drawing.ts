import type { Context } from 'hono';

const font = (name: string) => require.resolve(`@expo-google-fonts/rubik/${name}.ttf`);

/** Loading the system's fonts takes a second, so only texts that the app's own font lacks wait for them. */
const fontsFor = (svg: string) => ({
  fontFiles: [font('400Regular/Rubik_400Regular'), font('700Bold/Rubik_700Bold')],
  sansSerifFamily: 'Rubik',
  monospaceFamily: 'Rubik',
  loadSystemFonts: /[\u0250-\u200f\u203b-\uffff]/.test(svg),
});

const kept = new Map<string, Promise<Uint8Array<ArrayBuffer>>>();
const mostKept = 1000;

/** Sharp on a phone's screen, and no larger. */
const scaleOf = (svg: string) => Math.max(1, Math.min(3, 900 / Number(/ width="(\d+)"/.exec(svg)?.[1] ?? 300)));

async function draw(svg: string): Promise<Uint8Array<ArrayBuffer>> {
  const { renderAsync } = await import('@resvg/resvg-js');
  const picture = await renderAsync(svg, { fitTo: { mode: 'zoom', value: scaleOf(svg) }, font: fontsFor(svg) });
  return new Uint8Array(picture.asPng());
}

function drawBitmap(svg: string): Promise<Uint8Array<ArrayBuffer>> {
  const known = kept.get(svg);
  if (known) return known;
  const bitmap = draw(svg);
  kept.set(svg, bitmap);
  bitmap.catch(() => kept.delete(svg));
  const [oldest = ''] = kept.keys();
  if (kept.size > mostKept) kept.delete(oldest);
  return bitmap;
}

/** The phone apps ask the image servers for a format; their few other requests come from no browser either. */
const isPhoneApp = (c: Context) =>
  c.req.header('X-IM-Format') !== undefined || !c.req.header('User-Agent')?.startsWith('Mozilla/');

/** Phones get a bitmap: iPhones leave out an SVG's texts, and `opacity` in one has ended apps on iOS 16 and 17. */
export async function sendDrawing(c: Context, svg: string): Promise<Response> {
  const headers = { 'Cache-Control': 'max-age=86400', Vary: 'User-Agent, X-IM-Format' };
  if (isPhoneApp(c)) return c.body(await drawBitmap(svg), 200, { ...headers, 'Content-Type': 'image/png' });
  return c.body(svg, 200, {
    ...headers,
    'Content-Type': 'image/svg+xml',
    // Opened directly, an SVG is a document on the app's origin.
    'Content-Security-Policy': "script-src 'none'",
  });
}
