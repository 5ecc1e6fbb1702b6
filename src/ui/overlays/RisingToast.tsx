import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { CustomText } from '../text/CustomText';
import { useAnnouncement } from '../text/use-announcement';
import { Palette, Spacing } from '../tokens/design-tokens';

const to = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' });

/**
 * Confirms that something was collected: it appears, stays for a second and leaves upwards, whenever `count` increases.
 */
export function RisingToast({ text, count }: { text: string; count: number }) {
  const [{ opacity, y }] = useState(() => ({ opacity: new Animated.Value(0), y: new Animated.Value(0) }));
  const [played, setPlayed] = useState(0);
  useAnnouncement(count > 0 ? text : undefined, count);

  useEffect(() => {
    if (count === 0) return;
    y.setValue(0);
    const play = Animated.sequence([
      to(opacity, 1, 100),
      Animated.delay(1000),
      Animated.parallel([to(y, -200, 300), to(opacity, 0, 300)]),
    ]);
    play.start(({ finished }) => finished && setPlayed(count));
    return () => play.stop();
  }, [count, opacity, y]);

  return (
    // Always rendered: screen readers announce changes inside it, not its appearance.
    <View role="status" aria-live="polite" style={styles.layer}>
      {count > played && (
        <Animated.View style={[styles.card, { opacity, transform: [{ translateY: y }] }]}>
          <AppImage source={Images.grabCouponSuccessIcon()} style={styles.icon} />
          <CustomText variant="body">{text}</CustomText>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smaller,
    paddingHorizontal: Spacing.base,
    paddingVertical: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
    boxShadow: '0 4px 12px rgba(12, 51, 58, 0.3)',
  },
  icon: { width: 20, height: 20 },
});
