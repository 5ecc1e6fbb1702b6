import { Digest } from '@/platform/crypto';
import { KeyValue } from '@/platform/key-value';
import { TryOnMedia } from '@/platform/try-on/media';
import type { Look } from '@/platform/try-on/types';
import type { userWsDTO } from '@/records/member';
import type { TryOnProduct } from '@/records/try-on';
import { MemberSession } from '@/session/member-session';
import { currentStore } from '@/store/current-store';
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
export type SavedLook = Worn & {
  mediaFilePath: string;
  mediaType: MediaType;
  updateTime: number;
  /** The ids of the member who took it; a guest's look has none. */
  owner?: string[];
};

export const isHairLook = (worn: Worn): worn is HairWorn => 'effectLevel' in worn;

export const lookOf = (worn: Worn): Look =>
  isHairLook(worn) ? hairLook(worn.selectedProduct, worn.effectLevel) : makeUpLook(worn.selectedEffect);

export const productsOf = (worn: Worn): TryOnProduct[] =>
  isHairLook(worn) ? [worn.selectedProduct ?? []].flat() : worn.selectedProducts;

const keysOf = (isHair: boolean) =>
  isHair
    ? { list: StorageKey.MODIFACE_HAIR_MY_LOOK, count: StorageKey.MODIFACE_HAIR_MY_LOOK_COUNT }
    : { list: StorageKey.MODIFACE_MY_LOOK, count: StorageKey.MODIFACE_MY_LOOK_COUNT };

/**
 * A new e-mail address may change the first, joining the programme adds the second. Neither is stored in plain text.
 */
const idsOf = (member: userWsDTO | null) =>
  [member?.uid, member?.loyaltyInformation?.memberNumber].flatMap((id) =>
    id ? Digest.sha256(`${currentStore.region()}/${id}`) : [],
  );

const isOf = (ids: string[]) => (look: SavedLook) => Boolean(look.owner?.some((id) => ids.includes(id)));

/** All members' looks. Rejects when the storage fails, so that a list that could not be read is never overwritten. */
async function readAll(isHair: boolean): Promise<SavedLook[]> {
  const text = await KeyValue.read(keysOf(isHair).list);
  try {
    return JSON.parse(text ?? '[]').filter((look?: SavedLook) => look?.mediaFilePath);
  } catch {
    return [];
  }
}

/**
 * Oldest first: the member's own looks and those of guests. Several members may share a phone, and a look shows a face,
 * so those of the others are hidden until their next sign-in.
 */
export async function readLooks(isHair: boolean): Promise<SavedLook[]> {
  const isOwn = isOf(idsOf(MemberSession.getUserProfile()));
  return (await readAll(isHair)).filter((look) => !look.owner?.length || isOwn(look));
}

async function writeLooks(isHair: boolean, looks: SavedLook[]): Promise<void> {
  const { list, count } = keysOf(isHair);
  await KeyValue.write(list, JSON.stringify(looks));
  await LocalStorage.saveItem(count, looks.length);
}

const removeFile = (path: string) => TryOnMedia.remove(path).catch(() => undefined);

/**
 * Saves the engine's photo or video as the newest look, or instead of the look whose file is `replacedPath`. When that
 * fails, the list and its files stay as they were.
 */
export async function saveMyLook(worn: Worn, uri: string, mediaType: MediaType, replacedPath?: string): Promise<void> {
  const isHair = isHairLook(worn);
  const looks = await readAll(isHair);
  const mediaFilePath = await TryOnMedia.keep(uri);
  const owner = idsOf(MemberSession.getUserProfile());
  const look = { ...worn, mediaFilePath, mediaType, updateTime: Date.now(), owner };
  const index = looks.findIndex((other) => other.mediaFilePath === replacedPath);
  const [replaced] = index < 0 ? [] : looks.splice(index, 1, look);
  if (!replaced) looks.push(look);
  try {
    await writeLooks(isHair, looks);
  } catch (error) {
    await removeFile(mediaFilePath);
    throw error;
  }
  if (replaced && replaced.mediaFilePath !== mediaFilePath) await removeFile(replaced.mediaFilePath);
}

async function removeLooks(isHair: boolean, isUnwanted: (look: SavedLook) => boolean): Promise<void> {
  const looks = await readAll(isHair);
  await writeLooks(
    isHair,
    looks.filter((look) => !isUnwanted(look)),
  );
  for (const { mediaFilePath } of looks.filter(isUnwanted)) await removeFile(mediaFilePath);
}

/** Returns the remaining looks. */
export async function deleteLook(look: SavedLook): Promise<SavedLook[]> {
  const isHair = isHairLook(look);
  await removeLooks(isHair, ({ mediaFilePath }) => mediaFilePath === look.mediaFilePath);
  return readLooks(isHair);
}

/** For a member whose account was deleted: nobody could see or delete their looks any more. */
export async function deleteLooksOf(member: userWsDTO | null): Promise<void> {
  const isTheirs = isOf(idsOf(member));
  for (const isHair of [false, true]) await removeLooks(isHair, isTheirs);
}
