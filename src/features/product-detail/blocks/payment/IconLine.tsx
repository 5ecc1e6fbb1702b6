import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';

interface Props {
  icon: ImageSource | undefined;
  text: string;
  size?: number;
}

export const IconLine = ({ icon, text, size = 24 }: Props) => (
  <View style={styles.line}>
    {icon && (
      <AppImage
        source={icon}
        resizeMode="contain"
        style={{ width: Theme.zeplinSize(size), height: Theme.zeplinSize(size) }}
      />
    )}
    <CustomText variant="body" color="textSecondary" style={styles.text}>
      {text}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  text: { flex: 1 },
});
