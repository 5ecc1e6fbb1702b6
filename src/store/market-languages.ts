import type { BuConfigList, LanguageRecord } from '@/records/app-config';

/** The languages that a market's configuration switches on, in its order. */
export function marketLanguages(buConfigList: BuConfigList | undefined, market: string | undefined): LanguageRecord[] {
  const languages = (market && buConfigList?.[market]?.lang) || {};
  return Object.entries<{ isEnable?: boolean; name?: string } | null>(languages)
    .filter(([, language]) => language?.isEnable)
    .map(([isocode, language]) => ({ isocode, name: language?.name }));
}
