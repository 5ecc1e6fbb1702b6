import { useEffect, useRef } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Typography } from '@/ui/tokens/design-tokens';
import { TryOnImages } from '../pictures';

function AnimatedWavingHand() {
  const turn = useRef(new Animated.Value(0)).current;
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) return;
    const to = (toValue: number) =>
      Animated.timing(turn, { toValue, duration: 350, isInteraction: false, useNativeDriver: Platform.OS !== 'web' });
    const wave = Animated.loop(Animated.sequence([to(1), to(0)]));
    wave.start();
    return () => wave.stop();
  }, [turn, isInFront]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '60deg'] });
  return (
    <Animated.View aria-hidden style={{ transform: [{ rotate }] }}>
      <AppImage source={TryOnImages.hand()} />
    </Animated.View>
  );
}

export const FoundationSide = ({ onStart }: { onStart(): void }) => (
  <View style={styles.side}>
    <View style={styles.greeting}>
      <AnimatedWavingHand />
      <CustomText variant="bodyLarge" style={styles.slogan}>
        {I18n.translate('foundation_LandingPage_slogan')}
      </CustomText>
    </View>
    <View style={styles.rule} />
    <View>
      <CustomText style={[styles.title, styles.strong]}>Foundation</CustomText>
      <CustomText style={styles.title}>Finder</CustomText>
    </View>
    <AppImage source={TryOnImages.foundation()} style={styles.picture} />
    <Button label={I18n.translate('foundation_find_your_shade')} onPress={onStart} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  side: {
    flexGrow: 1,
    padding: Spacing.larger,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.smaller,
    backgroundColor: '#F9E8DA',
  },
  greeting: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  slogan: { flexShrink: 1, textAlign: 'center' },
  rule: { width: 1, height: 40, backgroundColor: Palette.text },
  title: { fontSize: 48, lineHeight: 52, letterSpacing: -2.16, textAlign: 'center' },
  strong: { fontFamily: Typography.fontFamily.medium },
  picture: { width: '92%', aspectRatio: 320 / 260, marginBottom: -Spacing.smaller },
  button: { alignSelf: 'stretch' },
});
