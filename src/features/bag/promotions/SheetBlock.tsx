import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  title: string;
  icon?: ImageSource;
  children: ReactNode;
}

/** One kind of promotion in the sheet. */
export const SheetBlock = ({ title, icon, children }: Props) => (
  <View style={styles.block}>
    <View style={styles.head}>
      {icon && <AppImage source={icon} resizeMode="contain" style={styles.icon} />}
      <CustomText role="heading" variant="bodyStrong" style={styles.title}>
        {title}
      </CustomText>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: Spacing.smaller },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  icon: { width: 24, height: 24 },
  title: { flex: 1 },
});
