import { vendorRecord } from './vendor-record';

const add = (operation: string, ...values: unknown[]) => vendorRecord.add('crm', operation, ...values);

interface MustMap {
  product_id: string;
  name: string;
  taxonomy: string[];
  image_url: string;
  unit_price: number;
  currency: string;
}

/** A product in the form of the CRM service. */
export class InsiderProduct {
  attributes: Record<string, string> = {};
  quantity?: number;
  salePrice?: number;

  constructor(readonly productMustMap: Partial<MustMap> = {}) {}

  setCustomAttributeWithString(name: string, value: string): this {
    this.attributes[name] = value;
    return this;
  }
  setQuantity(quantity: number): this {
    this.quantity = quantity;
    return this;
  }
  setSalePrice(price: number): this {
    this.salePrice = price;
    return this;
  }
}

class InsiderIdentifiers {
  values: Record<string, string> = {};
  addUserID(id: string): this {
    this.values.userId = id;
    return this;
  }
  addCustomIdentifier(id: string): this {
    this.values.custom = id;
    return this;
  }
}

class InsiderEvent {
  private parameters: Record<string, unknown> = {};
  constructor(private name: string) {}

  private with(name: string, value: unknown): this {
    this.parameters[name] = value;
    return this;
  }
  addParameterWithString = (name: string, value: string) => this.with(name, value);
  addParameterWithInt = (name: string, value: number) => this.with(name, value);
  addParameterWithArray = (name: string, value: unknown[]) => this.with(name, value);
  build(): void {
    add('event', this.name, this.parameters);
  }
}

const user = {
  setLanguage: (language: string) => add('setLanguage', language),
  setLocale: (locale: string) => add('setLocale', locale),
  setCustomAttributeWithString: (name: string, value: string) => add('setAttribute', name, value),
  setCustomAttributeWithBoolean: (name: string, value: boolean) => add('setAttribute', name, value),
  setCustomAttributeWithDouble: (name: string, value: number) => add('setAttribute', name, value),
  setCustomAttributeWithArray: (name: string, values: string[]) => add('setAttribute', name, values),
  login: ({ values }: InsiderIdentifiers) => add('login', values),
  setName: (name: string) => add('setName', name),
  setSurname: (surname: string) => add('setSurname', surname),
  setGender: (gender: number) => add('setGender', gender),
  /** In milliseconds since the epoch. */
  setBirthday: (birthday: number) => add('setBirthday', birthday),
  setPushOptin: (allowed: boolean) => add('setPushOptin', allowed),
};

/** The parameters of a smart recommendation. */
export interface RecommendationQuestion {
  id: string;
  language: string;
  currency?: string;
  productId?: string;
}
type Recommendation = { data: { item_id: string }[] };
type OnRecommendation = (recommendation: Recommendation) => void;

let recommend: (question: RecommendationQuestion) => Promise<string[]> = async () => [];

function answer(question: RecommendationQuestion, callback: OnRecommendation): void {
  recommend(question)
    .catch(() => [])
    .then((ids) => callback({ data: ids.map((item_id) => ({ item_id })) }));
}

/** The callback type of a notification that the shopper opened. */
export const NOTIFICATION_OPEN = 0;

/** The CRM service. Its kit is not part of this build: it records the calls and sends no messages. */
export const RNInsider = {
  /** The kit would call back with each notification. */
  init: (
    partnerName: string,
    appGroup: string,
    _onNotification: (type: number, payload?: Record<string, unknown>) => void,
  ) => add('init', partnerName, appGroup),
  /** Undefined before the service has created the device's user. */
  getCurrentUser: (): typeof user | undefined => user,
  newIdentifiers: () => new InsiderIdentifiers(),
  tagEvent: (name: string) => new InsiderEvent(name),
  createNewProduct: (id: string, name: string, taxonomy: string[], image: string, price: number, currency: string) =>
    new InsiderProduct({ product_id: id, name, taxonomy, image_url: image, unit_price: price, currency }),

  itemAddedToCart: (product: InsiderProduct) => add('itemAddedToCart', product),
  itemRemovedFromCart: (productId: string) => add('itemRemovedFromCart', productId),
  cartCleared: () => add('cartCleared'),
  itemPurchased: (saleId: string, product: InsiderProduct) => add('itemPurchased', saleId, product),
  visitHomePage: () => add('visitHomePage'),
  visitListingPage: (taxonomy: string[]) => add('visitListingPage', taxonomy),
  visitProductDetailPage: (product: InsiderProduct) => add('visitProductDetailPage', product),
  visitCartPage: (products: InsiderProduct[]) => add('visitCartPage', products),

  getSmartRecommendation: (id: string, language: string, currency: string, callback: OnRecommendation) =>
    answer({ id, language, currency }, callback),
  getSmartRecommendationWithProduct: (
    product: InsiderProduct,
    id: string,
    language: string,
    callback: OnRecommendation,
  ) => answer({ id, language, productId: product.productMustMap.product_id }, callback),
  clickSmartRecommendationProduct: (id: string, product: InsiderProduct) =>
    add('clickSmartRecommendationProduct', id, product),
  /** Sets the function that replaces the service's own recommendations. */
  recommendThrough(ask: typeof recommend): void {
    recommend = ask;
  },

  removeInapp: () => add('removeInapp'),
  setGDPRConsent: (consent: boolean) => add('setGDPRConsent', consent),
  startTrackingGeofence: () => add('startTrackingGeofence'),
  enableIpCollection: (enabled: boolean) => add('enableIpCollection', enabled),
  enableLocationCollection: (enabled: boolean) => add('enableLocationCollection', enabled),
  enableCarrierCollection: (enabled: boolean) => add('enableCarrierCollection', enabled),
};
