import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { FaTracker } from '@/analytics/fa-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { openCameraSearch } from '@/flows/open-camera-search';
import { withCameraOnPhones } from '@/flows/with-camera';
import { NavigationService } from '@/navigation/navigation-service';
import { askToSignIn } from '@/navigation/sign-in';
import type { FormDefinition } from '@/records/form';
import { MemberSession } from '@/session/member-session';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore, dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';

const { navigate, push } = NavigationService;
const cardForm = 'mobileLinkMemberCardForm';

/** An online member gets a card by linking one. */
function linkCard(): void {
  const onSuccess = ({ status, data }: { status?: number; data?: FormDefinition }) => {
    if (status !== 200 || !data) return;
    push('LinkCard', { signType: 2, formdata: data, formStep: 0, postFormsFormId: cardForm });
  };
  const onFailure = (error?: { getMessage(): string }) => {
    if (error) Dialogs.showApiError(error.getMessage());
  };
  dispatch(FormActions.postFormsFormId(cardForm, onSuccess, onFailure));
}

/** The card is in the wallet, where the market has one with cards. */
function hasWallet(): boolean {
  const { MYACCOUNT, EWALLET } = BuConfigFlags._getBuConfigList();
  const switches = [MYACCOUNT?.SHOW_WALLET, EWALLET?.SHOW_PREPAY_AND_EGIFT, EWALLET?.SHOW_TOLVARYPAY];
  return Boolean(marketFacts().hasWalletCards) && switches.includes(true);
}

let searchOpenedAt = 0;

/** The actions of the home's header. */
export const headerActions = {
  openSearch: () => navigate(FAScreenNameNPageTypes.search),

  /** Some devices report the focus of one press twice. */
  openSearchOnce(): void {
    if (Date.now() - searchOpenedAt < 1000) return;
    searchOpenedAt = Date.now();
    headerActions.openSearch();
  },

  searchByCamera: () =>
    openCameraSearch({ onAlgoSearch: (cameraSearchText) => push(FAScreenNameNPageTypes.search, { cameraSearchText }) }),

  /** Without a camera the codes can be typed. */
  scanAndGo: () => withCameraOnPhones(() => navigate(FAScreenNameNPageTypes.search_searchAndGo)),

  openMemberCard(): void {
    if (!MemberSession.isLogin()) {
      askToSignIn(null);
      return;
    }
    FaTracker.sendFaSeen(FAScreenNameNPageTypes.home_page_registermembercardpopup);
    FaEventLog.sendFAEventLog(FaEventName.HOME_PAGE_MEMBER_CARD);
    if (hasWallet()) push('EWalletCR');
    else if (MemberSession.getMemberType() === MemberSession.MemberType.eshopper) linkCard();
    else push('orvelleCardQRCodePage');
  },

  /** Lets the shopper choose the express destination; `selectedTabIndex` 0 is home delivery, 1 a store. */
  changeDelivery(selectedTabIndex?: number): void {
    const state = currentStore.state();
    const cart = state && CartSelectors.getCartResponse(state);
    // The store of a prescription cannot be changed.
    if (cart?.cartUsage === 'EXPRESS' && cart.eprescriptionCode) {
      Dialogs.showApiError(I18n.translate('vaz2uz_cart_store_no_edit'));
      return;
    }
    navigate('SelectAddress', {
      isCheckout: true,
      isHomePageCall: true,
      ...(selectedTabIndex !== undefined && { selectedTabIndex }),
    });
  },
};
