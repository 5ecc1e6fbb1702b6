import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarketHelper } from '@/config/market-helper';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { useOnForeground } from '@/ui/layout/use-on-foreground';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, TextStyles, Theme, Typography } from '@/ui/tokens/design-tokens';
import { mainTabs, TabBarType } from './main-tabs';
import { TabBarIcon } from './TabBarIcon';
import { tabDrawings } from './tab-drawings';

interface Props {
  name: TabBarType;
  isFocused: boolean;
  /** How many products are in the bag; 0 for the other tabs. */
  units: number;
}

/** A tab's picture. That of the bag has the number of its products. */
export function TabPicture({ name, isFocused, units }: Props) {
  const isExpressMode = useAppSelector(CartSelectors.expressMode);
  const isExpressLayout = MarketHelper.isShowHKExpressLayout();
  const icon = { isFocused, source: mainTabs[name].source };
  if (name === TabBarType.Home && !isExpressLayout) {
    return <AppImage source={isFocused ? Images.icon_tolvaryLogo() : Images.home()} style={styles.image} />;
  }
  if (name === TabBarType.Discover && !isFocused) return <TabBarIcon {...icon} autoPlay isLoop speed={1.5} />;
  if (units === 0) return <TabBarIcon {...icon} />;
  const isDark = isExpressLayout && !isFocused;
  return (
    <>
      {isExpressLayout ? <TabBarIcon {...icon} /> : <FullBag {...{ isFocused, isExpressMode, units }} />}
      <View style={[styles.badge, isExpressLayout && isFocused && styles.lowBadge, isDark && styles.lightBadge]}>
        <CustomText style={[styles.count, isDark && styles.darkCount]}>{units}</CustomText>
      </View>
    </>
  );
}

/** Moves again whenever the number changes, and when the shopper returns to the app. */
function FullBag({ isFocused, isExpressMode, units }: Omit<Props, 'name'> & { isExpressMode: boolean }) {
  const [returns, setReturns] = useState(0);
  useOnForeground(() => setReturns(returns + 1));
  const source = isExpressMode ? tabDrawings.fullExpressBag : tabDrawings.fullBag;
  return <TabBarIcon key={`${units} ${returns}`} isFocused={isFocused} source={source} autoPlay />;
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  image: { width: zeplinSize(30), height: zeplinSize(30) },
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
