import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  label: string;
  /** The current choice. */
  value?: string;
  isOpen: boolean;
  /** The previous step is not answered yet. */
  disabled?: boolean;
  onPress: () => void;
  children?: ReactNode;
}

/** A step of the match: a pill that opens into its list. */
export const StepPanel = ({ label, value, isOpen, disabled, onPress, children }: Props) => (
  <View style={styles.panel}>
    <CustomTouchableOpacity
      aria-label={value ? `${label}, ${value}` : label}
      aria-expanded={isOpen}
      disabled={disabled}
      onPress={onPress}
      style={styles.head}
    >
      <CustomText variant="bodyStrong" color={disabled ? 'textMuted' : 'text'}>
        {label}
      </CustomText>
      <CustomText variant="body" color="accent" numberOfLines={1} style={styles.value}>
        {value}
      </CustomText>
      <AppImage
        source={Images.icon_arrow_right_w()}
        tintColor={disabled ? Palette.border : Palette.text}
        style={[styles.arrow, isOpen && styles.turned]}
      />
    </CustomTouchableOpacity>
    {isOpen && children}
  </View>
);

const styles = StyleSheet.create({
  panel: { overflow: 'hidden', borderRadius: 28, backgroundColor: Palette.surface },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smaller,
    minHeight: 56,
    paddingHorizontal: Spacing.base,
  },
  value: { flex: 1, textAlign: 'right' },
  arrow: { width: 20, height: 20 },
  turned: { transform: [{ rotate: '90deg' }] },
});
