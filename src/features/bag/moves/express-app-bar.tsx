import { StyleSheet } from 'react-native';
import { expressModeIcon } from '@/rules/bag/delivery-pictures';
import type { AppBarProps } from '@/ui/layout/AppBar';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Colors, Spacing } from '@/ui/tokens/design-tokens';

/** The colour and the logo of the express bag's top bar. */
export function expressAppBar(): AppBarProps {
  const logo = expressModeIcon('express_logo');
  return {
    bgColor: Colors.expressLayoutThemeBlue,
    showLine: false,
    customView: logo && <AppImage source={Images[logo]()} style={styles.logo} />,
  };
}

const styles = StyleSheet.create({ logo: { width: 24, height: 24, marginRight: Spacing.smaller } });
