import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { Rows } from '../../layout/row-order';
import { CheckStockBtnModule } from './CheckStockBtnModule';
import { DaysLeftModule } from './DaysLeftModule';
import { FlashSaleCountDownModule } from './FlashSaleCountDownModule';
import { PriceInfoModule } from './PriceInfoModule';

export const priceRows: Rows = {
  flashSaleCountdown: { Block: FlashSaleCountDownModule, when: ({ setting }) => setting.isFlashSale },
  price: { Block: PriceInfoModule },
  estampDaysLeft: { Block: DaysLeftModule, when: ({ data }) => data.pdpEstampData?.[0] !== undefined },
  checkStock: { Block: CheckStockBtnModule, when: () => Boolean(BuConfigFlags.isStoreStockAvailabilityEnabled()) },
};
