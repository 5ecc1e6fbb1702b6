import { createRef } from 'react';
import type { View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { PerfTraceName, traceEventStart, traceEventStop } from '@/analytics/perf-trace-name';
import { firstReason } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { showOutOfStock } from '@/features/product-lists';
import { failedChangeText } from '@/flows/failed-change-text';
import { showLocalRefusal } from '@/flows/show-failure';
import { askToSignIn } from '@/navigation/sign-in';
import type { CartModification } from '@/records/cart';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { SubscriptionActions } from '@/store/subscription/actions';
import { underOverlay } from '@/store/under-overlay';
import { ToolTips } from '@/ui/overlays/ToolTips';
import type { PageStore } from './page-store';
import { reportAddToAdvertiser, reportAddToRecording } from './partner-reports';
import type { PageEvent, PageSnapshot } from './types';
import { choicesOf } from './variants';

/** Adds products from a product page to the bag. */
export class BagActions {
  /** The footer's stepper, at which the order limit is explained. */
  readonly stepper = createRef<View>();
  /** Requests in progress. A block may send several at once. */
  private waiting = 0;
  private readonly store: PageStore;

  constructor(store: PageStore) {
    this.store = store;
  }

  /** The button of the footer and of the variant sheet. With variants to choose from, the first press asks which. */
  press = (): void => {
    const { page, sheet } = this.store.state;
    if (!page || this.waiting > 0 || page.pendingVariantCode) return;
    if (sheet?.kind !== 'variants' && choicesOf(page).length > 1) page.actions.openVariantSheet();
    else this.addShown();
  };

  /** Adds the current variant, or subscribes to it, without asking which. */
  addShown = (): void => {
    const moment = this.store.moment();
    if (!moment || this.waiting > 0) return;
    const { page, quantity } = moment;
    this.store.setControls({ sheet: undefined });
    if (page.subscribeOption) {
      this.subscribe(moment);
    } else {
      this.add(page.variantCode, quantity);
      reportAddToRecording(moment);
    }
  };

  add = async (code: string, qty: number): Promise<boolean> => {
    const moment = this.store.moment();
    traceEventStart(PerfTraceName.PDP_ADD_TO_CART_CLICK);
    try {
      const request = ask((onSuccess, onFail) =>
        CartActions.getCartsEntries({ code, qty, callGetACart: true, onSuccess, onFail }),
      );
      reportAddToAdvertiser(code, qty);
      const answer = await this.covered(request);
      if (this.showNothingAdded(answer)) return false;
      this.report({ type: 'addedToBag', code }, moment, answer?.quantityAdded ?? qty);
      this.showAdded(answer);
      return true;
    } catch (error) {
      if (!showLocalRefusal(error)) Dialogs.showApiError(failedChangeText(error, firstReason(error)?.msgCode ?? ''));
      return false;
    } finally {
      traceEventStop(PerfTraceName.PDP_ADD_TO_CART_CLICK);
    }
  };

  private async subscribe(moment: PageSnapshot): Promise<void> {
    if (!MemberSession.isLogin()) {
      askToSignIn(null, { screenName: 'ProductDetailPage' });
      return;
    }
    const { page, quantity } = moment;
    const parameters = { product: { code: page.variantCode }, quantity, subscriptionOffer: page.subscribeOption };
    try {
      const answer = await this.covered(
        ask<CartModification | undefined>((done, failed) =>
          SubscriptionActions.addSubscriptionProduct({ parameters, callGetACart: true }, done, failed),
        ),
      );
      if (this.showNothingAdded(answer)) return;
      this.report({ type: 'subscribed' }, moment, answer?.quantityAdded ?? quantity);
      this.showAdded(answer);
    } catch (error) {
      if (!showLocalRefusal(error)) Toast.show(failedChangeText(error, I18n.translate('modiface_api_error')));
    }
  }

  private async covered<Answer>(request: Promise<Answer>): Promise<Answer> {
    this.waiting += 1;
    try {
      return await underOverlay(() => request);
    } finally {
      this.waiting -= 1;
    }
  }

  /** The backend answers 200 when it has added nothing. Returns whether that happened. */
  private showNothingAdded(answer: CartModification | undefined): boolean {
    const isSoldOut = answer?.statusCode === 'noStock';
    if (!isSoldOut && answer?.statusCode !== 'fail') return false;
    if (isSoldOut) showOutOfStock();
    else Dialogs.showApiError();
    this.store.state.page?.actions.refresh();
    return true;
  }

  /** `quantity` is what the bag took: at its limit fewer units than were asked for, or none. */
  private report(event: PageEvent, moment: PageSnapshot | undefined, quantity: number): void {
    if (quantity > 0) this.store.emit(event, moment && { ...moment, quantity });
  }

  private showAdded(answer: CartModification | undefined): void {
    if (answer?.statusCode === 'maxOrderQuantityExceeded') this.showLimit();
    else Toast.show(I18n.translate('pdp_alertMessage_ItemAdded'));
  }

  private showLimit(): void {
    const text = I18n.translate('orderHistory_detail_label_max_quantity_reached');
    if (this.stepper.current) ToolTips.showLimit(this.stepper.current, text);
    else Toast.show(text);
  }
}
