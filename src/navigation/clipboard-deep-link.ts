import { copiedText, copyText } from '@/platform/clipboard';
import { currentStore } from '@/store/current-store';
import { appScheme, prefixes } from './link-prefixes';

/** The clipboard: what shoppers copy in the app, and links of the app that they bring along. */
export const ClipboardDeepLink = {
  /** The empty text clears it. */
  setContent(text: string): void {
    copyText(text);
  },

  getContent: copiedText,

  checkClipboardTextIsDeeplink: (text: string | null | undefined): boolean =>
    prefixes.some((prefix) => text?.startsWith(prefix)),

  /** The same link as one of the current market. */
  convertDeeplinkFormat(text: string): string {
    const market = `${currentStore.region()}/`;
    const path = [...prefixes, market].reduce((rest, start) => rest.replace(start, ''), text);
    return `${appScheme}${market}${path}`;
  },
};
