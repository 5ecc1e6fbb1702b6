import { type ReactElement, useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { AppEvents } from '@/alerts/app-events';
import { ProductList } from '@/features/product-lists';
import type { LanguageMap } from '@/records/home-layout';
import { CmsLangHelper } from '@/rules/content/cms-lang-helper';
import { dispatch, storeState } from '@/store/current-store';
import { HomeActions } from '@/store/home/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { Colors, Theme } from '@/ui/tokens/design-tokens';
import type { HomeSettings } from '../layout/module-props';
import { HOME_SCROLLS } from '../modules/floating/home-scrolls';
import { FloatingAdvertisement, type ScrollFollower } from './FloatingAdvertisement';
import { GoToTopButton } from './GoToTopButton';
import { useTabRowHiding } from './use-tab-row-hiding';

export interface SectionSettings {
  itemList?: { title?: LanguageMap; queryString?: string }[];
}

interface Props {
  config: SectionSettings & HomeSettings;
  /** The layout ends with products; without them the section only scrolls the modules. */
  isHaveProductlist: boolean;
  /** The modules, stacked. */
  customHeader: ReactElement;
  onScrollOffset: (offset: number) => void;
  onRefresh: () => void;
  isTabExpress: boolean;
  isFromHomePage: boolean;
}

const shorten = (title: string) => (title.length > 35 ? `${title.slice(0, 32)}...` : title);

/** Scrolls a tab of the home: its modules, and below them an endless list of products. */
export function SectionModule(props: Props) {
  const { config, isHaveProductlist, customHeader, onScrollOffset, isTabExpress } = props;
  const isInFront = useIsInFront();
  const isAskedToTop = useAppSelector((state) => state.home.homeScrollToTopFromDoublePressTab) && isInFront;
  const [index, setIndex] = useState(0);
  const list = useRef<{ scrollToTop(): void }>(null);
  const advertisement = useRef<ScrollFollower>(null);
  const modulesHeight = useRef(0);
  const hideTabRow = useTabRowHiding();

  const toTop = () => list.current?.scrollToTop();
  useEffect(() => {
    if (!isAskedToTop) return;
    list.current?.scrollToTop();
    dispatch(HomeActions.updateReduxData({ homeScrollToTopFromDoublePressTab: false }));
  }, [isAskedToTop]);

  // Each home has a list that reloads for another express store. The hidden one must not take the shown one along.
  const refresh = () => {
    if (storeState().cart.isExpressMode === isTabExpress) props.onRefresh();
  };
  const onScroll = (offset: number) => {
    AppEvents.emit(HOME_SCROLLS);
    advertisement.current?.onScroll(offset);
    // The page's tab row hides among the products, and returns above them.
    hideTabRow(isHaveProductlist && offset > modulesHeight.current);
    onScrollOffset(offset);
  };

  const { itemList = [], lang } = config;
  const titles = itemList.map(({ title }) => CmsLangHelper.getStringBylang(title, lang) ?? '');
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    // A browser reports no size for a covered page.
    if (nativeEvent.layout.width > 0) modulesHeight.current = nativeEvent.layout.height;
  };
  return (
    <View style={styles.section}>
      <ProductList
        onRef={(handle) => {
          list.current = handle;
        }}
        shouldHideScrollBar
        isEnableLoading={false}
        listTitle={titles[index] ?? ''}
        isDisableCallAPI={!isHaveProductlist}
        fullQuery={itemList[index]?.queryString ?? ''}
        customHeader={<View onLayout={measure}>{customHeader}</View>}
        customFirstView={
          isHaveProductlist &&
          titles.length > 0 && (
            <TabsStrip titles={titles.map(shorten)} selected={index} onSelect={setIndex} color={Colors.secondary_100} />
          )
        }
        bottomPadding={BOTTOM_PADDING}
        onRefresh={refresh}
        onScrollOffset={onScroll}
        isFromHomePage={props.isFromHomePage}
      />
      <FloatingAdvertisement ref={advertisement} />
      <GoToTopButton onPress={toTop} />
    </View>
  );
}

/** The last products can be scrolled clear of the floating buttons. */
const BOTTOM_PADDING = Theme.zeplinSize(60);

const styles = StyleSheet.create({ section: { flex: 1 } });
