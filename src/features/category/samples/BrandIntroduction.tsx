import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { CategoryBlogView } from '@/features/content';
import type { BrandDetail } from '@/records/catalogue';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Divider } from '@/ui/layout/Divider';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { openBrandList } from './open-brand-list';

/** The business may set a picture of its own for a tag. */
function Tag({ code, own }: { code: string; own: ImageSource }) {
  const uri = MessageCatalogue.getHeaderAndMessage(code);
  return uri ? <AppImage source={{ uri }} resizeMode="contain" style={styles.tag} /> : <AppImage source={own} />;
}

/** A placeholder for a picture that brands do not have yet. */
const PictureArea = ({ height, sign }: { height: number; sign?: ImageSource }) => (
  <View style={[styles.area, { height: zeplinSize(height) }]}>
    {sign && <AppImage source={sign} tintColor={Colors.coolGrey} style={styles.sign} />}
  </View>
);

/** Everything above a brand's products. */
export const BrandIntroduction = ({
  brand: { name = '', brandUrl, description, smallLoge },
}: {
  brand: BrandDetail;
}) => (
  <View style={styles.page}>
    <View style={styles.tags}>
      <Tag code="Member_Only" own={Images.icon_memberOnly()} />
      <Tag code="Only_at_Tolvary" own={Images.icon_onlyTolvary()} />
    </View>
    <PictureArea height={80} sign={Images.icon_arrow_right()} />
    <CustomTouchableOpacity role="link" hitSlop={12} onPress={openBrandList} style={styles.link}>
      <CustomText style={styles.linkText}>{I18n.translate('brand_detail_shopAll', { R1: name })}</CustomText>
      <AppImage source={Images.icon_arrow_right()} style={styles.arrow} />
    </CustomTouchableOpacity>
    <Divider />
    <View {...TestIds.testID(TestIds.brandLandingTextShopByRange)}>
      <SectionHeading title={I18n.translate('brand_detail_page_shop_by_range')} />
    </View>
    <PictureArea height={155} sign={Images.ic_clock()} />
    <SectionHeading title={I18n.translate('brand_detail_brand_story')}>
      <CustomText style={styles.all}>{I18n.translate('brand_detail_viewAll')}</CustomText>
    </SectionHeading>
    <AppImage source={{ uri: brandUrl }} style={styles.picture} />
    <CustomText style={styles.description}>{description}</CustomText>
    <Divider />
    <PictureArea height={247} sign={Images.ic_clock()} />
    <PictureArea height={80} sign={Images.ic_clock()} />
    <CategoryBlogView />
    <PictureArea height={80} />
    <Divider />
    <SectionHeading title={I18n.translate('brand_detail_best_seller')} />
    {smallLoge && <AppImage source={smallLoge} resizeMode="contain" style={styles.logo} />}
  </View>
);

const { zeplinSize } = Theme;
const { font12, font14 } = Typography.zeplin;
const styles = StyleSheet.create({
  page: { gap: zeplinSize(14), padding: zeplinSize(20) },
  tags: { flexDirection: 'row', justifyContent: 'flex-end', gap: zeplinSize(8) },
  tag: { width: zeplinSize(84), height: zeplinSize(22) },
  area: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacing.rounded.small,
    backgroundColor: Colors.whiteTwo,
  },
  sign: { width: zeplinSize(32), height: zeplinSize(32) },
  link: { flexDirection: 'row', alignItems: 'center' },
  linkText: { flex: 1, fontSize: font14, color: Colors.purpleBlue },
  arrow: { width: zeplinSize(14), height: zeplinSize(14) },
  all: { fontSize: font12, color: Colors.warmGrey },
  picture: { height: zeplinSize(144), borderRadius: Spacing.rounded.small },
  description: { fontSize: font14, color: Colors.brownishGrey },
  logo: { width: '100%', height: zeplinSize(80) },
});
