import type { LanguageMap } from '@/records/home-layout';
import type { ProductWsDTO } from '@/records/product';
import { CmsLangHelper } from '@/rules/content/cms-lang-helper';

/** A tab of the strip, as layouts send it. */
interface TabSettings {
  title?: LanguageMap;
  queryString?: string;
  sorting?: string;
  showCrown?: number | string;
  isExclusiveForYou?: boolean;
}

/** Details from the page that shows the strip. */
export interface StripConfig {
  /** The language of the tabs' titles, by the middleware's code. */
  lang?: string;
  /** Contains "InsiderProductModule" when the CRM service recommends the products. */
  tvyComponentId?: string;
  /** The id of the recommendation. */
  insiderKeyType?: string;
  insiderTitle?: string;
  /** The product or category of the recommendation. */
  isWithProduct?: boolean;
  isFromCategory?: boolean;
  category?: { name?: string; code?: string };
  productDetail?: ProductWsDTO | null;
  /** There are no more pages. */
  isInsider?: boolean;
  /** In design points. */
  marginLeftRight?: number;
  marginUpDown?: number;
  isHiddenSeparator?: boolean;
  itemList?: TabSettings[];
}

export interface StripTab {
  title: string;
  queryString?: string;
  sorting?: string;
  showCrown: boolean;
  isExclusiveForYou: boolean;
}

/** The strip's tabs. A strip without a list has one, which the CRM service fills. */
export const tabsOf = ({ itemList, lang }: StripConfig): StripTab[] =>
  (itemList?.length ? itemList : [{}]).map(({ title, queryString, sorting, showCrown, isExclusiveForYou }) => ({
    title: CmsLangHelper.getStringBylang(title, lang) ?? '',
    queryString,
    sorting,
    showCrown: Number(showCrown) === 1,
    isExclusiveForYou: Boolean(isExclusiveForYou),
  }));

export const isRecommended = ({ tvyComponentId }: StripConfig): boolean =>
  Boolean(tvyComponentId?.includes('InsiderProductModule'));
