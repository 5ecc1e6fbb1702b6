import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { LocalStorage } from '@/store/local-storage';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  /** Set to "false" once the tutorial has played to its end. */
  storageKey: string;
  text: string;
  picture?: ReactNode;
  /** Milliseconds before it darkens. */
  delay?: number;
  /** It has played, now or on an earlier visit. */
  onOver?(): void;
}

/** A short text over the page, which darkens for three seconds, on the first visit only. */
export function Tutorial({ storageKey, text, picture, delay = 0, onOver }: Props) {
  const [isShown, setIsShown] = useState(false);
  const opacity = useRef(new Animated.Value(0)).current;

  // biome-ignore lint/correctness/useExhaustiveDependencies: plays once for its key
  useEffect(() => {
    const fade = (toValue: number, after: number) =>
      Animated.timing(opacity, {
        toValue,
        delay: after,
        duration: 500,
        isInteraction: false,
        useNativeDriver: Platform.OS !== 'web',
      });
    const play = Animated.sequence([fade(0.6, delay), fade(0, 2000)]);
    let isMounted = true;
    LocalStorage.getItem(storageKey).then((stored) => {
      if (!isMounted) return;
      if (stored === 'false') return onOver?.();
      setIsShown(true);
      play.start(({ finished }) => {
        if (!finished) return;
        setIsShown(false);
        LocalStorage.saveItem(storageKey, false);
        onOver?.();
      });
    });
    return () => {
      isMounted = false;
      play.stop();
    };
  }, [storageKey]);

  if (!isShown) return null;
  return (
    <View style={styles.content}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.veil, { opacity }]} />
      <View>
        {picture && <View style={styles.picture}>{picture}</View>}
        <CustomText role="status" variant="heading" color="textOnDark" style={styles.text}>
          {text}
        </CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    ...StyleSheet.absoluteFill,
    padding: Spacing.extraLarge,
    alignItems: 'center',
    justifyContent: 'center',
  },
  veil: { backgroundColor: 'black' },
  picture: { position: 'absolute', bottom: 60, alignSelf: 'center' },
  text: { textAlign: 'center' },
});
