import { deviceLanguages } from '@/platform/device-languages';
import { currentStore } from '@/store/current-store';
import { currentMarket } from '../market-facts';
import { defaultLanguage, findLanguage, type Language, matchLanguage } from './languages';

/** The app's current language, also before the shopper has chosen one. */
export function shownLanguage(): Language | undefined {
  const stored = findLanguage(currentStore.state()?.store?.language ?? '');
  const market = currentMarket();
  return stored ?? matchLanguage(deviceLanguages(), market) ?? (market && defaultLanguage(market));
}

/** Chinese shops format some things differently, discounts and dates among them. */
export const speaksChinese = (): boolean => Boolean(shownLanguage()?.plain.startsWith('zh'));
