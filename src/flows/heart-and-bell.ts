import { Toast } from '@/alerts/toast';
import { firstReason } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { marketFacts } from '@/config/market-facts';
import type { Routes } from '@/navigation/routes';
import { askToSignIn } from '@/navigation/sign-in';
import { ProductUtils } from '@/rules/product/product-utils';
import { MemberSession } from '@/session/member-session';
import { currentStore, dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { failedChangeText } from './failed-change-text';
import { changeInterest, changeWish } from './member-lists';

/** A press on a product's heart or bell. */
interface Press {
  /** Of the variant. */
  code: string;
  /** Reports the change to the vendors, once it is made. */
  report: (isAdded: boolean) => unknown;
  /** Called at once with each press of a member, also when a guest has signed in for it. */
  onPress?: (wasOn: boolean) => void;
  /** For the sign-in of a guest. */
  signIn?: Routes['Registers'];
  /** The bell itself says that the notice was asked for. Only who presses it again is told. */
  isQuiet?: boolean;
}

const statusOf = (code: string) =>
  ProductUtils.updateProductPersonalizedStatus(currentStore.state()?.pdp.personalizedData, code);

/** In the backend's words, if the catalogue has them. An addition that is refused without them did not fit the list. */
function showListUnchanged(error: unknown, isAdding: boolean): void {
  const reason = firstReason(error);
  const text = reason?.msgCode && MessageCatalogue.getMessage(reason.msgCode);
  const otherwise = isAdding && reason ? 'pdp_wishlist_max_item' : 'general_default_error_message';
  Toast.show(failedChangeText(error, text || I18n.translate(otherwise)));
}

async function setWish({ code, report }: Press, isWished: boolean): Promise<void> {
  const answer = changeWish(code, isWished);
  if (!answer) return;
  try {
    await answer;
  } catch (error) {
    showListUnchanged(error, isWished);
    return;
  }
  report(isWished);
  Toast.show(I18n.translate(isWished ? 'generic_added_to_wishlist' : 'generic_removed_from_wishlist'));
}

/** Puts the product on the member's wish list, or takes it off. */
export function pressHeart(press: Press): void {
  const change = (isHeart: boolean) => {
    setWish(press, !isHeart);
    press.onPress?.(isHeart);
  };
  if (MemberSession.isLogin()) change(statusOf(press.code).isHeart);
  // After the sign-in it is only ever added: the member may have wished for it before.
  else askToSignIn(() => change(false), press.signIn);
}

async function setInterest({ code, report, isQuiet }: Press, isWanted: boolean): Promise<void> {
  const answer = changeInterest(code, isWanted);
  if (!answer) return;
  const show = (isOn: boolean) =>
    dispatch(isOn ? PdpActions.setNotifyMePersonalized([code]) : PdpActions.delNotifyMePersonalized([code]));
  // The bell changes at once, and back when the backend refuses.
  show(isWanted);
  try {
    await answer;
  } catch (error) {
    show(!isWanted);
    showListUnchanged(error, isWanted);
    return;
  }
  report(isWanted);
  // Where a notice can be taken back, the bell itself says enough.
  if (marketFacts().keepsStockNotices && !isQuiet) Toast.show(I18n.translate('notify_me_alert_added'));
}

/** Asks for a notice when the product is back in stock, or takes the request back where the market allows it. */
export function pressBell(press: Press): void {
  const change = (isNotify: boolean) => {
    if (isNotify && marketFacts().keepsStockNotices) Toast.show(I18n.translate('notify_me_alert_added'));
    else setInterest(press, !isNotify);
    press.onPress?.(isNotify);
  };
  if (MemberSession.isLogin()) change(statusOf(press.code).isNotify);
  else askToSignIn(() => change(false), press.signIn);
}
