import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { HostPicture } from './HostPicture';

interface Props {
  name?: string;
  picture?: string;
  caption: string;
  onPress: () => void;
}

/** A row that opens a host's profile. */
export const HostRow = ({ name, picture, caption, onPress }: Props) => (
  <CustomTouchableOpacity role="link" onPress={onPress} style={styles.row}>
    <HostPicture address={picture} />
    <View style={styles.words}>
      <CustomText variant="bodyStrong">{name}</CustomText>
      <CustomText variant="caption" color="textMuted">
        {caption}
      </CustomText>
    </View>
    <AppImage source={Images.icon_liveStreaming_right()} tintColor={Palette.textMuted} style={styles.arrow} />
  </CustomTouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    paddingVertical: Spacing.small,
    paddingHorizontal: Spacing.base,
    borderBottomWidth: 1,
    borderColor: Palette.divider,
  },
  words: { flex: 1 },
  arrow: { width: 16, height: 16 },
});
