import { useEffect, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { Spacing } from '@/ui/tokens/design-tokens';
import { SelfClickPopup } from './SelfClickPopup';

const FADE = 500;

/** The bubble that explains the profile: it fades in, stays a while and fades out. */
export function useCloudPopup() {
  const [isVisible, setVisible] = useState(false);
  const [fadeAnim] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isVisible) return;
    const fade = (toValue: number, delay = 0) =>
      Animated.timing(fadeAnim, {
        toValue,
        delay,
        duration: FADE,
        isInteraction: false,
        useNativeDriver: Platform.OS !== 'web',
      });
    const life = Animated.sequence([fade(1), fade(0, Number(BuConfigFlags.showCloudPopupTime()))]);
    life.start(({ finished }) => finished && setVisible(false));
    return () => {
      life.stop();
      fadeAnim.setValue(0);
    };
  }, [isVisible, fadeAnim]);
  return { isVisible, fadeAnim, show: () => setVisible(true), hide: () => setVisible(false) };
}

/** Covers the whole content; a press beside the bubble hides it. */
export function CloudLayer({ fadeAnim, onPress }: { fadeAnim: Animated.Value; onPress: () => void }) {
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={StyleSheet.absoluteFill}>
      <View style={styles.place}>
        <SelfClickPopup fadeAnim={fadeAnim} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 52, right: Spacing.base },
});
