import type { MemberAddress } from './address';
import type { InvoiceOption } from './invoice';
import type { PriceRecord, ProductWsDTO, SubscriptionOffer } from './product';
import type { StoreRecord } from './store';

export interface AppliedPromotion {
  /** Compared as text. */
  promoNumber?: number | string;
  couponCode?: string;
  message?: string;
  amount?: PriceRecord;
  /** On a line: the promotion gives a free item. */
  isFreeItemReward?: boolean;
  longMessage?: string;
}

/** A coupon, voucher or code that the shopper applied to the bag. */
export interface AppliedVoucherDetail {
  /** "COUPON"; anything else is a voucher or code. */
  type?: string;
  /** "PROMOTION", "REFERRAL" or a voucher. */
  voucherType?: string;
  /** The key for removing it. */
  voucherCode?: string;
  code?: string;
  description?: string;
  voucherSourceType?: string;
}

/** Shipments of a cross-border order, in the order in which the bag numbers them. */
export const DeliveryBatchType = {
  BC_SHIPMENT: 'BC_SHIPMENT',
  MO_SHIPMENT: 'MO_SHIPMENT',
  NON_BC_SHIPMENT: 'NON_BC_SHIPMENT',
} as const;
export type DeliveryBatchType = keyof typeof DeliveryBatchType;

export interface DeliveryBatchMapping {
  key?: DeliveryBatchType;
  value?: number;
}

/** What one delivering party charges. */
export interface ConsignmentDelivery {
  /** Missing or without a name: the chain itself. */
  supplier?: { name?: string; code?: string };
  deliveryCharge?: PriceRecord;
  /** The amount missing for free delivery. */
  awayFreeDeliveryAmount?: PriceRecord;
  freeShipping?: boolean;
  /** In days, such as "7-14". */
  estimatedDeliveryTime?: string;
}

export interface BankDayPromotion {
  uid?: string;
  code?: string;
  description?: string;
  accountId?: string;
  subClubProgramName?: string;
  needEnrollment?: boolean;
  ableToEnroll?: boolean;
  supportedPaymentModesCode?: string[];
  supportedBanks?: { supportedCards?: { bankIdentificationNumber?: string }[] }[];
  banner?: { url?: string };
}

/** A choice of gift with purchase. */
export interface GwpPrintMessage {
  promoNumber?: number | string;
  gwpMessageEntity?: { product?: ProductWsDTO; haveStock?: boolean; selected?: boolean; quantity?: number };
}

/** A line of the bag or of an order. */
export interface OrderEntryWsDTO {
  /** Its number in its cart; errors refer to lines by it, as text. */
  entryNumber?: number;
  quantity?: number;
  product?: ProductWsDTO;
  basePrice?: PriceRecord;
  basePriceWithDiscount?: PriceRecord;
  totalPrice?: PriceRecord;
  totalBasePrice?: PriceRecord;
  totalDiscount?: PriceRecord;
  ovraReferencePriceData?: PriceRecord;
  appliedPromotions?: AppliedPromotion[];
  missedOfferMessages?: { title?: string; messages?: string[] }[];
  /** Delivered by its supplier, not by the chain. */
  isSDD?: boolean;
  supplier?: { name?: string; code?: string; remarks?: string };
  isZarnel2?: boolean;
  /** The live stream from which it was added. */
  videoId?: string;
  isGwp?: boolean;
  freeSample?: boolean;
  stampStatus?: string;
  isStockAvailable?: boolean;
  supportExpressDelivery?: boolean;
  insufficientStock?: boolean;
  isOutOfStockFreeGift?: boolean;
  preOrder?: boolean;
  ovraPreOrderStartDate?: string;
  ovraPreOrderEndDate?: string;
  ovraTaxPricePerQty?: PriceRecord;
  selectedSubscriptionOffer?: SubscriptionOffer;
  oneTimeSubscriptionQty?: number;
  flashSaleStartDate?: string;
  flashSaleEndDate?: string;
  deliveryBatchType?: DeliveryBatchType;
  /** Added by the app: what is left of a product that is short. */
  availableAmount?: string;
  /** Added by the app: selected on the save-for-later page. */
  isChecked?: boolean;
  /** Added by the app: from a mini-cart load, which only has quantities. */
  isMini?: boolean;
}

export interface DeliveryMode {
  code?: string;
  name?: string;
  type?: string;
  description?: string;
}

export interface DeliveryZone {
  code?: string;
  name?: string;
}

/** A delivery mode that the bag may use, in one zone. */
export interface ZoneDeliveryModeValue {
  deliveryMode?: DeliveryMode;
  zone?: DeliveryZone;
  zoneDeliveryModeValueName?: string;
  value?: PriceRecord;
  /** The countries that it delivers to. */
  supportedCrossBorderRegions?: { isocode?: string }[];
  /** Only an active one is offered in the bag. */
  active?: boolean;
}

/** The period in which a cart will arrive. */
export interface DeliveryEstimate {
  /** In the list of all modes: words joined by "_", such as "CVS_PICKUP". */
  deliveryModeType?: string;
  startDate?: string;
  endDate?: string;
}

export interface DeliveryModeList {
  zoneDeliveryModeValues?: ZoneDeliveryModeValue[];
}

/** One planned delivery of a subscription. */
export interface SubscriptionDelivery {
  /** "DD/MM/YYYY" */
  date?: string;
  quantity?: number;
  hasFreeGift?: boolean;
  hasVoucher?: boolean;
  /** Its number in the series, from 1. */
  phase?: number;
  amount?: PriceRecord;
}

