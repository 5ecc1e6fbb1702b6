import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { Screen } from '@/ui/layout/Screen';
import type { ScreenBarProps } from '@/ui/layout/ScreenBar';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

/** Colours on the stage's dark background. */
export const StageColors = {
  deep: '#0B5559',
  glass: 'rgba(255, 255, 255, 0.09)',
  line: 'rgba(255, 255, 255, 0.2)',
  softText: '#C9E6E4',
};

interface Props extends Pick<ScreenBarProps, 'title' | 'back' | 'onBack'> {
  /** Fills the page, dimmed. */
  picture?: ImageSource;
  children?: ReactNode;
  overlay?: ReactNode;
}

/** The dark page for the introduction, the selfie and the analysis. */
export const Stage = ({ picture, children, ...screen }: Props) => (
  <Screen {...screen} tone="petrol" scrolls={false} groundColor={Palette.action}>
    <LinearGradient colors={[Palette.action, StageColors.deep, Palette.action]} style={StyleSheet.absoluteFill} />
    {picture && <AppImage source={picture} style={styles.picture} />}
    {children}
  </Screen>
);

export const StageLoading = () => <ActivityIndicator aria-hidden color={Palette.brand} style={styles.fills} />;

/** The content at the foot of the stage. */
export const StageFoot = ({ children }: { children: ReactNode }) => <View style={styles.foot}>{children}</View>;

export const StageButton = ({ isMain, ...button }: ButtonProps & { isMain?: boolean }) => (
  <Button
    {...button}
    inkColor={isMain ? Palette.onBrand : Palette.textOnDark}
    style={[styles.button, isMain ? styles.main : styles.second]}
  />
);

const styles = StyleSheet.create({
  fills: { flex: 1 },
  picture: { ...StyleSheet.absoluteFill, opacity: 0.3 },
  foot: {
    gap: Spacing.small,
    paddingTop: Spacing.base,
    paddingBottom: Spacing.large,
    paddingHorizontal: Spacing.larger,
  },
  button: { minHeight: 50, borderRadius: 25 },
  main: { backgroundColor: Palette.brand },
  second: { borderWidth: 1, borderColor: StageColors.softText, backgroundColor: 'transparent' },
});
