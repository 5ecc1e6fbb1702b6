import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useCallback, useContext, useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, type View } from 'react-native';
import { CartTabPosition } from '@/navigation/cart-tab-position';
import { ProductUtils } from '@/rules/product/product-utils';
import { AppImage } from '@/ui/media/AppImage';
import { easedInterpolation } from '@/ui/media/eased-interpolation';
import { useMotionAllowed } from '@/ui/media/use-can-animate';
import { Images } from '@/ui/pictures/images';
import { Colors } from '@/ui/tokens/design-tokens';
import type { TileProduct } from '../../types';

/** A product that is being added to the bag. */
interface Flight {
  start: number;
  product: TileProduct;
  from: [x: number, y: number];
  to: [x: number, y: number];
}

const size = 130;

/** The product's picture flies in an arc to the bag's tab and shrinks. */
function FlyingProduct({ flight: { product, from, to }, onLanded }: { flight: Flight; onLanded: () => void }) {
  const [way] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    const flying = Animated.timing(way, { toValue: 1, duration: 800, easing: Easing.linear, useNativeDriver });
    flying.start(({ finished }) => finished && onLanded());
    return () => flying.stop();
  }, [way, onLanded]);

  const along = (distance: number, easing = Easing.linear) =>
    way.interpolate(easedInterpolation([0, 1], [0, distance], easing));
  const scale = way.interpolate(easedInterpolation([0, 1], [1, 0.3], Easing.circle));
  const opacity = way.interpolate({ inputRange: [0, 0.9, 1], outputRange: [1, 1, 0] });
  const translateX = along(to[0] - from[0]);
  // Follows the path of a thrown object.
  const translateY = along(to[1] - from[1], Easing.in(Easing.quad));
  const uri = ProductUtils.getPDPProductCoverImage(product);
  return (
    <Animated.View
      aria-hidden
      style={[
        styles.disc,
        { left: from[0] - size / 2, top: from[1] - size / 2 },
        { opacity, transform: [{ translateX }, { translateY }, { scale }] },
      ]}
    >
      <AppImage source={uri ? { uri } : Images.icon_default_square()} resizeMode="contain" style={styles.picture} />
    </Animated.View>
  );
}

/**
 * Animates added products over a list: `fly` starts one at a position on the page, `flying` is rendered in the list's
 * frame.
 */
export function useFlyToBag(frame: RefObject<View | null>, isWanted = true) {
  const navigation = useContext(NavigationContext);
  const mayFly = useMotionAllowed() && isWanted;
  const [flight, setFlight] = useState<Flight>();
  const land = useCallback(() => setFlight(undefined), []);
  const fly = useCallback(
    (product: TileProduct, x: number, y: number) => {
      const { cartX, cartY } = CartTabPosition;
      if (!mayFly || navigation?.isFocused() === false || Number.isNaN(cartX + cartY)) return;
      frame.current?.measureInWindow((left, top) =>
        setFlight({ start: Date.now(), product, from: [x - left, y - top], to: [cartX - left, cartY - top] }),
      );
    },
    [mayFly, navigation, frame],
  );
  return { fly, flying: flight && <FlyingProduct key={flight.start} flight={flight} onLanded={land} /> };
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    zIndex: 10,
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 70,
    backgroundColor: Colors.white,
    boxShadow: `0 4px 16px ${Colors.black20}`,
    pointerEvents: 'none',
  },
  picture: { width: 110, height: 110, borderRadius: 55 },
});
