import { Toast } from '@/alerts/toast';
import { reportAddedToBag } from '@/analytics/bag-additions';
import { I18n } from '@/config/language/i18n';
import { changeInterest, changeWish } from '@/flows/member-lists';
import { showFailure, showLocalRefusal } from '@/flows/show-failure';
import type { CartModification } from '@/records/cart';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';

/** The requests that a page of the web shop may send to the app, as JSON text. */
export interface PageMessage {
  kind: 'addToCart' | 'addToWishList' | 'addProductInterest' | 'request';
  code?: string;
  qty?: number;
  /** The page's own request. */
  address?: string;
}

/** Runs in every page: reports which products the page adds to a bag or to a wish list. */
export const pageScript = `(function () {
  if (window.tellsTheApp) return;
  window.tellsTheApp = true;
  var tell = function (address) {
    if (!/entries\\?code=|wishlist\\/entries\\/|[?&]codeVariant=/.test(address)) return;
    var text = JSON.stringify({ kind: 'request', address: new URL(address, location.href).href });
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  };
  var open = XMLHttpRequest.prototype.open;
  XMLHttpRequest.prototype.open = function (method, address) {
    tell(String(address));
    return open.apply(this, arguments);
  };
  var send = window.fetch;
  window.fetch = function (request) {
    tell(String((request && request.url) || request));
    return send.apply(this, arguments);
  };
})();true;`;

const isMissingOr = (value: unknown, fits: (value: unknown) => boolean) => value === undefined || fits(value);
const isText = (value: unknown): boolean => typeof value === 'string';
const isQuantity = (value: unknown) => Number.isSafeInteger(value) && Number(value) > 0;

/** Undefined for messages of the page's other scripts, and for a message with invalid values. */
export function readMessage(text: string): PageMessage | undefined {
  try {
    const { kind, code, qty, address } = JSON.parse(text);
    const isSound =
      isText(kind) && isMissingOr(code, isText) && isMissingOr(qty, isQuantity) && isMissingOr(address, isText);
    return isSound ? { kind, code, qty, address } : undefined;
  } catch {
    return undefined;
  }
}

const nothing = () => undefined;

export function addToCart(code: string, qty: number): void {
  const onSuccess = (answer?: CartModification) =>
    reportAddedToBag({ item: { productId: code }, quantity: answer?.quantityAdded ?? qty });
  dispatch(CartActions.getCartsEntries({ code, qty, callGetACart: true, onSuccess, onFail: showLocalRefusal }));
}

export function addToWishList(code: string): void {
  const done = () => Toast.show(I18n.translate('generic_added_to_wishlist'));
  changeWish(code, true)?.then(done, showFailure);
}

export function addProductInterest(code: string): void {
  changeInterest(code, true)?.catch(nothing);
}
