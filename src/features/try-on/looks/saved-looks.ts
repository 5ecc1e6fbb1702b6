import { KeyValue } from '@/platform/key-value';
import { TryOnMedia } from '@/platform/try-on/media';
import type { Look } from '@/platform/try-on/types';
import type { TryOnProduct } from '@/records/try-on';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { hairLook, type ModifaceEffectSlot, makeUpLook } from '../make-up/effects';

export const MAXIMUM_SAVED_LOOK = 20;
export const NO_HOT_LOOK = 9999;

export type MediaType = 'image' | 'video';

interface MakeUpWorn {
  selectedProducts: TryOnProduct[];
  /** As it was applied, with the slider's strength. */
  selectedEffect: ModifaceEffectSlot[];
  specialItemLowerEyeMode: boolean;
  hotLookPosition: number;
}

interface HairWorn {
  selectedProduct?: TryOnProduct;
  /** The blend; the engine has only one, 0. */
  specialItemPosition: number;
  effectLevel: number;
}

export type Worn = MakeUpWorn | HairWorn;
export type SavedLook = Worn & { mediaFilePath: string; mediaType: MediaType; updateTime: number };

export const isHairLook = (worn: Worn): worn is HairWorn => 'effectLevel' in worn;

export const lookOf = (worn: Worn): Look =>
  isHairLook(worn) ? hairLook(worn.selectedProduct, worn.effectLevel) : makeUpLook(worn.selectedEffect);

export const productsOf = (worn: Worn): TryOnProduct[] =>
  isHairLook(worn) ? [worn.selectedProduct ?? []].flat() : worn.selectedProducts;

const keysOf = (isHair: boolean) =>
  isHair
    ? { list: StorageKey.MODIFACE_HAIR_MY_LOOK, count: StorageKey.MODIFACE_HAIR_MY_LOOK_COUNT }
    : { list: StorageKey.MODIFACE_MY_LOOK, count: StorageKey.MODIFACE_MY_LOOK_COUNT };

/** Oldest first. Fails when the storage does, so that no write goes over a list that could not be read. */
export async function readLooks(isHair: boolean): Promise<SavedLook[]> {
  const text = await KeyValue.read(keysOf(isHair).list);
  try {
    return JSON.parse(text ?? '[]').filter((look?: SavedLook) => look?.mediaFilePath);
  } catch {
    return [];
  }
}

async function writeLooks(isHair: boolean, looks: SavedLook[]): Promise<void> {
  const { list, count } = keysOf(isHair);
  await KeyValue.write(list, JSON.stringify(looks));
  await LocalStorage.saveItem(count, looks.length);
}

const removeFile = (path: string) => TryOnMedia.remove(path).catch(() => undefined);

/**
 * Keeps what the engine has taken as the newest look, or in the place of the look at `index`. When that fails, the
 * list and its files stay as they were.
 */
export async function saveMyLook(worn: Worn, uri: string, mediaType: MediaType, index?: number): Promise<void> {
  const isHair = isHairLook(worn);
  const looks = await readLooks(isHair);
  const mediaFilePath = await TryOnMedia.keep(uri);
  const [replaced] = looks.splice(index ?? looks.length, 1, {
    ...worn,
    mediaFilePath,
    mediaType,
    updateTime: Date.now(),
  });
  try {
    await writeLooks(isHair, looks);
  } catch (error) {
    await removeFile(mediaFilePath);
    throw error;
  }
  if (replaced && replaced.mediaFilePath !== mediaFilePath) await removeFile(replaced.mediaFilePath);
}

/** Answers the looks that are left. */
export async function deleteLook(look: SavedLook): Promise<SavedLook[]> {
  const isHair = isHairLook(look);
  const left = (await readLooks(isHair)).filter(({ mediaFilePath }) => mediaFilePath !== look.mediaFilePath);
  await writeLooks(isHair, left);
  await removeFile(look.mediaFilePath);
  return left;
}
