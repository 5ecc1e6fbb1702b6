import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  icon: ImageSource;
  onPress(): unknown;
  /** Its texts are the button's name. */
  children: ReactNode;
  testID: string;
}

/** A card of the checkout with the current choice; a press opens the page that changes it. */
export const RowButton = ({ icon, onPress, children, testID }: Props) => (
  <CustomTouchableOpacity testID={testID} onPress={() => onPress()} style={styles.row}>
    <AppImage source={icon} resizeMode="contain" style={styles.icon} />
    <View style={styles.texts}>{children}</View>
    <AppImage source={Images.icon_arrow_gray()} style={styles.chevron} />
  </CustomTouchableOpacity>
);

const styles = StyleSheet.create({
  row: { minHeight: Spacing.touch, flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
  chevron: { width: 16, height: 16 },
});
