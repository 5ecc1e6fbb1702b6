// The phone may wake the app only for this, before the store is restored: everything needed here is in the key/value
// storage.
import { I18n } from '@/config/language/i18n';
import { NotificationService } from '@/platform/notifications';
import { currentStore } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import type { Area } from './areas';

export interface Programme {
  areas: Area[];
  /** The page that a notification opens. */
  landingUrl?: string;
  /** For how long no further greeting follows in the same area. */
  quietHours: number;
  language: string;
}

const HOUR = 3_600_000;

async function read<Value>(key: string): Promise<Value | undefined> {
  try {
    return JSON.parse((await LocalStorage.getItem(key)) ?? '') ?? undefined;
  } catch {
    return undefined;
  }
}

export const storeProgramme = (programme: Programme): Promise<void> =>
  LocalStorage.saveItem(StorageKey.TESSAPASS_PROGRAMME, JSON.stringify(programme));

async function greet(id: string): Promise<void> {
  const programme = await read<Programme>(StorageKey.TESSAPASS_PROGRAMME);
  const area = programme?.areas?.find((one) => String(one.id) === id);
  if (!programme || !area) return;
  const greeted = (await read<Record<string, number>>(StorageKey.TESSAPASS_GREETED)) ?? {};
  if (Date.now() - (greeted[id] ?? 0) < programme.quietHours * HOUR) return;

  const language = currentStore.state()?.store.language ? await I18n.getCurrentLangCode() : programme.language;
  const { title = '', message } = area.messages?.[language] ?? area.messages?.en ?? {};
  if (!message) return;
  await LocalStorage.saveItem(StorageKey.TESSAPASS_GREETED, JSON.stringify({ ...greeted, [id]: Date.now() }));
  const link = { actionType: 'TESSACARDLANDING', action: programme.landingUrl };
  await NotificationService.SendLocalNotification({ title, message, data: link, userInfo: link });
}

let queue = Promise.resolve();

/** Greets the shopper who has entered the area `id`. Calls are queued: phone and app may both report the same entry. */
export function enterRegion(data: unknown): Promise<void> {
  const id = String((data as { id?: unknown } | null)?.id);
  queue = queue.then(() => greet(id)).catch(() => undefined);
  return queue;
}
