import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { WalletImages } from '../pictures';

export const TILE_HEIGHT = Theme.zeplinSize(127);

interface TileProps {
  /** Without it the tile cannot be pressed. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const Tile = ({ onPress, style, children }: TileProps & Pick<ViewProps, 'children'>) =>
  onPress ? (
    <CustomTouchableOpacity onPress={() => onPress()} style={[styles.tile, style]}>
      {children}
    </CustomTouchableOpacity>
  ) : (
    <View style={[styles.tile, style]}>{children}</View>
  );

/** Shown instead of a card. Its icon is a plus by default. */
export const AddTile = ({ label, icon, onPress, style }: TileProps & { label: string; icon?: ImageSource }) => (
  <Tile onPress={onPress} style={[styles.add, style]}>
    <AppImage
      source={icon ?? WalletImages.add()}
      tintColor={icon ? Palette.textMuted : Palette.accent}
      style={styles.icon}
    />
    <CustomText variant="caption" style={styles.label}>
      {label}
    </CustomText>
  </Tile>
);

interface CardTileProps extends TileProps {
  face: ReactNode;
  caption: string;
  value?: string;
  /** Elite members' cards are gold. */
  isVip?: boolean;
}

export const CardTile = ({ face, caption, value, isVip, onPress, style }: CardTileProps) => (
  <Tile onPress={onPress} style={[isVip ? styles.gold : styles.blue, style]}>
    {face}
    <View style={styles.panel}>
      <CustomText variant="caption" color="textSecondary">
        {caption}
      </CustomText>
      <CustomText variant="bodyStrong" shouldUxcamBlur>
        {value}
      </CustomText>
    </View>
  </Tile>
);

const styles = StyleSheet.create({
  tile: { width: Theme.zeplinSize(120), minHeight: TILE_HEIGHT, borderRadius: Spacing.rounded.small },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.smaller,
    padding: Spacing.smaller,
    backgroundColor: Palette.surface,
  },
  icon: { width: 28, height: 28 },
  label: { textAlign: 'center' },
  blue: { backgroundColor: Colors.lightBlue },
  gold: { backgroundColor: 'rgb(247, 235, 203)' },
  panel: { padding: Spacing.smaller },
});
