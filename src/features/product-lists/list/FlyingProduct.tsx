import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';
import { ProductUtils } from '@/rules/product/product-utils';
import { AppImage } from '@/ui/AppImage';
import { Colors } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import type { TileProduct } from '../types';

/** A product on its way into the bag. */
export interface Flight {
  product: TileProduct;
  from: [x: number, y: number];
  to: [x: number, y: number];
}

const size = 130;

/** The product's picture flies in a bow to the bag's tab and shrinks. */
export function FlyingProduct({ flight: { product, from, to }, onLanded }: { flight: Flight; onLanded: () => void }) {
  const [way] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    const flying = Animated.timing(way, { toValue: 1, duration: 800, easing: Easing.linear, useNativeDriver });
    flying.start(({ finished }) => finished && onLanded());
    return () => flying.stop();
  }, [way, onLanded]);

  const along = (distance: number, easing?: (way: number) => number) =>
    way.interpolate({ inputRange: [0, 1], outputRange: [0, distance], easing });
  const scale = way.interpolate({ inputRange: [0, 1], outputRange: [1, 0.3], easing: Easing.circle });
  const opacity = way.interpolate({ inputRange: [0, 0.9, 1], outputRange: [1, 1, 0] });
  const translateX = along(to[0] - from[0]);
  // Falls as a thrown thing does.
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
    pointerEvents: 'none',
  },
  picture: { width: 110, height: 110 },
});
