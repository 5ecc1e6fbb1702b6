import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { DeepLink } from '@/navigation/deep-link';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { TestIds } from '@/ui/test-ids';
import { Theme } from '@/ui/tokens/design-tokens';
import { TAB_ROW_HEIGHT } from '../page/TabRow';
import { useAnimatedOffset } from './use-animated-offset';

const OUT_OF_SIGHT = 200;
const IN_PLACE = -40;
/** The minimum time between two moves, in milliseconds. */
const PAUSE = 1000;
/** So near to the top of the page it is always shown. */
const TOP = 50;

export interface ScrollFollower {
  onScroll(offset: number): void;
}

/** The first floating advertisement of the shop. It hides while the shopper scrolls down, and returns on the way up. */
export function FloatingAdvertisement({ ref }: { ref: Ref<ScrollFollower> }) {
  const advertisement = useAppSelector((state) => state.splash.advertisementList)?.find(
    ({ type }) => type === 'FLOATING_POPUP_AD',
  );
  const isTabRowShown = useAppSelector((state) => state.home.homeTabBarIsShowStatus);
  const { y, slideTo } = useAnimatedOffset(OUT_OF_SIGHT);
  const last = useRef({ offset: 0, movedAt: 0, isShown: true });

  const move = (isShown: boolean) => {
    Object.assign(last.current, { isShown, movedAt: Date.now() });
    // While its tab row is visible, the page extends below the screen by the row's height.
    slideTo(isShown ? IN_PLACE - (isTabRowShown ? TAB_ROW_HEIGHT : 0) : OUT_OF_SIGHT);
  };
  useImperativeHandle(ref, () => ({
    onScroll(offset) {
      const { isShown, movedAt, offset: before } = last.current;
      last.current.offset = offset;
      const isWanted = offset <= TOP || offset < before;
      if (isWanted !== isShown && Date.now() - movedAt > PAUSE) move(isWanted);
    },
  }));

  const isThere = advertisement !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it slides in once, and then follows the tab row
  useEffect(() => {
    if (isThere && last.current.isShown) move(true);
  }, [isThere, isTabRowShown]);

  if (!advertisement) return null;
  const { image, ladingTarget = '', title } = advertisement;
  const open = () => DeepLink.follow(ladingTarget, { isBpFloatingButton: ladingTarget.includes('SKIN_ANALYZER') });
  return (
    <Animated.View style={[styles.place, { transform: [{ translateY: y }] }]}>
      <CustomTouchableOpacity {...TestIds.testID(TestIds.homeFoundationBtn)} aria-label={title} onPress={open}>
        <AppImage source={{ uri: image }} style={styles.picture} resizeMode="contain" />
      </CustomTouchableOpacity>
    </Animated.View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: zeplinSize(16), alignSelf: 'center' },
  picture: { width: zeplinSize(170), height: zeplinSize(75) },
});
