import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';
import type { SocialMessage } from '@/analytics/social-proof';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { AppImage } from '@/ui/media/AppImage';
import { type BannerPage, bannerHtml, bannerIcon } from '@/ui/social-proof/social-proof-rules';
import { Colors, Palette, Spacing, TextStyles } from '@/ui/tokens/design-tokens';

const FADE = 1000;
const STAY = 3000;

interface Props extends BannerPage {
  socialProofMessage: SocialMessage | undefined;
  /** Milliseconds until it fades in. */
  latencyTime?: number;
}

/** How many others bought or are looking at a product. In the bag it stays; elsewhere it fades in and out once. */
export function SocialProofMessageModule({ socialProofMessage: message, latencyTime = 0, isCart, isPDP }: Props) {
  const icon = bannerIcon(message, { isCart, isPDP });
  const [opacity] = useState(() => new Animated.Value(isCart ? 1 : 0));
  const fades = icon !== undefined && !isCart;

  useEffect(() => {
    if (!fades) return;
    const useNativeDriver = Platform.OS !== 'web';
    // Lists wait for interactions to end, and a list that is scrolled to its end in the meantime would never request
    // its next page.
    const timing = { duration: FADE, easing: Easing.linear, useNativeDriver, isInteraction: false };
    const fade = (toValue: number, delay: number) => Animated.timing(opacity, { ...timing, toValue, delay });
    const appearance = Animated.sequence([fade(1, latencyTime), fade(0, STAY)]);
    appearance.start();
    return () => appearance.stop();
  }, [fades, latencyTime, opacity]);

  const html = message && bannerHtml(message);
  if (!icon || !html) return null;
  return (
    <Animated.View testID="social-proof" style={[styles.row, !isCart && styles.banner, { opacity }]}>
      <AppImage source={icon()} resizeMode="contain" style={styles.icon} />
      <HtmlContentView
        source={html}
        numberOfLines={3}
        textStyle={[TextStyles.caption, isCart ? styles.inBag : styles.onBanner]}
        style={styles.text}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  banner: {
    paddingHorizontal: Spacing.base,
    paddingVertical: Spacing.smaller,
    borderRadius: Spacing.rounded.base,
    backgroundColor: Colors.socialProofMessageBlue,
  },
  icon: { width: 13, height: 13 },
  text: { flexShrink: 1 },
  onBanner: { color: Palette.textOnDark, textAlign: 'center' },
  inBag: { color: Colors.socialProofMessageBlue },
});
