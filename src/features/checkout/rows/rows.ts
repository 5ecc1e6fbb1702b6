import {
  CheckoutBillingAddress,
  CheckoutDeliveryMethod,
  CheckoutDeliveryOptions,
  CheckoutTimeslotmodule,
} from '@/features/delivery';
import { CheckoutMemberInfo } from '../member/CheckoutMemberInfo';
import { CheckoutGoGreenEmail } from '../modules/CheckoutGoGreenEmail';
import { OwnProducts, SupplierProducts, VirtualProducts } from '../modules/CheckoutProductList';
import { PaymentSelection, ReceiptSelection } from '../modules/CheckoutSelection';
import { CheckoutSmacModule } from '../modules/CheckoutSmacModule';
import { CheckoutTaxPayerInfo } from '../modules/CheckoutTaxPayerInfo';
import { CheckoutTncModule } from '../modules/CheckoutTncModule';
import type { Rows } from '../page/types';
import { GiftCardRedemption, PointRedemption, PrepayCardRedemption, VoucherRedemption } from '../redeem/redeem-rows';
import { PriceSummary } from './PriceSummary';

/** The component of each row. `row-order.ts` decides which of them a cart gets, and in which order. */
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
  goGreenEmail: CheckoutGoGreenEmail,
  taxPayerInfo: CheckoutTaxPayerInfo,
  memberInfo: CheckoutMemberInfo,

  // Redemptions
  pointRedemption: PointRedemption,
  eVoucher: VoucherRedemption,
  giftCard: GiftCardRedemption,
  prepayCard: PrepayCardRedemption,

  // Payment and what follows it
  paymentMethod: PaymentSelection,
  receipt: ReceiptSelection,
  cartInformationModule: PriceSummary,
  smacCard: CheckoutSmacModule,
  tnc: CheckoutTncModule,
};
