import type { Row } from '../page/types';

/** The page from top to bottom. The header with the four tabs is between `top` and `product`. */
export const rowOrder = {
  top: ['images'],
  product: [
    'flashSaleCountdown',
    'price',
    'estampDaysLeft',
    'reviewAndShare',
    'colour',
    'size',
    'tryOnShade',
    'tryOnHair',
    'foundation',
    'promotions',
    'redemption',
    'subscription',
    'subscriptionOffers',
    'paymentTips',
    'instalments',
    'bankInstalments',
    'expressDelivery',
    'delivery',
    'checkStock',
    'supplierDelivery',
    'brand',
  ],
  review: ['rating'],
  description: ['description', 'howToEnjoy', 'aboutThisShop'],
  recommendations: [
    'boughtTogether',
    'complementary',
    'comboSet',
    'productRecommendation',
    'substitutes',
    'browsing',
    'relatedTags',
    'relatedKeywords',
    'whyNotTry',
    'insiderPurchased',
    'insiderSimilar',
    'youMayAlsoLike',
  ],
} as const;

export type RowId = (typeof rowOrder)[keyof typeof rowOrder][number];

/** The rows of one folder of blocks. */
export type Rows = Partial<Record<RowId, Row>>;
