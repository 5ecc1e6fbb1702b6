import type { ServerTime } from '@/records/app-config';
import type { AppliedPromotion, CartWsDTO } from '@/records/cart';
import { AppConfigActions } from '@/store/app-config/actions';
import { type PartnerId, partnerTimeKeys } from '@/store/app-config/attribution';
import { ask } from '@/store/ask';
import { type AppStore, currentStore, dispatch } from '@/store/current-store';
import { LocalStorage } from '@/store/local-storage';
import { underOverlay } from '@/store/under-overlay';

const nothing = () => undefined;

const entries = () => currentStore.state()?.app?.appConfigList;

/** The value of the first entry with the key. */
const entryValue = (key: string) => entries()?.find((entry) => entry.key === key)?.value;

/** The host of a web address, without its port. */
const hostOf = (address: string): string | undefined =>
  /^https?:\/\/([^/?#]+)/i.exec(address.trim())?.[1]?.toLowerCase().replace(/:\d+$/, '');

/** The hosts that the app trusts, entry by entry. One entry may name several. */
const trustedHosts = () =>
  (entries() ?? [])
    .filter((entry) => entry.key === 'AVAILABLE_DOMAIN')
    .map((entry) =>
      (entry.value ?? '')
        .toLowerCase()
        .split(/[\s,;|]+/)
        .filter(Boolean)
        .map((host) => hostOf(host) ?? host.replace(/[:/].*$/, '')),
    );

const isWebAddress = (url: string) => /^\s*https?:\/\//i.test(url);

/** The id of a promotion with a special meaning, as configured in the commerce backend. */
const promotionId = (name: string): string => {
  const list = currentStore.state()?.appData?.configurationListWsDTO?.configuration;
  return String(list?.find((entry) => entry.key === `${name}.promotion.id`)?.value ?? 0);
};

const withNumber = (promotions: AppliedPromotion[] | undefined, id: string) =>
  promotions?.find((promotion) => String(promotion.promoNumber) === id);

interface Utm {
  utm: string;
}

/** Reads the app-config list, and stores what incoming links say about their origin. */
export const AppConfigHelper = {
  initStore(store: AppStore): void {
    currentStore.keep(store);
  },

  /**
   * Whether a link may do what only links of the chain may. Links that are not web addresses are the app's own. A
   * trusted host makes its parent domain trusted too.
   */
  isAvailableDomain(url: string | undefined): boolean | undefined {
    if (!url) return undefined;
    if (!isWebAddress(url)) return true;
    const host = hostOf(url);
    if (!host?.includes('.') && host !== 'localhost') return false;
    return trustedHosts()
      .flat()
      .some((trusted) => trusted === host || trusted.endsWith(`.${host}`));
  },

  /** Whether an entry of the trusted hosts names this link's host and no other. */
  isWebHomePagePath(url: string | undefined): boolean | undefined {
    if (!url) return undefined;
    if (!isWebAddress(url)) return true;
    return trustedHosts().some((hosts) => hosts.length === 1 && hosts[0] === hostOf(url));
  },

  // Switches and values; undefined before the list is loaded

  isNewTagDisplay_CCE: () => entries() && entryValue('CHECKOUT_EXPRESS_CCE_NEWTAG') === 'true',
  isNewTagDisplay_FD: () => entries() && entryValue('CHECKOUT_EXPRESS_FD_NEWTAG') === 'true',
  regionSupportFGF: () => entries() && entryValue('IS_FGF_ENABLED')?.toLowerCase() === 'true',
  getSubscriptionTemplate: () => entries() && (entryValue('PDP_SUBSCRIPTION_HTML_TEMPLATE') ?? ''),

  getCitiPayWithPointResendSecond(): number {
    const key = 'CITIPAYWITHPOINT_OTP_RESEND_SECOND';
    const seconds = Number(entries()?.find((entry) => entry.key === key && entry.value)?.value);
    return Number.isNaN(seconds) ? 60 : seconds;
  },

  /** In minutes. */
  getVaz2UzClearCartTime(): number {
    const minutes = Number.parseInt(entryValue('DOC_2_US_CLEAR_CART_TIME') ?? '', 10);
    return minutes > 0 ? minutes : 60;
  },

  // Promotions of a cart or an order

  validAppliedStaffDiscountPromo(cart: Pick<CartWsDTO, 'appliedPromotions'> | undefined): AppliedPromotion | undefined {
    if (!currentStore.get()) return undefined;
    return withNumber(cart?.appliedPromotions, promotionId('staff.discount'));
  },

  /** Whether the cart earns points at the VIP rate. Without a promotion that says so, the member's own tier decides. */
  validPointrovePointPromoIsVIP(cart: Pick<CartWsDTO, 'pointPromotions'> | undefined, isVip: boolean): boolean {
    if (withNumber(cart?.pointPromotions, promotionId('vop.4x.points.earned'))) return false;
    return isVip || Boolean(withNumber(cart?.pointPromotions, promotionId('vop.6x.points.earned')));
  },

  // Requests

  /** The answer starts the period during which checkout counts these partners, whom a link has named. */
  getServerTime(partners: PartnerId[] = []): void {
    const save = ({ date }: ServerTime) => {
      for (const partner of partners) void LocalStorage.saveItem(partnerTimeKeys[partner], date);
    };
    dispatch(AppConfigActions.getServerTime(save, nothing, true, currentStore.region()));
  },

  /** Requests what is needed to open the partner's club page. The callback gets nothing when that fails. */
  getSubClubInfo(callback: (info?: { hashedId?: string; hashedTimeStamp?: string }) => void): void {
    if (!currentStore.get()) return;
    underOverlay(() => ask((done, failed) => AppConfigActions.getSubClubInfo({ type: 'SHISEIDO' }, done, failed))).then(
      callback,
      () => callback(),
    );
  },

  // The origin of incoming links

  saveUTMSource: ({ utm }: Utm) => dispatch(AppConfigActions.setUTMSource(utm)),
  saveUTMMedium: ({ utm }: Utm) => dispatch(AppConfigActions.setUTMMedium(utm)),
  saveUTMCampaign: ({ utm }: Utm) => dispatch(AppConfigActions.setUTMCampaign(utm)),
  saveUTMTerm: ({ utm }: Utm) => dispatch(AppConfigActions.setUTMTerm(utm)),
  saveUTMContent: ({ utm }: Utm) => dispatch(AppConfigActions.setUTMContent(utm)),
  saveUTMGclid: ({ utm }: Utm) => dispatch(AppConfigActions.setUTMGclid(utm)),
  saveUTMAclid: ({ utm }: Utm) => dispatch(AppConfigActions.setUTMAclid(utm)),
  saveUTMCp1: ({ utm }: Utm) => dispatch(AppConfigActions.setUTMCp1(utm)),
  saveUTMAnid: ({ utm }: Utm) => dispatch(AppConfigActions.setUTMAnid(utm)),
  saveEcid: ({ ecid }: { ecid: string }) => dispatch(AppConfigActions.setEcid(ecid)),
  saveShopbackId: ({ shopbackid }: { shopbackid: string }) => dispatch(AppConfigActions.setShopbackid(shopbackid)),
  saveSSKey: (sskey: string) => dispatch(AppConfigActions.setSSKey(sskey)),
};
