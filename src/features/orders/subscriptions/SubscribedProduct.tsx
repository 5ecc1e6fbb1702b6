import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';

interface Props {
  picture: string | undefined;
  name: string | undefined;
  onPress: () => void;
  /** Lines below the name. */
  children: ReactNode;
}

/** The header of a subscription's card. */
export const SubscribedProduct = ({ picture, name, onPress, children }: Props) => (
  <CustomTouchableOpacity role="link" onPress={onPress} style={styles.row}>
    <AppImage
      source={picture ? { uri: picture } : Images.icon_default_square()}
      resizeMode="contain"
      style={styles.picture}
    />
    <View style={styles.texts}>
      <CustomText variant="bodyStrong">{name}</CustomText>
      {children}
    </View>
  </CustomTouchableOpacity>
);

const PICTURE = Theme.zeplinSize(72);
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.small },
  picture: { width: PICTURE, height: PICTURE, borderRadius: Spacing.rounded.tiny, backgroundColor: Palette.page },
  texts: { flex: 1, gap: 2 },
});
