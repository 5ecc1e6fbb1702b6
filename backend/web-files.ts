import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Handler } from 'hono';

const fileTypes: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.mp4': 'video/mp4',
  '.webmanifest': 'application/manifest+json',
};

/** The names of built scripts contain a hash of their content: once compressed, they never become outdated. */
const packedScripts = new Map<string, Buffer>();

/**
 * Links of the app contain any text, even "SEARCH/1.5ml"; only the export's folders and its top level contain files.
 */
const isFile = (path: string) => /^\/(_expo\/|assets\/|[^/]+\.\w+$)/.test(path);

function decoded(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}

/** Serves the exported browser app, also for every address without a file. */
export const webFiles =
  (folder: string, isCompressed = false): Handler =>
  async (c) => {
    const path = normalize(decoded(c.req.path));
    const file = isFile(path) ? path : 'index.html';
    const body = await readFile(join(folder, file)).catch(() => undefined);
    if (!body) return c.notFound();
    const isScript = file.startsWith('/_expo/static/');
    c.header('Content-Type', fileTypes[extname(file)] ?? 'application/octet-stream');
    c.header('Cache-Control', isScript ? 'max-age=31536000, immutable' : 'no-cache');
    const isPacked = isCompressed && isScript && c.req.header('Accept-Encoding')?.includes('gzip');
    if (!isPacked) return c.body(new Uint8Array(body));
    const packed = packedScripts.get(file) ?? gzipSync(body);
    packedScripts.set(file, packed);
    return c.body(new Uint8Array(packed), 200, { 'Content-Encoding': 'gzip', Vary: 'Accept-Encoding' });
  };
