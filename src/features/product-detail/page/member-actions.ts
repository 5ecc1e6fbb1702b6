import { Toast } from '@/alerts/toast';
import { firstReason } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { marketFacts } from '@/config/market-facts';
import { changeInterest, changeWish } from '@/flows/member-lists';
import { askToSignIn } from '@/navigation/sign-in';
import { ProductUtils } from '@/rules/product/product-utils';
import { MemberSession } from '@/session/member-session';
import { currentStore } from '@/store/current-store';
import type { PageStore } from './page-store';
import type { PageSnapshot } from './types';

const statusOf = (code: string) =>
  ProductUtils.updateProductPersonalizedStatus(currentStore.state()?.pdp.personalizedData, code);

function showFailure(error: unknown): void {
  const code = firstReason(error)?.msgCode;
  Toast.show((code && MessageCatalogue.getMessage(code)) || I18n.translate('general_default_error_message'));
}

/** The heart and notify-me. Each applies to the variant that was shown at the press, also after a sign-in. */
export class MemberActions {
  private readonly store: PageStore;

  constructor(store: PageStore) {
    this.store = store;
  }

  pressHeart = (): void => {
    const moment = this.store.moment();
    if (!moment) return;
    if (MemberSession.isLogin()) this.setWish(moment, !statusOf(moment.page.variantCode).isHeart);
    // After the sign-in it is only ever added: the member may have wished for it before.
    else askToSignIn(() => this.setWish(moment, true), { screenName: 'ProductDetailPage' });
  };

  pressNotifyMe = (): void => {
    const moment = this.store.moment();
    if (!moment) return;
    const { productCode, variantCode } = moment.page;
    if (MemberSession.isLogin()) this.askForNews(moment);
    else askToSignIn(() => this.askForNews(moment), { pdp_productCode: productCode, pdp_variantCode: variantCode });
  };

  private async setWish(moment: PageSnapshot, isWished: boolean): Promise<void> {
    const answer = changeWish(moment.page.variantCode, isWished);
    if (!answer) return;
    try {
      await answer;
    } catch (error) {
      showFailure(error);
      return;
    }
    this.store.emit({ type: isWished ? 'wished' : 'unwished' }, moment);
    Toast.show(I18n.translate(isWished ? 'generic_added_to_wishlist' : 'generic_removed_from_wishlist'));
  }

  private async askForNews(moment: PageSnapshot): Promise<void> {
    this.store.setControls({ sheet: undefined });
    const answer = changeInterest(moment.page.variantCode, true);
    if (!answer) return;
    try {
      await answer;
    } catch (error) {
      showFailure(error);
      return;
    }
    this.store.emit({ type: 'notifyMeAdded' }, moment);
    // In the other markets the button itself shows it.
    if (marketFacts().keepsStockNotices) Toast.show(I18n.translate('notify_me_alert_added'));
  }
}
