import type { ComponentType } from 'react';
import { lazyComponent } from '@/ui/states/lazy-component';
import type { PaymentSheetProps } from './types';

/** Draw it for as long as it is open; its code comes when it first is. */
export const CheckoutPaymentBottomSheet: ComponentType<PaymentSheetProps> = lazyComponent(
  () => import('./CheckoutPaymentBottomSheet'),
);
