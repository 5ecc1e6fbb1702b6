import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ProductUtils } from '@/rules/product/product-utils';
import type { Rows } from '../../layout/row-order';
import { DeliveryInfoModule } from './DeliveryInfoModule';
import { ExpressDeliveryMessageModel } from './ExpressDeliveryMessageModel';

export const deliveryRows: Rows = {
  expressDelivery: {
    Block: ExpressDeliveryMessageModel,
    when: ({ variant }) => Boolean(BuConfigFlags.isPDPExpressVipEnable()) && ProductUtils.goesByExpress(variant),
  },
  delivery: { Block: DeliveryInfoModule, when: ({ variant }) => !ProductUtils.getIsVirtualProduct(variant) },
};
