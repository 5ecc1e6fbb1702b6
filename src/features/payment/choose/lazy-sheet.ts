import type { ComponentType } from 'react';
import { lazyComponent } from '@/ui/states/lazy-component';
import type { PaymentSheetProps } from './types';

export const loadSheet = () => import('./CheckoutPaymentBottomSheet');

/** Render it for as long as it is open; its code is loaded at the first time. */
export const CheckoutPaymentBottomSheet: ComponentType<PaymentSheetProps> = lazyComponent(loadSheet);
