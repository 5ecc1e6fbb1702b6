import { DateUtils } from '@/basics/date-utils';
import { I18n } from '@/config/language/i18n';
import type { LanguageMap, LayoutTarget } from '@/records/home-layout';
import { CmsLangHelper } from '@/rules/content/cms-lang-helper';

export interface BannerTarget extends LayoutTarget {
  /** The banner's code and name in reports. */
  rowId?: number;
  name?: string;
}

export interface BannerItem {
  uri?: LanguageMap;
  /** What it offers, for screen readers. */
  text?: LanguageMap;
  targetConfig?: BannerTarget;
  /** When it is shown, in ISO 8601. */
  startDate?: string;
  endDate?: string;
  /** Shows the remaining time of the offer. */
  showCountdown?: boolean;
  /** The list of promotions that contains the banner, in reports. */
  item_list_id?: string;
  item_list_name?: string;
}

export interface BannerSettings {
  itemList: BannerItem[];
  /** Design height of the module. */
  height: number;
  /** Members see the banners of the commerce backend first. */
  enableTMP: boolean;
}

/** The name of a banner for screen readers: what it offers, else its position. */
export const bannerLabel = ({ text }: BannerItem, index: number, count: number, lang?: string): string =>
  CmsLangHelper.getStringBylang(text, lang) || I18n.translate('home_banner_label_banner', { R1: index + 1, R2: count });

/** The home's own set of slide banners: only the current ones. */
export const SLIDE_BANNER_SET = 'homepageSlideBannerSetModule';

/** Whether a large banner is to be shown at that time. One without an end stays. */
export const isOpen = ({ startDate, endDate }: BannerItem, now: number): boolean =>
  (!startDate || DateUtils.convertISO8601ToTimestamp(startDate) <= now) &&
  (!endDate || DateUtils.convertISO8601ToTimestamp(endDate) >= now);
