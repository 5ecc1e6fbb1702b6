import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** That of the product pages, and that of the streams: a host who shows four products in turn. */
export const films = ['product.mp4', 'stream.mp4'] as const;

/** Apple's players require support for range requests. */
export function sendFilm(name: (typeof films)[number], range: string | undefined): Response {
  const film = readFileSync(join(__dirname, name));
  const headers = { 'Content-Type': 'video/mp4', 'Accept-Ranges': 'bytes', 'Cache-Control': 'max-age=86400' };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
  const [first, last] = [Number(from), Math.min(Number(to || Number.POSITIVE_INFINITY), film.length - 1)];
  if (!(first <= last)) return new Response(film, { headers });
  return new Response(film.subarray(first, last + 1), {
    status: 206,
    headers: { ...headers, 'Content-Range': `bytes ${first}-${last}/${film.length}` },
  });
}
