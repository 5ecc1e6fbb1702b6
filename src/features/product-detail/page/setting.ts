import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { MultiBuyRecord, ProductWsDTO, StockRecord } from '@/records/product';
import type { PdpSetting } from './types';

interface Facts {
  variant: ProductWsDTO;
  stock?: StockRecord;
  multiBuy?: MultiBuyRecord;
  isExpressMode?: boolean;
}

export const isSoldOut = (stock: StockRecord | undefined): boolean => stock?.stockLevelStatus === 'outOfStock';

export function settingOf({ variant, stock, multiBuy, isExpressMode }: Facts): PdpSetting {
  const sale = variant.flashSalePrice;
  return {
    isSoldout: isSoldOut(stock),
    isQuantityDiscount: Boolean(multiBuy?.ovraMultiBuyPromotionList?.length),
    isSubscribe: Boolean(
      BuConfigFlags.isSubscriptionEnable() && isExpressMode === false && variant.subscriptionOfferList?.length,
    ),
    isFlashSale: sale?.startDate !== undefined && sale.endDate !== undefined,
    isAdultsOnly: Boolean(variant.ovraIsAdultOnly),
    isPreOrder: Boolean(variant.preOrder && BuConfigFlags.isPreOrderEnable()),
    isPrescription: Boolean(variant.ovraPrescription),
  };
}
