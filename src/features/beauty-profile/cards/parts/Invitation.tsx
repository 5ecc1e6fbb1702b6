import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  ground: ImageSource;
  /** A preview of the result, beside the text. */
  children: ReactNode;
  text: string;
  label: string;
  onPress: () => void;
}

/** Shown in a card whose service the member has not used yet. */
export const Invitation = ({ ground, children, text, label, onPress }: Props) => (
  <View style={styles.panel}>
    <AppImage source={ground} resizeMode="cover" style={StyleSheet.absoluteFill} />
    <View style={styles.words}>
      <CustomText variant="bodyStrong">{text}</CustomText>
      <Button isSmall label={label} onPress={onPress} />
    </View>
    <View aria-hidden>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  panel: {
    minHeight: 140,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    padding: Spacing.base,
    overflow: 'hidden',
    borderRadius: Spacing.base,
  },
  words: { flex: 1, alignItems: 'flex-start', gap: Spacing.small },
});
