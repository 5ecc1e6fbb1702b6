import type { ComponentType } from 'react';
import { CheckoutPaymentPasswordBottomSheet } from '@/features/wallet';
import type { RowProps } from '../page/types';
import { ConvenienceStoreSheet } from './ConvenienceStoreSheet';
import { PaymentSheet } from './PaymentSheet';
import { PromotionSheet } from './PromotionSheet';

/** What lies over the page. All are always drawn; each shows itself by `page.openSheet` or by a state of its own. */
export const sheets: Record<string, ComponentType<RowProps>> = {
  payment: PaymentSheet,
  password: CheckoutPaymentPasswordBottomSheet,
  promotion: PromotionSheet,
  cvs: ConvenienceStoreSheet,
};
