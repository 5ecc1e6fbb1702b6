import { AppConfigHelper } from '@/config/app-config-helper';
import { initialDynamicLink } from '@/platform/dynamic-link';
import { AppLinks } from './app-links';

/** A web link to somewhere else, left on the clipboard, must not be taken for the one that opened the app. */
async function clearForeignLink(): Promise<void> {
  const text = await AppLinks.get()?.readClipboard();
  if (!AppConfigHelper.isAvailableDomain(text)) AppLinks.get()?.clearClipboard();
}

/** Follows the link through which the app was installed or opened, when the analytics service knows one. */
export async function followInitialLink(): Promise<void> {
  const url = (await initialDynamicLink().catch(() => null))?.url;
  const links = AppLinks.get();
  if (!url || !links) return;
  clearForeignLink().catch(() => undefined);
  if (links.isAppLink(url)) links.open(url);
}
