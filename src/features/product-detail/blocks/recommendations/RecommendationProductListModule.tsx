import { useMemo } from 'react';
import { I18n } from '@/config/language/i18n';
import type { ProductProps } from '@/features/product-lists';
import type { BlockProps } from '../../page/types';
import { type RecommenderId, resultOf } from './load-recommendations';
import { ProductStrip } from './ProductStrip';
import { sortAsRecommended } from './recommendation-rules';

const strips = {
  COMPLEMENTARY_PRODUCT: { id: 'ComplementaryProductRecommendation', titleKey: 'recommendation_complementary_title' },
  COMBO_SET_IDENTIFICATION: { id: 'ComboSetIdentification', titleKey: 'recommendation_comboSet_title' },
  SUBSTITUTIONAL_PRODUCT: { id: 'SubstitutionalProduct', titleKey: 'recommendation_substitutional_title' },
} satisfies Record<string, { id: RecommenderId; titleKey: string }>;

type LayoutType = keyof typeof strips;

/** These strips only open a product. */
const tile: ProductProps = { isDisableCartButton: true, isDisableHeartIcon: true, isDisableNotifyIcon: true };

/** The strip of one of the recommenders that rank their products. */
export function RecommendationProductListModule({ page, layoutType }: BlockProps & { layoutType: LayoutType }) {
  const { id, titleKey } = strips[layoutType];
  const result = resultOf(page, id);
  const products = useMemo(() => sortAsRecommended(result?.codes, result?.data), [result]);
  if (products.length === 0) return null;
  return (
    <ProductStrip
      title={I18n.translate(titleKey)}
      products={products}
      recommendInfo={result?.recommendInfo}
      tile={tile}
      countsAt="rest"
    />
  );
}
