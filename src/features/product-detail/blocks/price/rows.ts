import { ProductUtils } from '@/rules/product/product-utils';
import type { Rows } from '../../layout/row-order';
import { CheckStockBtnModule } from './CheckStockBtnModule';
import { DaysLeftModule } from './DaysLeftModule';
import { FlashSaleCountDownModule } from './FlashSaleCountDownModule';
import { PriceInfoModule } from './PriceInfoModule';
import { hasStoreStock } from './price-rules';

export const priceRows: Rows = {
  flashSaleCountdown: { Block: FlashSaleCountDownModule, when: ({ setting }) => setting.isFlashSale },
  price: {
    Block: PriceInfoModule,
    isLoading: ({ data }) => !data.pdpInitDone && !(data.pdpMutilBuy && data.pdpPromotionTags),
  },
  estampDaysLeft: {
    Block: DaysLeftModule,
    when: ({ data }) => data.pdpEstampData?.[0] !== undefined,
    isLoading: ({ variant, data }) =>
      !data.pdpInitDone && !data.pdpEstampData && ProductUtils.isEstampRedemptionEnable(variant),
  },
  checkStock: { Block: CheckStockBtnModule, when: ({ variant }) => hasStoreStock(variant) },
};
