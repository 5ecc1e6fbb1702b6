import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { marketFacts } from '@/config/market-facts';
import { useSaleClock } from '@/features/product-lists';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Rating } from '@/ui/inputs/Rating';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, TextStyles } from '@/ui/tokens/design-tokens';
import { GradientFrame } from '../recommendations/GradientFrame';
import { fullNameOf, ProductPicture } from '../recommendations/ProductPicture';
import { type Compared, ingredientsOf } from './comparison';

/** Rows keep their height when they are empty, so that cards stay aligned. */
const Fact = ({ children }: { children?: ReactNode }) => <View style={styles.fact}>{children}</View>;

function Price({ product }: { product: ProductWsDTO }) {
  useSaleClock(product.flashSalePrice);
  const percentage = ProductUtils.getMarkDownPricePercentage(product);
  const before = ProductUtils.isShowRrp() ? ProductUtils.getPDPMarkDownPrice(product) : '';
  return (
    <View style={styles.price}>
      <View style={styles.amounts}>
        <CustomText variant="bodyStrong" color={percentage ? 'price' : 'text'}>
          {ProductUtils.getPDPCurrentPrice(product)}
        </CustomText>
        {!!percentage && (
          <CustomText variant="tag" color="price" numberOfLines={1} style={styles.shrinks}>
            {I18n.translate('pdp_discount_percentage_off', { R1: percentage })}
          </CustomText>
        )}
      </View>
      {!!before && (
        <CustomText variant="tag" color="textMuted" numberOfLines={1}>
          {`${I18n.translate('recommendation_product_original_price_title')} ${before}`}
        </CustomText>
      )}
    </View>
  );
}

function memberSign() {
  if (!marketFacts().hasPointrove) return Images.iconMemberPrice();
  const uri = MessageCatalogue.getMessage('PDP_RECOMMENDATION_ICON');
  return uri ? { uri } : Images.icon_pointrove();
}

function MemberPrice({ product }: { product: ProductWsDTO }) {
  const price = ProductUtils.getPDPMemberPrice(product);
  if (!price) return <Fact />;
  return (
    <Fact>
      <AppImage
        source={memberSign()}
        aria-label={I18n.translate('recommendation_member_price')}
        resizeMode="contain"
        style={styles.sign}
      />
      <CustomText variant="captionStrong" color="accent" numberOfLines={1}>
        {price}
      </CustomText>
    </Fact>
  );
}

interface Props extends Compared {
  width: number;
  /** The product whose page the shopper is on. */
  isCurrent?: boolean;
  /** Also keeps the row's height for a product without a member price, where cards stand side by side. */
  hasMemberRow: boolean;
  showsIngredients?: boolean;
  onPress?: () => void;
}

/** The criteria for a comparison. */
export function ComparisonCard({ product, reviews, width, isCurrent, hasMemberRow, showsIngredients, onPress }: Props) {
  const ingredients = showsIngredients && ingredientsOf(product);
  const card = (
    <GradientFrame isPlain={!isCurrent} style={[styles.card, { width: width - 4 }]}>
      <View style={styles.top}>
        <CustomText variant="captionStrong" color="accent" numberOfLines={1} style={styles.shrinks}>
          {isCurrent ? I18n.translate('recommendation_level3_current_title') : ''}
        </CustomText>
        {onPress && <AppImage source={Images.icon_search_grey()} style={styles.magnifier} />}
      </View>
      <ProductPicture product={product} side={width - 4 - Spacing.smaller * 2} />
      <CustomText variant="caption" numberOfLines={2} style={styles.name}>
        {ProductUtils.getPDPProductName(product)}
      </CustomText>
      <Price product={product} />
      {hasMemberRow && <MemberPrice product={product} />}
      <Fact>
        <CustomText variant="caption" numberOfLines={1}>
          {product.contentSizeUnit}
        </CustomText>
      </Fact>
      <Fact>
        <Rating number={ProductUtils.getPDPRating(product)} />
        <CustomText variant="caption" color="textMuted">{`(${reviews})`}</CustomText>
      </Fact>
      {!!ingredients && (
        <View style={styles.ingredients}>
          <CustomText variant="captionStrong">{I18n.translate('pdp_description_ovraIngredients')}</CustomText>
          <CustomText variant="caption" color="textSecondary">
            {ingredients}
          </CustomText>
        </View>
      )}
    </GradientFrame>
  );
  if (!onPress) return card;
  return (
    <CustomTouchableOpacity role="link" aria-label={fullNameOf(product)} onPress={onPress} style={styles.link}>
      {card}
    </CustomTouchableOpacity>
  );
}

const line = { borderTopWidth: 1, borderTopColor: Palette.divider };
const styles = StyleSheet.create({
  link: { flexDirection: 'row' },
  card: { paddingHorizontal: Spacing.smaller },
  top: { height: 30, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  magnifier: { width: 16, height: 16 },
  name: { minHeight: (TextStyles.caption.lineHeight ?? 0) * 2, marginVertical: Spacing.smaller },
  price: { ...line, height: 52, justifyContent: 'center' },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Spacing.smallest },
  shrinks: { flexShrink: 1 },
  fact: { ...line, height: 34, flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  sign: { width: 18, height: 18 },
  ingredients: { ...line, paddingVertical: Spacing.smaller, gap: 2 },
});
