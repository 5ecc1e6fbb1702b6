import type { CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import type { Consignment, OrderRecord } from '@/records/order';
import type { ProductWsDTO } from '@/records/product';

type ListName<Data> = {
  [Name in keyof Data]-?: NonNullable<Data[Name]> extends readonly unknown[] ? Name : never;
}[keyof Data];

/** The paths of a record's lists, each with those below it. The compiler names a list that is missing here. */
const listsOf = <Data>(lists: Record<ListName<Data> & string, readonly string[]>): string[] =>
  Object.entries<readonly string[]>(lists).flatMap(([name, below]) => [`${name}?`, ...within(name, below)]);

/** For an answer that holds such records under a name. */
export const within = (path: string, lists: readonly string[]): string[] => lists.map((list) => `${path}.${list}`);

/** Hong Kong's map of delivery modes is left out: a product without one is not the same as one that has null. */
export const productLists = listsOf<Omit<ProductWsDTO, 'ovraCountryDeliveryModeMap'>>({
  baseOptions: ['options?', 'options.variantOptionQualifiers?', 'selected.variantOptionQualifiers?'],
  variantOptions: ['variantOptionQualifiers?'],
  ovraColorVariantProductData: [],
  categories: [],
  categoryNameLevels: [],
  images: [],
  ovraGiftOffers: [],
  ovraPromotions: [],
  classifications: ['features?', 'features.featureValues?'],
  subscriptionOfferList: ['subscriptionGift?'],
  ovraMemberRedemptions: [],
  bundles: [],
});

const lineLists = [
  ...listsOf<OrderEntryWsDTO>({ appliedPromotions: [], missedOfferMessages: ['messages?'] }),
  'selectedSubscriptionOffer.subscriptionGift?',
  ...within('product', productLists),
];

const ofCart: Parameters<typeof listsOf<CartWsDTO>>[0] = {
  entries: lineLists,
  subscriptionTimeTableList: [],
  deliveryBatchMapping: [],
  consignmentDeliveries: [],
  taxes: [],
  appliedPromotions: [],
  receivedPromotions: [],
  appliedVoucherDetails: [],
  appliedOvraVouhcers: [],
  appliedVouchers: [],
  appliedBankDayPromotions: ['supportedPaymentModesCode?', 'supportedBanks?', 'supportedBanks.supportedCards?'],
  pointPromotions: [],
  gwpPrintMessages: [],
};

export const cartLists = [...listsOf<CartWsDTO>(ofCart), 'giftCardPaidAmount.payments?'];

export const orderLists = [
  ...listsOf<OrderRecord>({
    ...ofCart,
    orderEntryHistoryDataList: [],
    consignments: listsOf<Consignment>({ entries: within('orderEntry', lineLists) }),
    returnRequests: ['returnEntries?'],
    enquiries: [],
  }),
  'giftCardPaidAmount.payments?',
  'virtualProductPDFDataList.entry?',
  'bankTransferInfo.banks?',
];
