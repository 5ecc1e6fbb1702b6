/*
 * Shows a tip beside a round next button and slides the pair up into place on mount. The entrance
 * runs from an effect that depends on the animated value alone, and state keeps that value for the
 * life of the component, so new props redraw the bar without moving it.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { IconButton } from '@/ui/buttons/IconButton';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

/** A tip and the next button. It slides in from below; a new `key` repeats that. */
export function AnimatedBottomBar({ tip, onNext }: { tip?: string; onNext: () => void }) {
  // The initializer function builds the value once; written inline, a new one would be constructed
  // on every render.
  const [translateY] = useState(() => new Animated.Value(150));
  useEffect(() => {
    // React Native for web has no native animation driver, so the timing runs in JavaScript there.
    const useNativeDriver = Platform.OS !== 'web';
    Animated.timing(translateY, { toValue: 0, duration: 200, easing: Easing.linear, useNativeDriver }).start();
  }, [translateY]);
  return (
    <Animated.View style={[styles.bar, { transform: [{ translateY }] }]}>
      <CustomText
        {...TestIds.testID(TestIds.foundationTextBottomMessage)}
        variant="body"
        numberOfLines={3}
        style={styles.tip}
      >
        {tip}
      </CustomText>
      <IconButton
        icon={Images.icon_arrow_right_w()}
        tintColor={Palette.textOnDark}
        label={I18n.translate('foundation_question_next')}
        testId={TestIds.foundationButtonNext}
        onPress={onNext}
        style={styles.next}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: Spacing.base },
  tip: { flex: 1 },
  next: { width: 56, height: 56, borderRadius: 28, backgroundColor: Palette.action },
});
