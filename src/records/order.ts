import type { MemberAddress } from './address';
import type { CartWsDTO, ConsignmentDelivery, DeliveryMode, OrderEntryWsDTO } from './cart';
import type { PriceRecord } from './product';

/** A line of an order. */
export interface OrderedEntryWsDTO extends OrderEntryWsDTO {
  /** The carrier of a supplier's shipment. */
  carrierName?: string;
  /** "success" or "processing", in any letter case. */
  returnStatus?: string;
}

export interface ConsignmentEntry {
  orderEntry?: OrderedEntryWsDTO;
  quantity?: number;
  shippedQuantity?: number;
}

/** A shipment of an order. */
export interface Consignment {
  status?: string;
  /** Set when a supplier ships it. */
  supplierCode?: string;
  supplierName?: string;
  trackingID?: string;
  trackingUrl?: string;
  shippingDate?: string;
  extractTime?: string;
  readyForPickUpDate?: string;
  entries?: ConsignmentEntry[];
}

export interface ReturnRequest {
  status?: string;
  creationTime?: string;
  /** The code of the return. */
  trimmedCode?: string;
  returnEntries?: { orderEntry?: { entryNumber?: number } }[];
}

/** A return request with all that was sent. */
export interface ReturnReview {
  returnEntries?: { orderEntry?: OrderedEntryWsDTO }[];
  returnType?: string;
  /** The id of an option of "REFUND_REASON". */
  returnReason?: string | number;
  comment?: string;
  returnAddress?: MemberAddress;
  order?: OrderRecord;
}

export interface OrderEnquiry {
  firstName?: string;
  lastName?: string;
  email?: string;
  mobile?: string;
  mobileCountryCode?: string;
  subject?: string;
  orderNumber: string;
  /** Joined by commas. */
  productCode?: string;
  message: string;
  captcha?: string;
  /** Photos as data addresses. */
  productImageList?: string[];
}

/** Where an order goes, and to whom. */
export type OrderAddress = MemberAddress & { addressLine1?: string };

/** A bank at which an order's bill can be paid, and the code to pay it with. */
export interface BillPaymentBank {
  name?: string;
  /** A path below the image host. */
  logo?: string;
  codeLine1?: string;
  codeLine2?: string;
}

/**
 * An online order. It keeps the lines and the amounts of its cart. Times are texts in the backend's format. Records of
 * a list have fewer fields than that of a single order.
 */
export interface OrderRecord extends CartWsDTO {
  // Its numbers. The first one that is present is shown to the shopper.
  displayCode?: string;
  trimmedCode?: string;
  trimmedOrderCode?: string;

  /** The backend's processing status. */
  status?: string;
  /** The status for display. */
  properStatus?: string;
  consignmentStatus?: string;
  /** A single line that a supplier delivers marks the order. */
  orderEntryHistoryDataList?: { isSDD?: boolean }[];

  placed?: string;
  created?: string;
  paidDate?: string;
  /** Picked for packing. */
  extractTime?: string;
  shippedDate?: string;
  /** At the pick-up point. */
  arrivalDate?: string;
  pickedUpDate?: string;
  deliveryConfirmDate?: string;
  completeDate?: string;
  cancelledDate?: string;
  cancelReason?: string;

  entries?: OrderedEntryWsDTO[];
  consignments?: Consignment[];
  consignmentDeliveries?: (ConsignmentDelivery & {
    /** The chain's own deliveries. */
    tolvaryDelivery?: boolean;
  })[];
  returnRequests?: ReturnRequest[];
  returnable?: boolean;
  cancellable?: boolean;

  deliveryMode?: DeliveryMode;
  /** The type of the delivery, for orders without a delivery mode. */
  deliveryType?: string;
  /** "HDS_HDE": shown as home delivery. */
  pickupType?: string;
  deliveryAddress?: OrderAddress;
  estimatedDeliveryTime?: { startDate?: string; endDate?: string };
  virtualProductCartType?: string;
  /** The documents of virtual products by supplier code, as paths below the media host. */
  virtualProductPDFDataList?: { entry?: { key?: string; value?: string }[] };

  /** The newest order of a subscription. */
  latestChildOrderNumber?: string;

  paymentMode?: { code?: string; name?: string; description?: string; paymentModeGroup?: string };
  /** What it tells of the card's number, mostly its last four digits. */
  maskedCreditCardNumber?: string;
  invoiceData?: { invoiceNumber?: string };
  total?: PriceRecord;
  payId?: string;
  rewardLoyaltyPoints?: number;
  /** Paid with the partner bank's card, whose points can repay the order. */
  isCardPointsEligible?: boolean;
  /** For orders that are paid at a bank. */
  bankTransferInfo?: {
    /** DD.MM.YY */
    paymentDeadline?: string;
    /** A path below the image host. */
    pdfUrl?: string;
    reference1?: string;
    reference2?: string;
    banks?: BillPaymentBank[];
  };
  /** The questions about it that customer care has received. Not every backend lists them. */
  enquiries?: { message?: string; creationTime?: string }[];
  /** For orders that are paid in a convenience store. */
  cvsPaymentInfo?: { familyMartCode?: string; hilifeOkCode?: string };
}

export interface OrderPage {
  orders?: OrderRecord[];
  pagination?: { currentPage?: number; pageSize?: number; totalPages?: number; totalResults?: number };
}
