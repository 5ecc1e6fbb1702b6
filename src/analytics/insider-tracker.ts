import { Platform } from 'react-native';
import { DateUtils } from '@/basics/date-utils';
import { BuildConfig } from '@/config/build/build-config';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { DeepLink } from '@/navigation/deep-link';
import { NOTIFICATION_OPEN, RNInsider } from '@/platform/insider';
import { notificationsGranted } from '@/platform/notification-permission';
import { DevicePermissions } from '@/platform/permissions';
import type { OrderEntryWsDTO } from '@/records/cart';
import type { OrderRecord } from '@/records/order';
import { ProductUtils } from '@/rules/product/product-utils';
import { getInsiderSmartRecommendationLanguage } from '@/rules/product-list/insider-language';
import { MemberSession, MemberType } from '@/session/member-session';
import { type AppStore, currentStore } from '@/store/current-store';
import { amount } from './event-items';
import { type CrmProduct, formatInsiderProductData, type PageKind } from './insider-product';
import { InsiderStringKey } from './insider-string-key';

type Product = CrmProduct | null | undefined;

const notKnown = 'N.A.';

const InsiderGender = { Male: 0, Female: 1, Other: 2 } as const;

function genderCode(gender = ''): number {
  if (/^(f|女)/i.test(gender)) return InsiderGender.Female;
  return /^(m|男)/i.test(gender) ? InsiderGender.Male : InsiderGender.Other;
}

const memberAttributes = [
  'member_level',
  'member_id',
  'uuid',
  'first_name',
  'last_name',
  'gender',
  'member_type',
] as const;

/**
 * What the service's own backend can delete. The services set the function that requests it, because they know the
 * backends.
 */
type Eraser = (what: 'identity' | 'user' | 'attributes', body: object) => void;
let erase: Eraser = () => undefined;

let started = false;
// Where no consent is required, it counts as given.
let consent = true;

const setAttribute = (name: string, value: string) =>
  RNInsider.getCurrentUser()?.setCustomAttributeWithString(name, value);
/** A sender of one attribute. */
const attribute =
  (name: string) =>
  (value = ''): void =>
    setAttribute(name, value);

/** The service's attributes of the shopper: from the profile, or empty texts for a guest. */
function memberDetails() {
  const profile = MemberSession.isLogin() ? MemberSession.getUserProfile() : null;
  const { firstName = '', lastName = '', gender = '' } = profile?.defaultAddress ?? {};
  const memberType = profile ? MemberSession.getMemberType() : MemberType.guest;
  const memberId = profile ? MemberSession.getMemberId() : '';
  return {
    birthday: DateUtils.convertISO8601ToTimestamp(profile?.personalInformation?.dateOfBirth),
    attributes: {
      member_level: profile ? MemberSession.getMemberCardType() : '',
      member_id: memberId,
      uuid: memberId,
      first_name: firstName,
      last_name: lastName,
      gender,
      member_type: memberType,
      customer_member_type: memberType,
    },
  };
}

/** A product that was added to the bag, for the reminder of abandoned bags. */
function reportAdded(product: Product, pageKind: PageKind, quantity: number, brand?: string, feature?: string): void {
  if (BuConfigFlags.shouldSendCartReminderInsiderEvent() !== true || !product) return;
  setAttribute('last_added_to_cart_product_name', product.name ?? '');
  setAttribute('last_added_to_cart_product_id', product.code ?? '');
  RNInsider.itemAddedToCart(
    formatInsiderProductData(product, pageKind, [], quantity)
      .setCustomAttributeWithString('feature', feature || notKnown)
      .setCustomAttributeWithString('brand_name', brand || notKnown),
  );
}

