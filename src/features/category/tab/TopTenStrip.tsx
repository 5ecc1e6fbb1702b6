import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { type Impressions, openRecommended } from '@/flows/recommended-products';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Skeleton, SkeletonBox } from '@/ui/states/Skeleton';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { TopTen } from './top-ten';

const badges = [
  Images.category_purchased_top1,
  Images.category_purchased_top2,
  Images.category_purchased_top3,
  Images.category_purchased_top4,
  Images.category_purchased_top5,
  Images.category_purchased_top6,
  Images.category_purchased_top7,
  Images.category_purchased_top8,
  Images.category_purchased_top9,
  Images.category_purchased_top10,
];

interface Props extends Partial<TopTen> {
  categoryName?: string;
  /** Kept by the page: a product counts once, in whatever category it is seen. */
  impressions: Impressions;
}

const Places = () => (
  <Skeleton style={styles.places}>
    {[1, 2, 3, 4].map((place) => (
      <View key={place} style={styles.cell}>
        <SkeletonBox width={PICTURE} height={PICTURE} />
      </View>
    ))}
  </Skeleton>
);

/** The ten products that customers of the category buy most. While they load, their space is reserved. */
export function TopTenStrip({ products, recommendation, categoryName, impressions }: Props) {
  return (
    <View style={styles.strip}>
      <View style={styles.heading}>
        <AppImage source={Images.category_purchased_title()} resizeMode="contain" style={styles.sign} />
        <CustomText role="heading" numberOfLines={2} style={styles.title}>
          {`${I18n.translate('top_10_purchased')} · ${categoryName ?? ''}`}
        </CustomText>
      </View>
      <SideScroll
        onDragEnd={(offset) => impressions.report(offset, CELL, products ?? [], recommendation)}
        contentContainerStyle={styles.row}
      >
        {!products && <Places />}
        {products?.slice(0, badges.length).map((product, at) => {
          const uri = ProductUtils.getPDPProductCoverImage(product);
          const badge = badges[at];
          return (
            <CustomTouchableOpacity
              key={product.code}
              role="link"
              aria-label={`${at + 1}. ${product.name ?? ''}`}
              onPress={() => openRecommended(product, recommendation)}
              style={styles.cell}
            >
              <AppImage
                source={uri ? { uri } : Images.icon_default_square()}
                resizeMode="cover"
                style={styles.picture}
              />
              {badge && <AppImage source={badge()} resizeMode="contain" style={styles.badge} />}
            </CustomTouchableOpacity>
          );
        })}
      </SideScroll>
    </View>
  );
}

const { zeplinSize } = Theme;
/** Width of a product with the space beside it. */
const CELL = zeplinSize(76);
const PICTURE = zeplinSize(60);
const styles = StyleSheet.create({
  strip: { marginTop: zeplinSize(16) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(6) },
  sign: { height: zeplinSize(18) },
  title: { flex: 1, fontSize: Typography.zeplin.font14, fontFamily: Typography.fontFamily.medium, color: Colors.black },
  row: { paddingTop: zeplinSize(10), paddingHorizontal: zeplinSize(5) },
  places: { flexDirection: 'row' },
  cell: { width: CELL, paddingTop: zeplinSize(6), paddingLeft: zeplinSize(8) },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Colors.whiteTwo,
  },
  badge: { position: 'absolute', top: 0, left: 0, width: zeplinSize(24), height: zeplinSize(24) },
});
