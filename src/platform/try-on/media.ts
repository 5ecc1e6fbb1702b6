import { File, Paths } from 'expo-file-system';
import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import { shareAsync } from 'expo-sharing';

/** iOS moves the app's folder with every update, so only the file name of a stored path is used. */
const fileOf = (path: string) => new File(Paths.document, path.slice(path.lastIndexOf('/') + 1));

/** The photos and videos of saved looks: files on phones, IndexedDB in browsers. */
export const TryOnMedia = {
  /** Moves a photo or video of the engine to permanent storage, and returns its path. */
  async keep(uri: string): Promise<string> {
    const taken = new File(uri.startsWith('/') ? `file://${uri}` : uri);
    const kept = fileOf(`look-${Date.now()}${taken.extension}`);
    await taken.move(kept);
    return kept.uri.replace('file://', '');
  },

  /** An address to show it from; undefined when it no longer exists. */
  async open(path: string): Promise<string | undefined> {
    const file = fileOf(path);
    return file.exists ? file.uri : undefined;
  },

  async remove(path: string): Promise<void> {
    const file = fileOf(path);
    if (file.exists) file.delete();
  },

  /** False when the shopper does not allow it. */
  async saveToAlbum(path: string): Promise<boolean> {
    if (!(await requestPermissionsAsync(true)).granted) return false;
    await saveToLibraryAsync(fileOf(path).uri);
    return true;
  },

  /** True when it was saved instead, because there is no share sheet. */
  async share(path: string): Promise<boolean> {
    await shareAsync(fileOf(path).uri);
    return false;
  },
};
