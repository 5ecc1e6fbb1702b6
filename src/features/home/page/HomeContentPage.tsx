import { type ReactNode, useEffect, useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ScreenNavigation } from '@/navigation/routes';
import type { AppDecorateTab } from '@/records/home-layout';
import { clipped } from '@/ui/tokens/clipped';
import { Colors } from '@/ui/tokens/design-tokens';
import { Header } from '../header/Header';
import { HomeModel } from '../layout/home-model';
import { Tab } from '../layout/Tab';
import { GrayViewFilter } from './GrayViewFilter';
import { headerActions } from './header-actions';
import { SwitchedPage } from './SwitchedPage';
import { TAB_ROW_HEIGHT, TabRow } from './TabRow';
import { useSlidingTabRow } from './use-sliding-tab-row';

export interface HomeContentPageProps {
  /** The layout; undefined while it loads, or when it could not be loaded. */
  data?: AppDecorateTab[];
  /** Changes with the layout: the tabs then begin again, under a header that stays and loses no press. */
  version: number;
  navigation: ScreenNavigation;
  isExpress: boolean;
  /** The market has express delivery. */
  isEnableEpxressMode: boolean;
  onHomePageModeChange: () => void;
  onRefresh: () => void;
  /** The middleware's code of the shown language. */
  lang: string;
  currentTabIndex: number;
  onSelectTab: (index: number) => void;
  /** Shown instead of the tabs while there is no layout. */
  children?: ReactNode;
}

/** Slides up by the height of the tab row while that is hidden. */
function SlidingTabs({ hasRow, tab, children }: { hasRow: boolean; tab: number; children: ReactNode }) {
  const modalY = useSlidingTabRow(hasRow ? TAB_ROW_HEIGHT : 0, tab);
  return (
    <Animated.View style={[styles.tabs, hasRow && styles.withRow, { transform: [{ translateY: modalY }] }]}>
      {children}
    </Animated.View>
  );
}

/** One of the two homes, standard or express: its header, and the tabs of its layout. */
export function HomeContentPage(props: HomeContentPageProps) {
  const { data, version, isExpress, isEnableEpxressMode, onHomePageModeChange } = props;
  const model = useMemo(() => new HomeModel(data), [data]);
  const routes = useMemo(() => model.getTabInfoArr(), [model]);
  const index = Math.max(0, Math.min(props.currentTabIndex, routes.length - 1));
  const isExpressLayout = isExpress && BuConfigFlags.isEnableHKExpressLayout();
  const [bgColor, tabTextColor] = [model._getDefaultTabBg(), model._getDefaultTabTextColor()];
  const fallback = { bgColor, tabBgColor: '', tabTextColor, selectedTabTextColor: '' };
  const colours = routes[index] ?? fallback;

  useEffect(() => {
    for (const tab of data ?? []) if (!tab.configJson) FaEventLog.sendInvaildConfigJsonEventLog();
  }, [data]);

  const select = (next: number) => {
    const title = routes[next]?.title ?? '';
    FaEventLog.sendHomePageCategoryTagList(title);
    InsiderTracker.sendEvent(InsiderStringKey.homePageTopBar, { tab_name: title });
    props.onSelectTab(next);
  };

  return (
    <GrayViewFilter>
      <View style={styles.page}>
        <View style={styles.header}>
          <Header
            bgColor={colours.bgColor}
            textColor={colours.tabTextColor}
            isExpress={isExpress}
            isEnableEpxressMode={isEnableEpxressMode}
            onHomePageModeChange={onHomePageModeChange}
            onSearchTextPress={headerActions.openSearch}
            onFocus={headerActions.openSearchOnce}
            onCameraBtnClick={headerActions.searchByCamera}
            onScanAndGoBtnClick={headerActions.scanAndGo}
            onCardIconPress={headerActions.openMemberCard}
            onDeliveryChange={headerActions.changeDelivery}
            onUnsupportDeliveryChange={headerActions.changeDelivery}
          />
        </View>
        {routes.length > 0 ? (
          <SlidingTabs key={version} hasRow={!isExpressLayout} tab={index}>
            {!isExpressLayout && <TabRow routes={routes} index={index} colours={colours} onSelect={select} />}
            <View style={styles.tabs}>
              {routes.map((route, tab) => (
                <SwitchedPage key={route.key} isShown={tab === index}>
                  <Tab
                    configJson={route.configJson}
                    navigation={props.navigation}
                    onRefresh={props.onRefresh}
                    headerBg={route.bgColor}
                    lang={props.lang}
                    isExpress={isExpress}
                    isFromHomePage
                    onHomePageModeChange={onHomePageModeChange}
                  />
                </SwitchedPage>
              ))}
            </View>
          </SlidingTabs>
        ) : (
          <View style={styles.tabs}>{!data && props.children}</View>
        )}
      </View>
    </GrayViewFilter>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    ...clipped,
    backgroundColor: Colors.background.white,
  },
  // The tab row slides under it, and starts a point higher so that no seam is visible.
  header: { zIndex: 1, marginBottom: -1 },
  tabs: { flex: 1 },
  // Extends below the screen by the distance that it moves up when its row hides.
  withRow: { marginBottom: -TAB_ROW_HEIGHT },
});
