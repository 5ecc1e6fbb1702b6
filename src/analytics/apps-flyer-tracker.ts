import { Platform } from 'react-native';
import { BuildConfig } from '@/config/build/build-config';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { HuaweiDevice } from '@/config/huawei-device';
import { appsFlyer } from '@/platform/apps-flyer';
import type { CartWsDTO } from '@/records/cart';
import type { OrderRecord } from '@/records/order';
import { getCurrencyIso, getTotalItem } from '@/rules/bag/totals';
import { MemberSession } from '@/session/member-session';
import { type AppStore, currentStore } from '@/store/current-store';
import { AppsFlyerEventName } from './apps-flyer-event-name';
import type { AnalyticsItem } from './event-items';

type Values = Record<string, unknown>;

/** One event, in the markets that use the service. */
const event =
  <Input extends unknown[]>(name: string, values: (...input: Input) => Values) =>
  (...input: Input): void => {
    if (BuConfigFlags.isEnableAppFlyer()) appsFlyer.logEvent(name, values(...input));
  };

const product = (item: AnalyticsItem, quantity?: number | string): Values => ({
  af_price: item.productPrice ?? 0,
  af_content: item.productName,
  af_content_id: item.productId ?? '',
  af_content_type: item.item_category,
  af_currency: item.currency,
  ...(quantity !== undefined && { af_quantity: Number(quantity) || 1 }),
});

const bag = (cart: CartWsDTO | null | undefined): Values => ({
  af_price: cart?.amountToPay?.value ?? 0,
  af_currency: getCurrencyIso(cart),
  af_content_id: (cart?.entries ?? []).map((entry) => entry.product?.code ?? ''),
  af_quantity: getTotalItem(cart),
});

/** The attribution service: which campaign brought a shopper, and what they did then. */
export const AppsFlyerTracker = {
  /**
   * The service starts once the market's configuration says whether it is wanted. It follows the stored member, so no
   * way to sign in or out can forget to tell it.
   */
  initStore(store: AppStore): void {
    currentStore.keep(store);
    let known = '';
    store.subscribe(() => {
      const present = MemberSession.getMemberId();
      if (present === known) return;
      known = present;
      AppsFlyerTracker.setCustomerUserId(present);
    });
    BuConfigFlags.ensureBuConfigIsInitialized().then(AppsFlyerTracker.AFInit);
  },

  AFInit(): void {
    const { devKey, appId } = BuildConfig.getConfig().applFlyer;
    if (!BuConfigFlags.isEnableAppFlyer() || !devKey) return;
    const options = {
      isDebug: ['sit', 'uat'].includes(BuildConfig.getStage()),
      devKey,
      onDeepLinkListener: true,
      appId,
      timeToWaitForATTUserAuthorization: 10,
    };
    const nothing = () => undefined;
    appsFlyer.initSdk(options, nothing, nothing);
    appsFlyer.startSdk();
    if (Platform.OS !== 'android') return;
    // Without Google's services there is no other way to distinguish devices.
    const isHuawei = HuaweiDevice.isHuaweiDevice();
    appsFlyer.setCollectIMEI(isHuawei);
    appsFlyer.setCollectAndroidID(isHuawei);
  },

  /** The answer to iOS's tracking question: if it was refused, campaigns are counted without identifying the phone. */
  enableTrackingPermissionForAF: (isAllowed: boolean): void => appsFlyer.disableAdvertisingIdentifier(!isAllowed),

  /** The empty text for a guest. */
  setCustomerUserId: (id: string): void => appsFlyer.setCustomerUserId(id),

  sendLoginEventLog: event(AppsFlyerEventName.AF_LOGIN, () => ({})),
  sendSignUpEventLog: event(AppsFlyerEventName.AF_COMPLETE_REGISTRATION, () => ({})),
  sendSearchEventLog: event(AppsFlyerEventName.AF_SEARCH, (term: string) => ({ af_search_string: term })),
  sendContentViewEventLog: event(AppsFlyerEventName.AF_CONTENT_VIEW, (item: AnalyticsItem) => product(item)),
  sendAddToWishListEventLog: event(AppsFlyerEventName.AF_ADD_TO_WISHLIST, (item: AnalyticsItem) => product(item)),
  sendAddToCartEventLog: event(
    AppsFlyerEventName.AF_ADD_TO_CART,
    (item: AnalyticsItem, quantity: number | string = 1) => product(item, quantity),
  ),
  sendRemoveFromCartEventLog: event(AppsFlyerEventName.AF_REMOVE_FROM_CART, (item: AnalyticsItem) => product(item)),
  sendInitiatedCheckoutEventLog: event(AppsFlyerEventName.AF_INITIATED_CHECKOUT, bag),
  sendPurchaseEventLog: event(AppsFlyerEventName.AF_PURCHASE, (order: OrderRecord | null | undefined) => ({
    ...bag(order),
    af_revenue: order?.amountToPay?.value ?? 0,
    af_order_id: order?.code,
  })),
};
