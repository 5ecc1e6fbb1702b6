import { StyleSheet } from 'react-native';
import { Chip } from '@/ui/inputs/Chip';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { BeautyImages } from '@/ui/pictures/beauty';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { say } from '../page/catalogue';
import type { ActiveButton } from '../service/profile-filters';

const buttons = [
  { button: 'all', code: 'BP_PROFILE_FILTER_NONE', icon: undefined },
  { button: 'skincare', code: 'BP_PROFILE_FILTER_SKINCARE', icon: BeautyImages.skincare_filter_icon_black },
  { button: 'makeup', code: 'BP_PROFILE_FILTER_MAKEUP', icon: BeautyImages.makeup_filter_icon_black },
] as const;

interface Props {
  activeButton: ActiveButton;
  /** Also called for the button that is already active. */
  didTapButton: (button: ActiveButton) => void;
}

export const ProfileFilterButtonRow = ({ activeButton, didTapButton }: Props) => (
  <SideScroll role="radiogroup" contentContainerStyle={styles.row}>
    {buttons.map(({ button, code, icon }) => {
      const isSelected = button === activeButton;
      const tint = isSelected ? Palette.accent : Palette.text;
      return (
        <Chip
          key={button}
          role="radio"
          label={say(code)}
          isSelected={isSelected}
          leading={icon && <AppImage source={icon()} tintColor={tint} style={styles.icon} />}
          onPress={() => didTapButton(button)}
          style={styles.chip}
        />
      );
    })}
  </SideScroll>
);

const styles = StyleSheet.create({
  row: { flexGrow: 1, paddingTop: Spacing.base, paddingHorizontal: Spacing.base, gap: Spacing.smaller },
  chip: { minWidth: 64, flexGrow: 1 },
  icon: { width: 18, height: 18 },
});
