import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { AppImage } from '@/ui/media/AppImage';
import { LoopingView } from '@/ui/media/LoopingView';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Typography } from '@/ui/tokens/design-tokens';
import { TryOnImages } from '../pictures';

/** Slower at both ends. */
const wave = [
  [0, 0],
  [0.15, 10],
  [0.35, 50],
  [0.5, 60],
  [0.65, 50],
  [0.85, 10],
  [1, 0],
] as const;

const AnimatedWavingHand = () => (
  <LoopingView aria-hidden property="rotate" frames={wave} duration={700}>
    <AppImage source={TryOnImages.hand()} />
  </LoopingView>
);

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
  rule: { width: 1, height: 60, backgroundColor: Palette.text },
  title: { fontSize: 48, lineHeight: 52, letterSpacing: -2.16, textAlign: 'center' },
  strong: { fontFamily: Typography.fontFamily.medium },
  picture: { width: '92%', aspectRatio: 320 / 260, marginBottom: -Spacing.smaller },
  button: { alignSelf: 'stretch' },
});
