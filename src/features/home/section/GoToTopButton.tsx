import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { useBottomInset } from '@/ui/layout/use-insets';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { Theme } from '@/ui/tokens/design-tokens';
import { useAnimatedOffset } from './use-animated-offset';

const OUT_OF_SIGHT = 500;
const IN_PLACE = 0;

/** Scrolls a shopper who is among the products back to the top of the page. */
export function GoToTopButton({ onPress }: { onPress: () => void }) {
  const isWanted = useAppSelector((state) => state.home.homeTabBarHiddenAction);
  const { y, slideTo } = useAnimatedOffset(OUT_OF_SIGHT);
  const bottom = zeplinSize(20) + useBottomInset();

  // biome-ignore lint/correctness/useExhaustiveDependencies: it moves when the wish changes
  useEffect(() => {
    slideTo(isWanted ? IN_PLACE : OUT_OF_SIGHT);
  }, [isWanted]);

  return (
    <Animated.View aria-hidden={!isWanted} style={[styles.place, { bottom, transform: [{ translateY: y }] }]}>
      <CustomTouchableOpacity
        {...TestIds.testID(TestIds.buttonGoTop)}
        aria-label={I18n.translate('home_button_toTop')}
        disabled={!isWanted}
        onPress={onPress}
        style={styles.button}
      >
        <AppImage source={Images.icon_home_top()} style={styles.icon} resizeMode="contain" />
      </CustomTouchableOpacity>
    </Animated.View>
  );
}

const { zeplinSize } = Theme;
const SIZE = zeplinSize(52);
const styles = StyleSheet.create({
  place: { position: 'absolute', right: zeplinSize(10) },
  button: { borderRadius: SIZE / 2, boxShadow: '0 2px 8px rgba(12, 51, 58, 0.3)' },
  icon: { width: SIZE, height: SIZE },
});
