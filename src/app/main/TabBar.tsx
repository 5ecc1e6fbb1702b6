import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Component, createRef } from 'react';
import { AppState, type AppStateStatus, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { MarketHelper } from '@/config/market-helper';
import { CartTabPosition } from '@/navigation/cart-tab-position';
import { CartSelectors } from '@/store/cart-selectors';
import { HomeActions } from '@/store/home/actions';
import { MyAccountActions } from '@/store/my-account/actions';
import type { RootState } from '@/store/root-reducer';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, TextStyles, Theme, Typography } from '@/ui/tokens/design-tokens';
import { mainTabs, TabBarType } from './main-tabs';
import { TabBarIcon } from './TabBarIcon';
import { tabDrawings } from './tab-drawings';

interface Props extends BottomTabBarProps {
  isExpressMode: boolean;
  units: number;
  getCartResponseData: ReturnType<typeof CartSelectors.getCartResponse>;
  updateReduxData: typeof HomeActions.updateReduxData;
  myAccountInit: typeof MyAccountActions.myAccountInit;
}
type Route = Props['state']['routes'][number];

/** The height above the phone's own buttons. */
const TAB_HEIGHT = Theme.TabBarHeight - Theme.iPhoneXPaddingBottom;

/** Long labels take another line for each 13 letters. */
const extraLines = (label: string) => Math.floor(label.length / 13);

class ShopTabBar extends Component<Props, { appState: AppStateStatus }> {
  override state = { appState: 'active' as AppStateStatus };
  /** The tab chosen last on the bar; tabs opened in other ways leave it as it is. */
  focuedPageName: string = TabBarType.Home;
  view = createRef<View>();
  onAppStateChange?: { remove(): void };
  measuring?: ReturnType<typeof setTimeout>;

  override componentDidMount(): void {
    this.onAppStateChange = AppState.addEventListener('change', (next) => {
      if (next === 'active' && this.state.appState !== 'active') {
        const { isExpressMode, getCartResponseData } = this.props;
        FaEventLog.sendFocusedTabPageEventLog(this.focuedPageName, isExpressMode, getCartResponseData);
      }
      this.setState({ appState: next });
    });
    this.measuring = setTimeout(() => {
      this.view.current?.measureInWindow((x, y) => {
        CartTabPosition.cartX = x;
        CartTabPosition.cartY = y;
      });
    });
  }

  override componentDidUpdate(previous: Props): void {
    const { routes, index } = this.props.state;
    const isAccount = routes[index]?.name === TabBarType.Account;
    if (!isAccount || previous.state.routes[previous.state.index]?.name === TabBarType.Account) return;
    this.props.myAccountInit();
    FaEventLog.sendFAEventLog(FaEventName.MENU_MY_ACCOUNT);
  }

  override componentWillUnmount(): void {
    this.onAppStateChange?.remove();
    clearTimeout(this.measuring);
  }

  onPress({ route, isFocused }: { route: Route; isFocused: boolean }): void {
    const { navigation, updateReduxData } = this.props;
    if (isFocused && route.name === TabBarType.Home) updateReduxData({ homeScrollToTopFromDoublePressTab: true });
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (route.name === TabBarType.Category) InsiderTracker.sendEvent(InsiderStringKey.menuBarCategoryExplore);
    if (isFocused || event.defaultPrevented) return;
    this.focuedPageName = route.name;
    navigation.navigate(route.name);
  }

  onLongPress({ route }: { route: Route }): void {
    this.props.navigation.emit({ type: 'tabLongPress', target: route.key });
  }

  renderIcon(name: TabBarType, isFocused: boolean, units: number) {
    const isExpressLayout = MarketHelper.isShowHKExpressLayout();
    const icon = { isFocused, source: mainTabs[name].source };
    if (name === TabBarType.Home && !isExpressLayout) {
      return <AppImage source={isFocused ? Images.icon_tolvaryLogo() : Images.home()} style={styles.image} />;
    }
    if (name === TabBarType.Cart && units > 0 && !(this.props.isExpressMode && isExpressLayout)) {
      const source = this.props.isExpressMode ? tabDrawings.fullExpressBag : tabDrawings.fullBag;
      // Remounted, and so animated again, whenever the count changes or the app returns to the foreground.
      return <TabBarIcon {...icon} key={`${units} ${this.state.appState}`} source={source} autoPlay />;
    }
    if (name === TabBarType.Discover && !isFocused) return <TabBarIcon {...icon} autoPlay isLoop speed={1.5} />;
    return <TabBarIcon {...icon} />;
  }

  renderBadge(isFocused: boolean, units: number) {
    if (units === 0) return null;
    const isExpressLayout = MarketHelper.isShowHKExpressLayout();
    const isDark = isExpressLayout && this.props.isExpressMode && !isFocused;
    return (
      <View style={[styles.badge, isExpressLayout && isFocused && styles.lowBadge, isDark && styles.lightBadge]}>
        <CustomText style={[styles.count, isDark && styles.darkCount]}>{units}</CustomText>
      </View>
    );
  }

  override render() {
    const { state, descriptors, units, insets } = this.props;
    const isExpressLayout = MarketHelper.isShowHKExpressLayout();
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
              onPress={() => this.onPress({ route, isFocused })}
              onLongPress={() => this.onLongPress({ route })}
              style={styles.tab}
            >
              <View
                ref={isCart ? this.view : undefined}
                renderToHardwareTextureAndroid
                style={[styles.content, { paddingBottom: insets.bottom }]}
              >
                {this.renderIcon(name, isFocused, units)}
                {isCart && this.renderBadge(isFocused, units)}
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
}

export const TabBar = connect(
  (state: RootState) => ({
    isExpressMode: state.cart.isExpressMode,
    units: CartSelectors.bagCount(state),
    getCartResponseData: CartSelectors.getCartResponse(state),
  }),
  { updateReduxData: HomeActions.updateReduxData, myAccountInit: MyAccountActions.myAccountInit },
)(ShopTabBar);

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: Colors.white, borderTopWidth: 1, borderTopColor: Colors.separatorGrey },
  expressBar: { backgroundColor: Colors.expressLayoutThemeBlue },
  tab: { flex: 1 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  image: { width: zeplinSize(30), height: zeplinSize(30) },
  label: { fontSize: TextStyles.tag.fontSize, color: Colors.brownishGrey, textAlign: 'center' },
  focused: { color: Colors.tab.selected, fontFamily: Typography.fontFamily.medium },
  badge: {
    position: 'absolute',
    top: zeplinSize(2),
    left: '50%',
    marginLeft: zeplinSize(4),
    minWidth: zeplinSize(18),
    height: zeplinSize(18),
    borderRadius: zeplinSize(9),
    paddingHorizontal: zeplinSize(4),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.strongPink,
  },
  lowBadge: { top: zeplinSize(12) },
  lightBadge: { backgroundColor: Colors.expressLayoutThemeYellow },
  count: { fontSize: TextStyles.tag.fontSize, fontFamily: Typography.fontFamily.medium, color: Colors.white },
  darkCount: { color: Colors.black },
});