export interface CartWsDTO {
  modifiedTime?: string;
  /** The id of a member's cart. */
  code?: string;
  /** The id of a guest's cart. */
  guid?: string;
  /** "SUBSCRIPTION" is an order that a subscription has created. The last two are not bags of the shopper. */
  cartUsage?: 'STANDARD' | 'EXPRESS' | 'SUBSCRIPTION_MASTER' | 'SUBSCRIPTION' | 'REDEMPTION' | 'SAVED';
  /** What is paid for where there are no products. */
  purchaseType?: 'RECHARGE' | 'E_GIFT_CARD' | 'MEMBER_CARD';
  type?: string;
  entries?: OrderEntryWsDTO[];
  totalUnitCount?: number;

  deliveryMode?: DeliveryMode;
  deliveryZone?: DeliveryZone;
  selectedZone?: DeliveryZone;
  zoneDeliveryModeValueName?: string;
  deliveryAddress?: MemberAddress;
  /** The billing address. */
  paymentAddress?: MemberAddress;
  /** Of an order: the time slot that was booked with it. */
  deliverySlotId?: string;
  zoneDeliveryModeSelectedDescription?: string;
  subscriptionTimeTableList?: SubscriptionDelivery[];
  pickupStore?: StoreRecord;
  orderCountry?: { isocode?: string };
  deliveryBatchMapping?: DeliveryBatchMapping[];
  consignmentDeliveries?: ConsignmentDelivery[];
  deliveryCost?: PriceRecord;
  /** The delivery fee before discounts, and the amount of the discount. */
  originalDeliveryCost?: PriceRecord;
  waivedDeliveryCost?: PriceRecord;
  freeDeliveryAmount?: PriceRecord;
  totalConsignmentAwayFreeDeliveryAmount?: PriceRecord;
  preOrderDeliveryDate?: string;

  amountToPay?: PriceRecord;
  /** The subtotal of Hong Kong. */
  amountToPaySubTotal?: PriceRecord;
  /** The subtotal of the other markets. */
  amountToPayWithoutDelivery?: PriceRecord;
  amountToPayRemainder?: PriceRecord;
  totalPrice?: PriceRecord;
  orderDiscounts?: PriceRecord;
  productDiscounts?: PriceRecord;
  totalDiscounts?: PriceRecord;
  totalTax?: PriceRecord;
  taxes?: { code?: string; percentValue?: number }[];
  ovraCouponAmount?: PriceRecord;
  ovraVoucherAmount?: PriceRecord;
  ovraTotalReferencePriceData?: PriceRecord;
  maxAllowedPayWithPointAmount?: PriceRecord;
  payWithPointsMoneyValue?: PriceRecord;
  redeemLoyaltyMoney?: PriceRecord;
  prepayCardPaidAmount?: PriceRecord;
  giftCardPaidAmount?: { payments?: { cardId?: string; amount?: PriceRecord }[]; total?: PriceRecord };

  appliedPromotions?: AppliedPromotion[];
  receivedPromotions?: AppliedPromotion[];
  /** Hong Kong and Taiwan. */
  appliedVoucherDetails?: AppliedVoucherDetail[];
  /** The other markets. */
  appliedOvraVouhcers?: AppliedVoucherDetail[];
  appliedVouchers?: AppliedVoucherDetail[];
  appliedBankDayPromotions?: BankDayPromotion[];
  pointPromotions?: AppliedPromotion[];
  gwpPrintMessages?: GwpPrintMessage[];
  eprescriptionCode?: string;
  /** Until when the prescription can be ordered. */
  expirationTime?: string;
  /** Since when the backend reserves stock for the cart. */
  stockReservedTime?: string;
  invoiceOption?: InvoiceOption;
  /** The number of a partner's card that earns points with this order. */
  externalMemberNumber?: string;
  customerGroupDiscountType?: string;

  paymentMode?: { code?: string; name?: string };
  paymentInfo?: { id?: string; cardNumber?: string; paymentMode?: { code?: string; name?: string } };
  selectedSubPaymentGateway?: string;

  // Added by the app: the cart's owner ("anonymous" for a guest), and its market
  userId?: string;
  baseSiteId?: string;
}

/** The result of a change to the bag. */
export interface CartModification {
  /** "success", "noStock", "maxOrderQuantityExceeded" or "fail". */
  statusCode?: string;
  quantity?: number;
  quantityAdded?: number;
  isGwp?: boolean;
  entry?: OrderEntryWsDTO;
}

export interface CartValidationError {
  msgCode?: string;
  message?: string;
  value?: string;
  /** Identifies lines: the keys are "entryNumber" and "availableAmount". */
  msgArgs?: { entry?: { key?: string; value?: string }[] };
}

export interface CartValidationResult {
  errors?: CartValidationError[];
}

/** A cart's delivery method, independent of the market's names. */
export type CurrentDeliveryMode = 'HD' | 'CC' | 'cvs' | 'SF_LOCKER' | 'XBORDER_HD' | 'XBORDER_SF';

/** The lines that one party delivers, as the bag lists them. */
export interface DeliveryGroup {
  /** The supplier's name, or "tolvary". */
  name: string;
  supplierRemark: string;
  code: string;
  isSDD?: boolean;
  entries: OrderEntryWsDTO[];
  deliveryfee: string;
  spendmoreEnjoyFree: string;
  spendmoreEnjoyFreeValue: number;
  isFree: boolean;
}

/** Photos of prescriptions, in base64. */
export interface PrescriptionList {
  prescription?: { code?: string; type?: string; data?: string }[];
}
