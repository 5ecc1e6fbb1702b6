import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { AppEvents } from '@/alerts/app-events';
import { Toast, type ToastMessage } from '@/alerts/toast';
import { NavigationService } from '@/navigation/navigation-service';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { useTopInset } from '../layout/use-insets';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { CustomText } from '../text/CustomText';
import { useAnnouncement } from '../text/use-announcement';
import { Colors, Palette, Spacing, Theme, Typography } from '../tokens/design-tokens';
import { SheetPortal } from './SheetPortal';

const { zeplinSize } = Theme;

const FADE_IN_MS = 120;
const FADE_OUT_MS = 200;

/** The height of a page's top bar, below the status bar. */
const BAR_HEIGHT = Theme.NavBarHeight - Theme.NavBarPaddingTop;

/**
 * Shows the texts of `Toast.show`. The root component renders it over every screen. Touches pass through it, except for
 * a toast that leads somewhere: that one is under the top bar, where it covers neither the page's main button nor those
 * of its products.
 */
export function ToastView() {
  const [message, setMessage] = useState<ToastMessage>();
  const [opacity] = useState(() => new Animated.Value(0));
  const topInset = useTopInset();
  const way = message?.way;
  useAnnouncement(message?.text, message);

  useEffect(() => {
    const id = AppEvents.addEventListener(Toast.event, (next: ToastMessage) => setMessage({ ...next }));
    return () => AppEvents.removeEventListener(id);
  }, []);

  useEffect(() => {
    if (!message) return;
    const fade = (toValue: number, duration: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });
    // A sheet that opens or closes remounts the card and stops its fade, so nothing may wait for a fade to finish.
    fade(1, FADE_IN_MS).start();
    const timers = [
      setTimeout(() => opacity.setValue(1), FADE_IN_MS),
      setTimeout(() => fade(0, FADE_OUT_MS).start(), message.duration),
      setTimeout(() => setMessage(undefined), message.duration + FADE_OUT_MS),
    ];
    return () => timers.forEach(clearTimeout);
  }, [message, opacity]);

  useEffect(() => {
    const navigator = NavigationService.navigationRef.current;
    if (!way || !navigator) return;
    const page = navigator.getCurrentRoute()?.key;
    return navigator.addListener('state', () => {
      if (navigator.getCurrentRoute()?.key !== page) setMessage(undefined);
    });
  }, [way]);

  const follow = () => {
    setMessage(undefined);
    way?.onPress();
  };

  return (
    <SheetPortal>
      {/* Always rendered: screen readers announce changes inside it, not its appearance. */}
      <View
        style={[styles.layer, way && [styles.underBar, { paddingTop: topInset + BAR_HEIGHT + Spacing.smaller }]]}
        role="status"
        aria-live="polite"
      >
        {message && !way && (
          <Animated.View style={[styles.card, { opacity }]}>
            {message.isDone && <AppImage source={Images.rewards_toast_tick()} style={styles.tick} />}
            <CustomText style={styles.text}>{message.text}</CustomText>
          </Animated.View>
        )}
        {message && way && (
          <Animated.View style={{ opacity }}>
            <CustomTouchableOpacity style={[styles.card, styles.row]} onPress={follow}>
              <CustomText style={[styles.text, styles.beside]}>{message.text}</CustomText>
              <CustomText style={[styles.text, styles.way]}>{way.label}</CustomText>
            </CustomTouchableOpacity>
          </Animated.View>
        )}
      </View>
    </SheetPortal>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    elevation: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  underBar: { justifyContent: 'flex-start', pointerEvents: 'box-none' },
  card: {
    maxWidth: zeplinSize(280),
    paddingVertical: zeplinSize(12),
    paddingHorizontal: zeplinSize(20),
    alignItems: 'center',
    gap: zeplinSize(6),
    borderRadius: Spacing.rounded.small,
    backgroundColor: Colors.black,
  },
  row: { maxWidth: zeplinSize(343), minHeight: 44, flexDirection: 'row', gap: Spacing.base },
  beside: { flexShrink: 1, textAlign: 'left' },
  way: { flexShrink: 0, fontFamily: Typography.fontFamily.medium, color: Palette.brand },
  tick: { width: zeplinSize(32), height: zeplinSize(32) },
  text: {
    fontSize: Typography.zeplin.font14,
    lineHeight: zeplinSize(20),
    color: Colors.white,
    textAlign: 'center',
  },
});
