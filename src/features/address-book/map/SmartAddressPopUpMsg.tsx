import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { PinStatus } from './use-pinned-place';

const warnings: Partial<Record<PinStatus, string>> = {
  notServed: 'smart_address_map_view_not_serve_warning',
  failed: 'smart_address_map_view_lookup_failed',
};

/** Covers the top of the map: explains how to use it, or why the pin cannot stay where it is. */
export function SmartAddressPopUpMsg({ status }: { status: PinStatus }) {
  const warning = warnings[status];
  return (
    <View aria-live="polite" style={[styles.banner, Boolean(warning) && styles.warning]}>
      {Boolean(warning) && (
        <AppImage source={Images.mapViewWarning()} tintColor={Palette.warning} style={styles.icon} />
      )}
      <CustomText variant="body" color={warning ? 'warning' : 'accent'} style={styles.text}>
        {I18n.translate(warning ?? 'smart_address_map_view_move_pin_pop_up')}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: Spacing.smaller,
    left: Spacing.smaller,
    // Clear of the map's zoom buttons.
    right: Spacing.touch + Spacing.base,
    paddingVertical: Spacing.smaller,
    paddingHorizontal: Spacing.small,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smaller,
    borderRadius: Spacing.rounded.smaller,
    backgroundColor: Palette.accentTint,
    pointerEvents: 'none',
  },
  warning: { backgroundColor: Palette.warningTint },
  icon: { width: 20, height: 20 },
  text: { flexShrink: 1 },
});
