import {
  CheckoutBillingAddress,
  CheckoutDeliveryMethod,
  CheckoutDeliveryOptions,
  CheckoutTimeslotmodule,
} from '@/features/delivery';
import type { Rows } from '../page/types';
import { OwnProducts, SupplierProducts, VirtualProducts } from '../products/CheckoutProductList';
import { PriceSummary } from '../products/PriceSummary';
import { CheckoutTaxPayerInfo } from '../tax-payer/CheckoutTaxPayerInfo';
import { PaymentMethodRow } from './PaymentMethodRow';

/** What draws each row. `row-order.ts` says which of them a cart gets, and in which order. */
export const rows: Rows = {
  // Products
  tolvaryDelivery: OwnProducts,
  supplierDelivery: SupplierProducts,
  virtualProductDelivery: VirtualProducts,

  // Delivery
  deliveryMethod: CheckoutDeliveryMethod,
  billingAddress: CheckoutBillingAddress,
  deliveryOptions: CheckoutDeliveryOptions,
  timeslot: CheckoutTimeslotmodule,

  // The member
  taxPayerInfo: CheckoutTaxPayerInfo,

  // Redemptions

  // Payment and what follows it
  paymentMethod: PaymentMethodRow,
  cartInformationModule: PriceSummary,
};
