import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { FaEventLog } from '@/analytics/fa-event-log';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { MarketHelper } from '@/config/market-helper';
import type { ScreenNavigation } from '@/navigation/routes';
import type { AppDecorateTab } from '@/records/home-layout';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { useAppSelector } from '@/store/use-app-selector';
import { clipped } from '@/ui/tokens/clipped';
import { Colors } from '@/ui/tokens/design-tokens';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';
import { Header } from '../header/Header';
import { HomeModel, type HomeTabInfo } from '../layout/home-model';
import { Tab } from '../layout/Tab';
import { GrayViewFilter } from './GrayViewFilter';
import { headerActions } from './header-actions';
import { TAB_ROW_HEIGHT, TabRow } from './TabRow';
import { useSlidingTabRow } from './use-sliding-tab-row';

export interface HomeContentPageProps {
  /** The layout; none while it loads, or when it could not be loaded. */
  data?: AppDecorateTab[];
  region: string;
  navigation: ScreenNavigation;
  isExpress: boolean;
  /** The market has express delivery. */
  isEnableEpxressMode: boolean;
  onHomePageModeChange: () => void;
  onRefresh: () => void;
  /** The middleware's code of the shown language. */
  lang: string;
  /** The tab to open on. */
  currentTabIndex: number;
  /** Stands in the place of the tabs while there is no layout. */
  children?: ReactNode;
}

/** One of the two homes, standard or express: its header, and the tabs of its layout. */
export function HomeContentPage(props: HomeContentPageProps) {
  const { data, isExpress, region, isEnableEpxressMode, onHomePageModeChange } = props;
  const model = useMemo(() => new HomeModel(data), [data]);
  const routes = useMemo(() => model.getTabInfoArr(), [model]);
  const [chosen, setChosen] = useState<number>();
  const index = Math.max(0, Math.min(chosen ?? props.currentTabIndex, routes.length - 1));
  const isExpressMode = useAppSelector((state) => state.cart.isExpressMode);
  const isExpressLayout = isExpressMode && MarketHelper.isShowHKExpressLayout();
  const modalY = useSlidingTabRow();
  const fallback = { bgColor: model._getDefaultTabBg(), tabBgColor: '', tabTextColor: '', selectedTabTextColor: '' };
  const colours = routes[index] ?? fallback;

  useEffect(() => {
    for (const tab of data ?? []) if (!tab.configJson) FaEventLog.sendInvaildConfigJsonEventLog();
  }, [data]);

  const select = (next: number) => {
    const title = routes[next]?.title ?? '';
    FaEventLog.sendHomePageCategoryTagList(title);
    InsiderTracker.sendEvent(InsiderStringKey.homePageTopBar, { tab_name: title });
    setChosen(next);
    LocalStorage.saveItem(isExpress ? StorageKey.HOME_EXPESS_CURRENT_TAB : StorageKey.HOME_STANDARD_CURRENT_TAB, next);
  };
  const renderScene = ({ route }: { route: HomeTabInfo }) => (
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
  );

  return (
    <GrayViewFilter>
      <View style={styles.page}>
        <View style={styles.header}>
          <Header
            region={region}
            bgColor={colours.bgColor}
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
          <Animated.View
            style={[styles.tabs, !isExpressLayout && styles.withRow, { transform: [{ translateY: modalY }] }]}
          >
            <TabView
              lazy
              style={clipped}
              swipeEnabled={false}
              navigationState={{ index, routes }}
              initialLayout={{ width: ScreenDimensions.screenWidth }}
              onIndexChange={select}
              renderTabBar={() =>
                !isExpressLayout && <TabRow routes={routes} index={index} colours={colours} onSelect={select} />
              }
              renderScene={renderScene}
            />
          </Animated.View>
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
  // The tab row slides away under it, and begins a point higher so that no seam shows.
  header: { zIndex: 1, marginBottom: -1 },
  tabs: { flex: 1 },
  // Reaches below the screen by as much as it moves up when its row hides.
  withRow: { marginBottom: -TAB_ROW_HEIGHT },
});
