import { StyleSheet, View } from 'react-native';
import { asList } from '@/basics/as-list';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { openProduct, productPicture } from '../cards/parts/product-link';
import {
  getFoundationFinderProducts,
  getGlowscanProducts,
  getSeasonalProducts,
  getTintlyProducts,
} from '../products/card-products';
import { createProductsProvider } from '../products/products-provider';
import type { BeautyProfileHomeCard } from './home-cards';

const routineSteps = ['cleanse', 'tone', 'mask', 'activate', 'moisturize', 'protect', 'supplement'] as const;

function loadProducts({ key, data, glowscanStep }: BeautyProfileHomeCard) {
  const provider = createProductsProvider();
  const codes = Object.fromEntries(
    Object.entries(data.products ?? {}).map(([list, products]) => [
      list,
      asList(products).flatMap(({ sku }) => sku ?? []),
    ]),
  );
  if (key === 'foundation') return getFoundationFinderProducts(provider, codes);
  if (key === 'seasonal') return getSeasonalProducts(provider, codes);
  if (key === 'tintly') return getTintlyProducts(provider, codes.viewed);
  const codesByStep = Object.fromEntries(routineSteps.map((step) => [step, data[step]?.sku]));
  return getGlowscanProducts(provider, codesByStep, glowscanStep);
}

interface Props {
  beautyProfieData: BeautyProfileHomeCard;
  onPress: () => void;
}

/** The summary of one service, with up to two of its products. */
export function BeautyProfileSummarySubBox({ beautyProfieData: card, onPress }: Props) {
  const products = useLoad(() => loadProducts(card)).data ?? [];
  const list = { listId: 'Innovation', listName: `beauty_profile_home_${card.key}` };
  const skinTone = card.data.profile?.skinTone;
  return (
    <View testID={`beautyResult-${card.key}`} style={styles.box}>
      {!!card.summaryBackgroundUri && (
        <AppImage source={{ uri: card.summaryBackgroundUri }} style={StyleSheet.absoluteFill} />
      )}
      <CustomTouchableOpacity onPress={onPress} style={styles.result}>
        {!!card.summaryIconUri && (
          <AppImage source={{ uri: card.summaryIconUri }} resizeMode="contain" style={styles.icon} />
        )}
        <View style={styles.words}>
          <View style={styles.line}>
            {!!card.summaryTitleIconUri && <AppImage source={{ uri: card.summaryTitleIconUri }} style={styles.mark} />}
            <CustomText variant="bodyStrong" style={styles.words}>
              {card.summaryTitle}
            </CustomText>
          </View>
          <CustomText variant="caption" color="textSecondary">
            {card.summaryDescription}
          </CustomText>
          {!!card.summaryDescription2 && (
            <View style={styles.line}>
              {!!skinTone && <View style={[styles.mark, { backgroundColor: skinTone }]} />}
              <CustomText variant="captionStrong">{card.summaryDescription2}</CustomText>
            </View>
          )}
        </View>
      </CustomTouchableOpacity>
      {products.map((product, index) => (
        <CustomTouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: two shades may be of one product
          key={index}
          role="link"
          aria-label={product.name}
          onPress={() => openProduct(product, index, list)}
          style={styles.product}
        >
          <AppImage source={productPicture(product)} style={styles.picture} />
        </CustomTouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 76,
    padding: Spacing.smaller,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    overflow: 'hidden',
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.page,
  },
  result: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  icon: { width: 40, height: 40 },
  words: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  mark: { width: 14, height: 14, borderRadius: 7 },
  product: { borderRadius: 10, backgroundColor: Palette.surface, boxShadow: '0 2px 6px rgba(12, 51, 58, 0.14)' },
  picture: { width: 48, height: 48, borderRadius: 10 },
});
