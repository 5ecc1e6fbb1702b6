import { currentStore } from '@/config/current-store';
import { findLanguage } from '@/config/languages';

/** The language as the CRM service names it, with its country: "th_TH". */
export function getInsiderSmartRecommendationLanguage(): string {
  const language = findLanguage(currentStore.state()?.store?.language ?? '');
  if (!language) return 'en_US';
  return language.plain.includes('_') ? language.plain : `${language.plain}_${language.market.toUpperCase()}`;
}
