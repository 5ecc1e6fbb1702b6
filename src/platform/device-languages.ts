import { getLocales } from 'expo-localization';

/** The languages that the device's owner prefers, best first, as tags such as "zh-Hant-HK". */
export function deviceLanguages(): string[] {
  return getLocales().map((locale) => locale.languageTag);
}

/** The region that the device is set to, such as "HK"; the empty text when there is none. */
export const deviceCountry = (): string => getLocales()[0]?.regionCode ?? '';
