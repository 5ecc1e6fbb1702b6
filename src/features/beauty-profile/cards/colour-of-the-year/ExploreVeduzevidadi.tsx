/*
 * Shows products in a colour whose hex digits come from the message catalogue. The same digits are
 * sent to the service to find product codes and painted behind the card and its chip. Loading has
 * two steps, from colour to codes and from codes to full products, and the card appears only when
 * the second one yields something.
 */
import { StyleSheet, View } from 'react-native';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { ProductWsDTO } from '@/records/product';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { createProductsProvider } from '../../products/products-provider';
import { BeautyProfileService } from '../../service/beauty-profile-service';
import { ProfileCard } from '../ProfileCard';
import { Strip } from '../parts/Strip';
import { ProductColorOfYear } from './ProductColorOfYear';

async function loadProducts(colour: string): Promise<ProductWsDTO[]> {
  // Without a configured colour the service is not asked, and the empty result keeps the card
  // away.
  const answer = colour ? await BeautyProfileService.getColorOfTheYearProducts(colour) : null;
  // An entry that is null or has no code contributes an empty array, which flatMap drops, so only
  // real codes remain.
  const codes = answer?.products.flatMap((entry) => entry?.target_prod_code ?? []) ?? [];
  return codes.length > 0 ? createProductsProvider().getProducts({ codes }) : [];
}

/** The year's trend colour as a paint chip, and products in that colour. Without products there is no card. */
export function ExploreVeduzevidadi() {
  // Called below without its object, so getMessage must not depend on this.
  const { getMessage } = MessageCatalogue;
  const digits = getMessage('BP_COLOR_OF_YEAR');
  const { data = [] } = useLoad(() => loadProducts(digits));
  // Covers the time before products have arrived as well as an empty result. It stands after
  // useLoad, since a hook may not be skipped between renders.
  if (data.length === 0) return null;
  const paint = { backgroundColor: `#${digits}` };
  // The messages hold bare digits and the # is added here; without a configured colour the text is
  // white, #FFFFFF.
  const ink = { color: `#${getMessage('BP_COLOR_OF_YEAR_TITLE_COLOR') || 'FFFFFF'}` };
  return (
    <ProfileCard testID="colour-of-the-year-card" style={paint}>
      <CustomText role="heading" variant="title" style={ink}>
        {getMessage('BP_EXPLORE_VEDUZEVIDADI_TITLE')}
      </CustomText>
      <Strip>
        <View style={styles.chip}>
          <View style={[styles.paint, paint]}>
            <CustomText variant="caption" style={ink}>
              {getMessage('BP_COLOR_OF_YEAR_TITLE')}
            </CustomText>
            <CustomText variant="title" style={ink}>
              {getMessage('BP_COLOR_OF_YEAR_TITLE2')}
            </CustomText>
          </View>
          <View style={styles.label}>
            <CustomText variant="heading" numberOfLines={2}>
              {getMessage('BP_COLOR_OF_YEAR_SUB_TITLE')}
            </CustomText>
            <CustomText variant="caption" color="textSecondary">
              {getMessage('BP_COLOR_OF_YEAR_SUB_TITLE_NO')}
            </CustomText>
          </View>
        </View>
        <View style={styles.divider} />
        {data.map((product, index) => (
          <ProductColorOfYear key={product.code} product={product} productIndex={index} />
        ))}
      </Strip>
    </ProfileCard>
  );
}

const styles = StyleSheet.create({
  chip: {
    width: Theme.zeplinSize(124),
    padding: Spacing.smallest,
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Palette.surface,
  },
  paint: { flex: 1, padding: Spacing.smaller, borderRadius: Spacing.smallest },
  label: { padding: Spacing.smaller },
  divider: { width: 1, marginVertical: Spacing.larger, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});
