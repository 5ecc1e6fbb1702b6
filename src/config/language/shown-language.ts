import { deviceLanguages } from '@/platform/device-languages';
import { currentStore } from '@/store/current-store';
import { APP_ENVIRONMENT } from '../build/build-config';
import { marketOf } from '../markets';
import { defaultLanguage, findLanguage, type Language, matchLanguage } from './languages';

/** The app's current language, also before the shopper has chosen one. */
export function shownLanguage(): Language | undefined {
  const stored = findLanguage(currentStore.state()?.store?.language ?? '');
  const market = marketOf(currentStore.region()) ?? marketOf(APP_ENVIRONMENT);
  return stored ?? matchLanguage(deviceLanguages(), market) ?? (market && defaultLanguage(market));
}

/** Chinese shops format some things differently, discounts and dates among them. */
export const speaksChinese = (): boolean => Boolean(shownLanguage()?.plain.startsWith('zh'));
