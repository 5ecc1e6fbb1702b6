import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { DeepLink } from '@/navigation/deep-link';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { Theme } from '@/ui/tokens/design-tokens';
import { useHomeScroll } from '../modules/floating/home-scrolls';
import { TAB_ROW_HEIGHT } from '../page/TabRow';
import { EdgeButton } from './EdgeButton';
import { useAnimatedOffset } from './use-animated-offset';

const OUT_OF_SIGHT = 200;
const SHOWN_FOR = 6000;

/**
 * The first floating advertisement of the shop. It covers what is below, so it is shown for a moment, and then waits at
 * the edge until it is pressed.
 */
export function FloatingAdvertisement() {
  const advertisement = useAppSelector((state) => state.splash.advertisementList)?.find(
    ({ type }) => type === 'FLOATING_POPUP_AD',
  );
  const isTabRowShown = useAppSelector((state) => state.home.homeTabBarIsShowStatus);
  const [isOpen, setOpen] = useState(true);
  const { y, slideTo } = useAnimatedOffset(OUT_OF_SIGHT);
  const isSeen = useIsInFront() && advertisement !== undefined && isOpen;
  useHomeScroll(isSeen, setOpen);

  // biome-ignore lint/correctness/useExhaustiveDependencies: its time runs while it can be seen
  useEffect(() => {
    if (!isSeen) return undefined;
    y.setValue(OUT_OF_SIGHT);
    slideTo(0);
    const timer = setTimeout(() => setOpen(false), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [isSeen]);

  if (!advertisement) return null;
  const { image, ladingTarget = '', title = '' } = advertisement;
  // While its tab row is visible, the page extends below the screen by the row's height.
  const bottom = zeplinSize(16) + (isTabRowShown ? TAB_ROW_HEIGHT : 0);
  if (!isOpen) {
    return (
      <View style={[styles.edge, { bottom }]}>
        <EdgeButton
          aria-label={title}
          aria-expanded={false}
          picture={Images.icon_advertisement()}
          side="left"
          onPress={() => setOpen(true)}
        />
      </View>
    );
  }
  const open = () => DeepLink.follow(ladingTarget, { isBpFloatingButton: ladingTarget.includes('SKIN_ANALYZER') });
  return (
    <Animated.View style={[styles.whole, { bottom, transform: [{ translateY: y }] }]}>
      <CustomTouchableOpacity {...TestIds.testID(TestIds.homeFoundationBtn)} aria-label={title} onPress={open}>
        <AppImage source={{ uri: image }} style={styles.picture} resizeMode="contain" />
      </CustomTouchableOpacity>
    </Animated.View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  edge: { position: 'absolute', left: 0 },
  whole: { position: 'absolute', alignSelf: 'center' },
  picture: { width: zeplinSize(170), height: zeplinSize(75) },
});
