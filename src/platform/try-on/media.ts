import { File, Paths } from 'expo-file-system';
import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import { shareAsync } from 'expo-sharing';

/** iOS moves the app's folder with every update, so only the name of a stored path counts. */
const fileOf = (path: string) => new File(Paths.document, path.slice(path.lastIndexOf('/') + 1));

/** The photos and films of saved looks: files on phones, IndexedDB in browsers. */
export const TryOnMedia = {
  /** Moves what the engine has taken to where it outlives the app, and answers its path. */
  async keep(uri: string): Promise<string> {
    const taken = new File(uri.startsWith('/') ? `file://${uri}` : uri);
    const kept = fileOf(`look-${Date.now()}${taken.extension}`);
    await taken.move(kept);
    return kept.uri.replace('file://', '');
  },

  /** An address to show it from; nothing when it is gone. */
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

  /** True when it was saved instead, for want of a share sheet. */
  async share(path: string): Promise<boolean> {
    await shareAsync(fileOf(path).uri);
    return false;
  },
};
