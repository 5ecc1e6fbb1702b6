import { Image } from 'expo-image';

/** Forgets the pictures that were loaded from servers. */
export async function clearImageCache(): Promise<void> {
  await Image.clearMemoryCache().catch(() => false);
  await Image.clearDiskCache().catch(() => false);
}
