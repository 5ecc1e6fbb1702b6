import { AppConfigHelper } from '@/config/app-config-helper';
import { ClipboardDeepLink } from '@/navigation/clipboard-deep-link';
import { DeepLink } from '@/navigation/deep-link';
import { initialDynamicLink } from '@/platform/dynamic-link';

/** An unrelated web link on the clipboard must not be mistaken for the one that opened the app. */
async function clearForeignLink(): Promise<void> {
  const text = await ClipboardDeepLink.getContent();
  if (text && !AppConfigHelper.isAvailableDomain(text)) ClipboardDeepLink.setContent('');
}

/** Follows the link through which the app was installed or opened, when the analytics service knows one. */
export async function followInitialLink(): Promise<void> {
  const url = (await initialDynamicLink().catch(() => null))?.url;
  if (!url) return;
  clearForeignLink();
  if (ClipboardDeepLink.checkClipboardTextIsDeeplink(url)) DeepLink.receive(url);
}
