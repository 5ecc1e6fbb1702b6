import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { AppEvents } from '@/alerts/app-events';
import { Toast, type ToastMessage } from '@/alerts/toast';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { CustomText } from '../text/CustomText';
import { useAnnouncement } from '../text/use-announcement';
import { Colors, Spacing, Theme, Typography } from '../tokens/design-tokens';
import { SheetPortal } from './SheetPortal';

const { zeplinSize } = Theme;

const FADE_IN_MS = 120;
const FADE_OUT_MS = 200;

/** Shows the texts of `Toast.show`. The root component renders it over every screen; touches pass through it. */
export function ToastView() {
  const [message, setMessage] = useState<ToastMessage>();
  const [opacity] = useState(() => new Animated.Value(0));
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

  return (
    <SheetPortal>
      {/* Always rendered: screen readers announce changes inside it, not its appearance. */}
      <View style={styles.layer} role="status" aria-live="polite">
        {message && (
          <Animated.View style={[styles.card, { opacity }]}>
            {message.isDone && <AppImage source={Images.rewards_toast_tick()} style={styles.tick} />}
            <CustomText style={styles.text}>{message.text}</CustomText>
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
  card: {
    maxWidth: zeplinSize(280),
    paddingVertical: zeplinSize(12),
    paddingHorizontal: zeplinSize(20),
    alignItems: 'center',
    gap: zeplinSize(6),
    borderRadius: Spacing.rounded.small,
    backgroundColor: Colors.black,
  },
  tick: { width: zeplinSize(32), height: zeplinSize(32) },
  text: {
    fontSize: Typography.zeplin.font14,
    lineHeight: zeplinSize(20),
    color: Colors.white,
    textAlign: 'center',
  },
});
