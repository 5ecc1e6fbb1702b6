import { MarketHelper } from '@/config/market-helper';
import type { TabName } from '@/navigation/tabs';
import { TestIds } from '@/ui/test-ids';
import { type TabDrawing, tabDrawings } from './tab-drawings';

export const TabBarType = {
  Home: 'Home',
  Category: 'Category',
  Discover: 'Discover',
  Cart: 'Cart',
  Account: 'Account',
} as const satisfies { [Name in TabName]: Name };
export type TabBarType = TabName;

export interface MainTab {
  label: string;
  testId: string;
  source: TabDrawing;
  /** Left out of the Hong Kong express layout. */
  isStandardOnly?: boolean;
}

/** The tabs from left to right. */
export const mainTabs: Record<TabBarType, MainTab> = {
  Home: { label: 'home_button_bottom_home', testId: TestIds.viewMainTabHomeBtn, source: tabDrawings.home },
  Category: {
    label: 'home_button_bottom_category',
    testId: TestIds.viewMainTabCategoryBtn,
    source: tabDrawings.category,
    isStandardOnly: true,
  },
  Discover: {
    label: 'home_button_bottom_discover',
    testId: TestIds.viewMainTabDiscoverBtn,
    source: tabDrawings.discover,
    isStandardOnly: true,
  },
  Cart: { label: 'home_button_bottom_mybag', testId: TestIds.viewMainTabCartBtn, source: tabDrawings.bag },
  Account: { label: 'home_button_bottom_myaccount', testId: TestIds.viewMainTabMyAccBtn, source: tabDrawings.account },
};

/** The tabs that the present layout has. The others open as pages. */
export function shownTabs(): TabBarType[] {
  const isExpress = MarketHelper.isShowHKExpressLayout();
  return (Object.keys(mainTabs) as TabBarType[]).filter((name) => !(isExpress && mainTabs[name].isStandardOnly));
}
