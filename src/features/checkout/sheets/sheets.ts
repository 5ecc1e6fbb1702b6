import type { ComponentType } from 'react';
import { CheckoutPaymentPasswordBottomSheet } from '@/features/wallet';
import type { RowProps } from '../page/types';
import { ConvenienceStoreSheet } from './ConvenienceStoreSheet';
import { PaymentSheet } from './PaymentSheet';
import { PromotionSheet } from './PromotionSheet';

/** Overlays of the page. All are always mounted; each is shown by `page.openSheet` or by its own state. */
export const sheets: Record<string, ComponentType<RowProps>> = {
  payment: PaymentSheet,
  password: CheckoutPaymentPasswordBottomSheet,
  promotion: PromotionSheet,
  cvs: ConvenienceStoreSheet,
};
