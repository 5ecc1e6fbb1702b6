import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/i18n';
import { AppImage } from './AppImage';
import { CustomText } from './CustomText';
import { Colors, Theme, Typography } from './design-tokens';
import type { ImageSource } from './image-source';
import { Images } from './images';

interface Props {
  emptyText?: string;
  imageSource?: ImageSource;
}

/** Lies over a page that has nothing to list. Touches go through to the page's controls. */
export function EmptyPage({
  emptyText = I18n.translate('empty_page_title'),
  imageSource = Images.coupon_empty_icon(),
}: Props) {
  return (
    <View style={styles.page}>
      <AppImage source={imageSource} style={styles.picture} resizeMode="contain" />
      <CustomText style={styles.text}>{emptyText}</CustomText>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  page: {
    position: 'absolute',
    top: zeplinSize(50),
    bottom: 0,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  picture: { width: zeplinSize(200), height: zeplinSize(200) },
  text: {
    marginTop: zeplinSize(12),
    paddingHorizontal: zeplinSize(32),
    fontSize: Typography.zeplin.font16,
    color: Colors.brownishGrey,
    textAlign: 'center',
  },
});
