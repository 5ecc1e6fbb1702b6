import { StyleSheet } from 'react-native';
import { CustomTouchableOpacity, type CustomTouchableOpacityProps } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Colors, Theme } from '@/ui/tokens/design-tokens';

interface Props extends Omit<CustomTouchableOpacityProps, 'style' | 'children'> {
  'aria-label': string;
  picture: ImageSource;
  side?: 'left' | 'right';
}

/** A button at the edge of the home, as wide as the page's margin: it must not cover prices and buttons. */
export const EdgeButton = ({ picture, side = 'right', ...others }: Props) => (
  <CustomTouchableOpacity {...others} style={[styles.tab, styles[side]]}>
    <AppImage source={picture} resizeMode="contain" style={styles.picture} />
  </CustomTouchableOpacity>
);

const { zeplinSize } = Theme;
const RADIUS = zeplinSize(12);
const styles = StyleSheet.create({
  tab: {
    width: zeplinSize(16),
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px rgba(12, 51, 58, 0.3)',
  },
  left: { borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
  right: { borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  picture: { width: zeplinSize(14), height: zeplinSize(14) },
});
