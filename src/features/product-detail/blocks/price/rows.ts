import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import type { Rows } from '../../layout/row-order';
import { CheckStockBtnModule } from './CheckStockBtnModule';
import { DaysLeftModule } from './DaysLeftModule';
import { FlashSaleCountDownModule } from './FlashSaleCountDownModule';
import { PriceInfoModule } from './PriceInfoModule';

/** Stores have neither what a supplier sends nor what is e-mailed. */
const isInStores = (variant: ProductWsDTO) =>
  !ProductUtils.getIsSDD(variant) && !ProductUtils.getIsVirtualProduct(variant);

export const priceRows: Rows = {
  flashSaleCountdown: { Block: FlashSaleCountDownModule, when: ({ setting }) => setting.isFlashSale },
  price: { Block: PriceInfoModule },
  estampDaysLeft: { Block: DaysLeftModule, when: ({ data }) => data.pdpEstampData?.[0] !== undefined },
  checkStock: {
    Block: CheckStockBtnModule,
    when: ({ variant }) => Boolean(BuConfigFlags.isStoreStockAvailabilityEnabled()) && isInStores(variant),
  },
};
