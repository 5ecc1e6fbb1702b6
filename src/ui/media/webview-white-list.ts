import { NullCheck } from '@/basics/null-check';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';

function originOf(url: string): string | undefined {
  try {
    return new URL(url).origin.toLowerCase();
  } catch {
    return undefined;
  }
}

/** The web pages that the app may show, according to the market's configuration. */
export const WebviewWhiteList = {
  /** Whether a page may be opened. Undefined for an invalid address: then nothing is shown. */
  checkIsIncludeWhiteList(url: string, onBlocked?: (url: string) => void): boolean | undefined {
    const origin = originOf(url);
    if (!origin) return undefined;
    if (!BuConfigFlags.isEnableWebviewWhitelist()) return true;
    const allowed = (BuConfigFlags.webviewWhiteListDomain() ?? []).map((entry) => entry.toLowerCase());
    if (allowed.some((entry) => entry === origin || entry.startsWith(`${origin}/`))) return true;
    onBlocked?.(url);
    return false;
  },

  /** Whether a page must NOT go to an address. iPhones also ask before they show a page's HTML: it has none. */
  checkIsIncludeSchemaWhiteList(url: string): boolean {
    if (!BuConfigFlags.isEnableWebviewSchemaWhitelist() || NullCheck.isNullString(url)) return false;
    if (url === 'about:blank') return false;
    const address = url.toUpperCase();
    // Every address begins with an empty string, which a surplus comma leaves behind.
    const allowed = (BuConfigFlags.webviewSchemaWhitelist() ?? []).filter(Boolean);
    return !allowed.some((entry) => address.startsWith(entry.toUpperCase()));
  },

  /** The style sheet of the texts that the product page shows as web pages. */
  getCustomStyle(
    lineClamp?: number,
    maxHeight?: number | string,
    noVerticalMargins?: boolean,
    fontSizePt = 12,
  ): string {
    const all = [
      "font-family: 'Rubik', sans-serif;",
      'max-width: 100%;',
      maxHeight !== undefined && maxHeight !== null && `max-height: ${maxHeight};`,
      noVerticalMargins && 'margin-top: 0; margin-bottom: 0;',
    ];
    return `
      * { ${all.filter(Boolean).join(' ')} }
      p { font-size: ${fontSizePt}pt; overflow: hidden; text-overflow: ellipsis; display: -webkit-box; -webkit-line-clamp: ${lineClamp}; -webkit-box-orient: vertical; }
      img { width: 100% !important; height: auto !important; }
      iframe { width: auto !important; height: auto !important; display: block; margin: auto; }
    `;
  },
};