/** The CRM service: who the member is, what they look at and buy. It sends messages and recommendations in return. */
export const InsiderTracker = {
  initStore(store: AppStore): void {
    currentStore.keep(store);
  },

  /**
   * On a first launch the welcome pages ask about tracking and start the service; later starts have none. Then the answer
   * of an iPhone's owner is applied again: it holds for one run of the service, and can change in the settings.
   */
  async resumeInsider(): Promise<void> {
    if (Platform.OS === 'ios') {
      const answer = await DevicePermissions.check('tracking').catch(() => 'blocked');
      // `denied`: not asked yet.
      if (answer !== 'denied') InsiderTracker.allowCollection(answer === 'granted');
    }
    if (await notificationsGranted()) InsiderTracker.initInsider();
  },

  initInsider(): void {
    if (started) return;
    started = true;
    const { partnerName, appGroup } = BuildConfig.getConfig().general.insider;
    RNInsider.init(partnerName, appGroup, (type, payload = {}) => {
      if (Platform.OS !== 'android' && type !== NOTIFICATION_OPEN) return;
      DeepLink.pushNotificationDeepLinkHandle((payload.data as Record<string, unknown>) ?? payload);
    });
    InsiderTracker.setLanguage();
    setAttribute('region', currentStore.region());
    RNInsider.getCurrentUser()?.setCustomAttributeWithBoolean('register', MemberSession.isLogin());
  },
  getInsiderIsInit: (): boolean => started,

  // Consent

  setGDPRConsent(isGiven: boolean): void {
    consent = isGiven;
    RNInsider.setGDPRConsent(isGiven);
  },
  getInsiderGDPR: (): boolean => consent,
  /** Whether the service may collect by itself where the phone is: its address, position and carrier. */
  allowCollection(isAllowed: boolean): void {
    RNInsider.enableIpCollection(isAllowed);
    RNInsider.enableLocationCollection(isAllowed);
    RNInsider.enableCarrierCollection(isAllowed);
  },
  setupInsiderPushOption: (isAllowed: boolean): void => RNInsider.getCurrentUser()?.setPushOptin(isAllowed),
  startTrackingGeofence: (): void => RNInsider.startTrackingGeofence(),

  // Identity

  setLanguage(): void {
    const language = getInsiderSmartRecommendationLanguage();
    const user = RNInsider.getCurrentUser();
    user?.setLanguage(language);
    setAttribute(InsiderStringKey.appLanguage, language);
    user?.setLocale(language);
  },

  setMemberProfileCustomAttribute(): void {
    const user = RNInsider.getCurrentUser();
    if (!user) return;
    const { birthday, attributes } = memberDetails();
    const { member_id, first_name, last_name, gender } = attributes;
    user.login(RNInsider.newIdentifiers().addUserID(member_id).addCustomIdentifier(member_id));
    user.setName(first_name);
    user.setSurname(last_name);
    user.setGender(genderCode(gender));
    if (!Number.isNaN(birthday)) user.setBirthday(birthday);
    for (const [name, value] of Object.entries(attributes)) setAttribute(name, value);
  },

  eraseThrough(eraser: Eraser): void {
    erase = eraser;
  },
  /** Runs after the account was deleted. Nothing waits for the answers. */
  cleanUserInsiderData(memberId = ''): void {
    const uuid = memberId || (MemberSession.isLogin() ? MemberSession.getMemberId() : '');
    const identifiers = { uuid };
    erase('identity', { identifiers });
    erase('user', { identifiers });
    const users = [{ identifiers, custom: { whole: memberAttributes } }];
    erase('attributes', { identifiers, users });
  },

  setCustomAttribute: (name: string, value: string): void => setAttribute(name, value),
  setCustomAttributeInArray: (name: string, values: string[]): void =>
    RNInsider.getCurrentUser()?.setCustomAttributeWithArray(name, values),
  setAddToWishListCustomAttribute: attribute('last_added_to_wishlist_product_name'),
  setSearchedCustomAttribute: attribute('last_searched_keyword'),
  setZeroSearchedCustomAttribute: attribute('last_zero_searched_keyword'),
  setmostVisitCategoryCustomAttribute: attribute('most_visited_category'),
  setCouponVoucherCustomAttribute: (): void =>
    RNInsider.getCurrentUser()?.setCustomAttributeWithBoolean('has_coupon_voucher', true),
  setPDPCustomAttribute(product: Product): void {
    setAttribute('last_viewed_main_category', ProductUtils.getCategoryName(product));
    setAttribute('last_viewed_main_category_id', ProductUtils.getCategoryId(product));
    setAttribute('last_viewed_product_name', ProductUtils.getPDPProductName(product));
    setAttribute('last_viewed_product_id', ProductUtils.getPDPCode(product));
    setAttribute('last_viewed_brand', ProductUtils.getPDPBrandName(product));
  },
  setCompletedPurchasedCustomAttribute(order: OrderRecord | null | undefined): void {
    if (!order) return;
    const paid = amount(order.amountToPay?.value);
    RNInsider.getCurrentUser()?.setCustomAttributeWithDouble('last_purchased_amount', paid);
  },

  // Behaviour

  /** Parameters are sent by type; empty ones and other types are left out. */
  sendEvent(name: string, parameters?: Record<string, unknown> | null): void {
    const event = RNInsider.tagEvent(name);
    for (const [key, value] of Object.entries(parameters ?? {})) {
      if (!value) continue;
      if (typeof value === 'string') event.addParameterWithString(key, value);
      else if (typeof value === 'number') event.addParameterWithInt(key, value);
      else if (Array.isArray(value)) event.addParameterWithArray(key, value);
    }
    event.build();
  },

  visitHomePage: (): void => RNInsider.visitHomePage(),
  visitListingPage: (taxonomy: string[]): void => RNInsider.visitListingPage(taxonomy),
  visitCartPage: (entries: OrderEntryWsDTO[] | undefined): void =>
    RNInsider.visitCartPage(
      (entries ?? []).map(({ product, quantity }) =>
        formatInsiderProductData(product, 'confirmation_page_view', [], quantity),
      ),
    ),
  visitProductDetailPage(product: Product, feature?: string): void {
    if (!BuConfigFlags.shouldSendSocialProofInsiderEvent() || !product) return;
    const { productMustMap } = formatInsiderProductData(product, 'product_detail_page_view');
    const { product_id = '', name = '', taxonomy = [], image_url = '', unit_price = 0, currency = '' } = productMustMap;
    RNInsider.visitProductDetailPage(
      RNInsider.createNewProduct(product_id, name, taxonomy, image_url, unit_price, currency)
        .setCustomAttributeWithString('brand_name', product.masterBrand?.name || notKnown)
        .setCustomAttributeWithString('feature', feature || notKnown),
    );
  },

  addToCart: (product: Product, feature?: string): void =>
    reportAdded(product, 'confirmation_page_view', 1, product?.brandName, feature),
  pdpAddToCart: (product: Product, quantity = 1, feature?: string): void =>
    reportAdded(product, 'product_detail_page_view', quantity, product?.masterBrand?.name, feature),
  removeFromCart: (productCode: string): void => RNInsider.itemRemovedFromCart(productCode),
  clearCart: (): void => RNInsider.cartCleared(),
  confirmationPageView(orderCode: string, product: Product, quantity = 1): void {
    setAttribute('last_purchased_product_name', product?.name ?? '');
    setAttribute(InsiderStringKey.confirmationPageView, product?.name ?? '');
    RNInsider.itemPurchased(orderCode, formatInsiderProductData(product, 'confirmation_page_view', [], quantity));
  },

  formatInsiderProductData,
  clickSmartRecommendationProduct: RNInsider.clickSmartRecommendationProduct,
};
