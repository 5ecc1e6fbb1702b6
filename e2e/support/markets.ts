import { allLanguages, defaultLanguage, type Language } from '@/config/language/languages';
import { type MarketCode, markets } from '@/config/markets';

export const marketCodes = Object.keys(markets) as MarketCode[];

/** The market's own language, or English where it is asked for. Some markets have only one of them. */
export const languageIn = (market: MarketCode, isEnglish = false): Language =>
  allLanguages.find((one) => one.market === market && (one.plain === 'en') === isEnglish) ?? defaultLanguage(market);
