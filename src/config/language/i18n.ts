import { crashService } from '@/platform/crash-service';
import { deviceLanguages } from '@/platform/device-languages';
import { setPageLanguage } from '@/platform/page-language';
import { type AppStore, currentStore, dispatch } from '@/store/current-store';
import { StoreActions } from '@/store/store/actions';
import { currentMarket } from '../market-facts';
import {
  defaultLanguage,
  findLanguage,
  type Language,
  languages,
  matchLanguage,
  type Texts,
  translationFiles,
} from './languages';

const storedCode = (): string => currentStore.state()?.store?.language ?? '';

type Values = Record<string, string | number>;

const PLACEHOLDER = /\{(\w+)(?::([^|}]*)\|([^}]*))?\}/g;

/** Replaces the placeholders of the given values; the others are left for the caller. */
function fill(text: string, values: Values): string {
  return text.replace(PLACEHOLDER, (placeholder, name, one?: string, several?: string) => {
    if (!(name in values)) return placeholder;
    const value = String(values[name]);
    if (one === undefined || several === undefined) return value;
    return value === '1' ? one : several;
  });
}

let texts: Texts = {};
let lastLoad = 0;
const followers = new Set<() => void>();

async function read(language: Language): Promise<Texts> {
  const file = await translationFiles[language.file]?.();
  if (!file) throw new Error(`No texts for ${language.file}`);
  return file.default;
}

export const I18n = {
  /** For each market and system, that system's code of a language by its code in the store. */
  languages,

  /** Needed before the first texts are loaded: the store remembers the shopper's language. */
  initStore(store: AppStore): void {
    currentStore.keep(store);
  },

  /**
   * The text of a key in the current language. Texts from the backend take precedence over those of the app. Named
   * values fill their placeholders: `{num}` is the value, and `{num:day|days}` the word that goes with it.
   */
  translate: (key: string, values?: Values): string => I18n.find(key, values) ?? `[missing "${key}" translation]`,

  /** The same for a key that ends in a code from the backend. Undefined for a code that the app does not know. */
  find(key: string, values: Values = {}): string | undefined {
    const sent = currentStore.state()?.app?.translations?.[key];
    const text = (typeof sent === 'string' && sent) || texts[key];
    return text && fill(text, values);
  },

  /**
   * Loads the texts of a language; without a code, those of the stored or else the device's language. A code that the
   * market does not have gives the market's default, which is then stored.
   */
  async setI18nConfig(code?: string): Promise<void> {
    lastLoad += 1;
    const load = lastLoad;
    crashService.setContext('UTF-8', { page: 'I18n', function: 'setI18nConfig()' });
    // A change of market sets the language just before the market.
    const switched = code && !findLanguage(code, currentMarket()) ? findLanguage(code) : undefined;
    const wanted = await I18n.getDeviceLangOrCachedLang(code, !switched);
    const language = switched ?? findLanguage(wanted, currentMarket());
    let shown = language;
    let loaded: Texts;
    try {
      if (!language) throw new Error('The market has no such language');
      loaded = await read(language);
    } catch (error) {
      const fallback = I18n.getDefaultLangCodeByRegion(currentStore.region());
      crashService.setContext('translations', { requested: code, resolved: wanted });
      crashService.captureException(error);
      shown = findLanguage(fallback) as Language;
      loaded = await read(shown);
      // A known language whose file failed to load stays the shopper's choice.
      if (!language && load === lastLoad) dispatch(StoreActions.setLanguage(fallback));
    }
    // Of two concurrent loads the last requested one counts, whichever ends first.
    if (load !== lastLoad) return;
    texts = loaded;
    setPageLanguage(shown?.plain.replace('_', '-') ?? 'en');
    for (const follow of followers) follow();
  },

  /** The texts of the app itself, and when others take their place: for `useShopChanges`. */
  currentTexts: (): Texts => texts,
  followTexts(follow: () => void): () => void {
    followers.add(follow);
    return () => void followers.delete(follow);
  },

  /** The stored language, else the requested one, else the device's; optionally with the market's code at its end. */
  async getDeviceLangOrCachedLang(requestedCode?: string, withCountry = false): Promise<string> {
    const market = currentMarket();
    const matched = matchLanguage(deviceLanguages(), market)?.codes[0];
    const code = storedCode() || requestedCode || matched || I18n.getDefaultLangCodeByRegion(currentStore.region());
    const country = market?.toUpperCase();
    return withCountry && country && !code.includes(country) ? `${code}-${country}` : code;
  },

  /** The language of localised messages: "zh_TW", "th", "id", "vn", and "en" for all others. */
  async getCurrentLangCode(): Promise<string> {
    const language = findLanguage(await I18n.getDeviceLangOrCachedLang());
    const codes: Partial<Record<string, string>> = { zh_TW: 'zh_TW', th: 'th', id: 'id', vi: 'vn' };
    return codes[language?.plain ?? ''] ?? 'en';
  },

  /** The stored language in its canonical form. */
  getStoreISOLang(): string {
    const code = storedCode();
    return findLanguage(code)?.codes[0] ?? code.replace('_', '-');
  },

  /** The default language of a market; without one, of the build's. */
  getDefaultLangCodeByRegion: (marketId: string): string => defaultLanguage(currentMarket(marketId) ?? 'my').file,
};
