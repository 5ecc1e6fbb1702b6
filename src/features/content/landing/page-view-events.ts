import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import type { LandingPageType } from '@/rules/content/landing-page-type';

/** The brand of a page: its code, or what follows the last "b" in a path such as "/all-brands/b/B01/Sunbeam". */
export function brandIdOf(code: string): string | undefined {
  const isPath = code.includes('/all-brands/b') || (code.includes('/b/') && !code.includes('/b/brandList'));
  if (!isPath) return code;
  const parts = code.split('/');
  return parts[parts.lastIndexOf('b') + 1];
}

const screenNames: Partial<Record<LandingPageType, string>> = {
  StoreServices: 'Store Services Landing Page',
  Supplier: 'Supplier Landing Page',
  MakeupBrand: 'Makeup Brand Landing Page',
};

/** Tells the trackers that the page was opened. */
export function reportPageView(type: LandingPageType | undefined, code = ''): void {
  const { promoLandingPageView, brandPageView } = InsiderStringKey;
  if (type === 'Promotion' && code.includes('promo-')) {
    InsiderTracker.sendEvent(promoLandingPageView, { promotion_id: code.replace('promo-', '') });
  }
  if (type === 'Brand' && code) InsiderTracker.sendEvent(brandPageView, { brand_id: brandIdOf(code) });
  const page = type && screenNames[type];
  if (page) FaEventLog.sendFAEventLog(FaEventName.SCREEN_VIEW, { page });
}
