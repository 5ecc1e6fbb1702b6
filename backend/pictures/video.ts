import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The shop's one film. Apple's players take only what they can fetch in parts. */
export function productVideo(range: string | undefined): Response {
  const film = readFileSync(join(__dirname, 'product.mp4'));
  const headers = { 'Content-Type': 'video/mp4', 'Accept-Ranges': 'bytes', 'Cache-Control': 'max-age=86400' };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
  const [first, last] = [Number(from), Math.min(Number(to || Number.POSITIVE_INFINITY), film.length - 1)];
  if (!(first <= last)) return new Response(film, { headers });
  return new Response(film.subarray(first, last + 1), {
    status: 206,
    headers: { ...headers, 'Content-Range': `bytes ${first}-${last}/${film.length}` },
  });
}
