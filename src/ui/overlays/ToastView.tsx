import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { AppEvents } from '@/alerts/app-events';
import { Toast, type ToastMessage } from '@/alerts/toast';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { CustomText } from '../text/CustomText';
import { Colors, Spacing, Theme, Typography } from '../tokens/design-tokens';
import { AboveSheets } from './AboveSheets';

const { zeplinSize } = Theme;

/** Shows what `Toast.show` says. The root component draws it over every screen; touches go through it. */
export function ToastView() {
  const [message, setMessage] = useState<ToastMessage>();
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const id = AppEvents.addEventListener(Toast.event, (next: ToastMessage) => setMessage({ ...next }));
    return () => AppEvents.removeEventListener(id);
  }, []);

  useEffect(() => {
    if (!message) return;
    const fade = (toValue: number, duration: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });
    fade(1, 120).start();
    const timer = setTimeout(
      () => fade(0, 200).start(({ finished }) => finished && setMessage(undefined)),
      message.duration,
    );
    return () => clearTimeout(timer);
  }, [message, opacity]);

  return (
    <AboveSheets>
      {/* Always there: screen readers read what changes in it, not what appears with it. */}
      <View style={styles.layer} role="status" aria-live="polite">
        {message && (
          <Animated.View style={[styles.card, { opacity }]}>
            {message.isDone && <AppImage source={Images.rewards_toast_tick()} style={styles.tick} />}
            <CustomText style={styles.text}>{message.text}</CustomText>
          </Animated.View>
        )}
      </View>
    </AboveSheets>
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
