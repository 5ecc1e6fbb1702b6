import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { MarketHelper } from '@/config/market-helper';
import { CartTabPosition } from '@/navigation/cart-tab-position';
import { CartSelectors } from '@/store/cart-selectors';
import { dispatch, storeState } from '@/store/current-store';
import { HomeActions } from '@/store/home/actions';
import { MyAccountActions } from '@/store/my-account/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { useOnChange } from '@/ui/layout/use-on-change';
import { useOnForeground } from '@/ui/layout/use-on-foreground';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, TextStyles, Theme, Typography } from '@/ui/tokens/design-tokens';
import { mainTabs, TabBarType } from './main-tabs';
import { TabPicture } from './TabPicture';

/** The height above the phone's own buttons. */
const TAB_HEIGHT = Theme.TabBarHeight - Theme.iPhoneXPaddingBottom;

/** Long labels take another line for each 13 letters. */
const extraLines = (label: string) => Math.floor(label.length / 13);

/** The tab that was chosen last on the bar is reported when the shopper returns to the app. */
function reportTab(name: string): void {
  const state = storeState();
  FaEventLog.sendFocusedTabPageEventLog(name, state.cart.isExpressMode, CartSelectors.getCartResponse(state));
}

function openAccount(): void {
  dispatch(MyAccountActions.myAccountInit());
  FaEventLog.sendFAEventLog(FaEventName.MENU_MY_ACCOUNT);
}

/** Products that are added to the bag fly to its tab. */
function useCartTabPosition() {
  const view = useRef<View>(null);
  useEffect(() => {
    const measuring = setTimeout(() => {
      view.current?.measureInWindow((x, y) => Object.assign(CartTabPosition, { cartX: x, cartY: y }));
    });
    return () => clearTimeout(measuring);
  }, []);
  return view;
}

/** The tabs at the foot of the shop. */
export function TabBar({ state, descriptors, insets, navigation }: BottomTabBarProps) {
  const units = useAppSelector(CartSelectors.bagCount);
  const isExpressLayout = MarketHelper.isShowHKExpressLayout();
  const cartTab = useCartTabPosition();
  /** Tabs opened in other ways than on the bar leave it as it is. */
  const chosenTab = useRef<string>(TabBarType.Home);
  useOnForeground(() => reportTab(chosenTab.current));
  const isAccount = state.routes[state.index]?.name === TabBarType.Account;
  useOnChange(isAccount, () => isAccount && openAccount());

  const press = ({ key, name }: { key: string; name: string }, isFocused: boolean) => {
    if (isFocused && name === TabBarType.Home) {
      dispatch(HomeActions.updateReduxData({ homeScrollToTopFromDoublePressTab: true }));
    }
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (name === TabBarType.Category) InsiderTracker.sendEvent(InsiderStringKey.menuBarCategoryExplore);
    if (isFocused || event.defaultPrevented) return;
    chosenTab.current = name;
    navigation.navigate(name);
  };

  const labels = state.routes.map((route) => {
    const { tabBarLabel, title } = descriptors[route.key]?.options ?? {};
    return typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? route.name);
  });
  // The last label alone decides, as the bar was drawn for it.
  const labelHeight = extraLines(labels.at(-1) ?? '') * 10;
  const height = TAB_HEIGHT + labelHeight + (isExpressLayout ? 10 : 0) + insets.bottom;
  return (
    <View style={[styles.bar, isExpressLayout && styles.expressBar, { height }]} role="tablist" id="tab-bar">
      {state.routes.map((route, index) => {
        const isFocused = state.index === index;
        const name = route.name as TabBarType;
        const label = labels[index] ?? '';
        const isCart = name === TabBarType.Cart;
        return (
          <CustomTouchableOpacity
            key={route.key}
            role="tab"
            aria-selected={isFocused}
            aria-label={isCart && units > 0 ? `${label}, ${units}` : label}
            {...TestIds.testID(mainTabs[name].testId)}
            onPress={() => press(route, isFocused)}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
            style={styles.tab}
          >
            <View
              ref={isCart ? cartTab : undefined}
              {...TestIds.testID2(name)}
              renderToHardwareTextureAndroid
              style={[styles.content, { paddingBottom: insets.bottom }]}
            >
              <TabPicture name={name} isFocused={isFocused} units={isCart ? units : 0} />
              {!(isExpressLayout && isFocused) && (
                <CustomText numberOfLines={extraLines(label) + 1} style={[styles.label, isFocused && styles.focused]}>
                  {label}
                </CustomText>
              )}
            </View>
          </CustomTouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: Colors.white, borderTopWidth: 1, borderTopColor: Colors.separatorGrey },
  expressBar: { backgroundColor: Colors.expressLayoutThemeBlue },
  tab: { flex: 1 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: TextStyles.tag.fontSize, color: Colors.brownishGrey, textAlign: 'center' },
  focused: { color: Colors.tab.selected, fontFamily: Typography.fontFamily.medium },
});
