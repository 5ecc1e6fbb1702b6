import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const focusTabBar = () => document.querySelector<HTMLElement>('#tab-bar [aria-selected=true]')?.focus();

/** The first stop of the Tab key, visible only while focused: the tab bar comes after the home's endless list. */
export function SkipLink() {
  const [isFocused, setFocused] = useState(false);
  return (
    <CustomTouchableOpacity
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      onPress={focusTabBar}
      style={[styles.button, !isFocused && styles.unseen]}
    >
      <CustomText variant="bodyStrong">{I18n.translate('shell_skipToTabs')}</CustomText>
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    left: 0,
    padding: Spacing.small,
    backgroundColor: Palette.surface,
  },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
