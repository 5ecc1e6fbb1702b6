import { del, get, set } from 'idb-keyval';
import { browserDatabase } from '../browser-database.web';
import type { TryOnMedia as OnPhones } from './media';

const addresses = new Map<string, string>();

async function fileOf(path: string): Promise<File> {
  const content = await get<Blob>(path, browserDatabase);
  if (!content) throw new Error('The look has lost its picture');
  return new File([content], path, { type: content.type });
}

async function download(path: string): Promise<true> {
  const href = await TryOnMedia.open(path);
  if (!href) throw new Error('The look has lost its picture');
  Object.assign(document.createElement('a'), { href, download: path }).click();
  return true;
}

export const TryOnMedia: typeof OnPhones = {
  async keep(uri) {
    const content = await (await fetch(uri)).blob();
    const ending = content.type.startsWith('image') ? 'jpg' : content.type.includes('mp4') ? 'mp4' : 'webm';
    const path = `look-${Date.now()}.${ending}`;
    await set(path, content, browserDatabase);
    URL.revokeObjectURL(uri);
    return path;
  },
  async open(path) {
    const content = addresses.has(path) ? undefined : await get<Blob>(path, browserDatabase);
    if (content) addresses.set(path, URL.createObjectURL(content));
    return addresses.get(path);
  },
  async remove(path) {
    await del(path, browserDatabase);
    URL.revokeObjectURL(addresses.get(path) ?? '');
    addresses.delete(path);
  },
  saveToAlbum: download,
  async share(path) {
    const files = [await fileOf(path)];
    if (!navigator.canShare?.({ files })) return download(path);
    await navigator.share({ files }).catch(() => undefined);
    return false;
  },
};
