import { asList } from '@/basics/as-list';
import { messageOf } from '@/basics/outcome';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { sagMarketCode } from '@/config/scan-and-go-host';
import { checkLatestForceUpdate } from '@/flows/force-update';
import { NavigationService } from '@/navigation/navigation-service';
import { Alipay } from '@/platform/alipay';
import { ApplePayWallet } from '@/platform/scan-and-go-device';
import { PAYMENT, type SagPageMessage, type SagPaymentConfig, type SagSavedCard } from '@/records/scan-and-go';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';
import { EVENT_TYPE, PAYMENT_TYPE, ScanAndGoEvents } from '../events';
import { pageAddress } from '../page/addresses';
import { type PageArgument, type PageReply, toBase64 } from '../page/protocol';
import { ScanAndGoRequests } from '../requests';
import type { GatewayResult } from '../routes';
import type { ScanSession } from '../session/scan-session';
import { gatewayRequest } from './gateway';
import { allMethods, configArguments, filterPaymentMethods, type PaymentChoice } from './methods';
import { payByAlipay, payByApplePay, payByGooglePay } from './wallets';

/** Alipay notifies the backend itself, which takes a moment. */
const ALIPAY_DELAY = 4000;
const LONGEST_REPLY = 60_000;
/** The page sends the result at once. From then on it is asked what became of it. */
const LONGEST_RESULT = 15_000;
/** Pauses before the page is asked again, when it got no answer about a payment. After the last one we give up. */
const PAUSES = [1000, 2000, 4000, 8000, 4000];

/** The page's codes for a payment that nobody has made yet, and for no answer from its backend. */
const [STILL_OPEN, NO_CONNECTION] = ['09', '99'];

const t = I18n.translate;

/**
 * Pays the basket in three steps: the page is asked for the method's configuration, a wallet or the card gateway takes
 * the money, and the page gets the result and books the order.
 */
export class PaymentFlow {
  readonly country = sagMarketCode().toUpperCase();
  readonly isTokenizationEnable = Boolean(BuConfigFlags.getIsTokenizationEnable());
  private selectPaymentMethodKey = '';
  /** Keeps a second press or a repeated reply from paying twice. */
  private step: 'idle' | 'opening' | 'asking' | 'paying' = 'idle';
  /** The shopper may have paid, and the page has not told the result. */
  private isResultDue = false;
  private orderId = '';
  private isPurchaseReported = false;
  /** The page's latest reply that it doesn't know the result: the payment may have been made. */
  private doubt?: SagPageMessage;

  /** Gets the page's next reply about a payment. */
  private onStatus?: (reply: PageReply) => void;

  constructor(private readonly session: ScanSession) {}

  /** The page requests the payment. */
  async begin(paymentAmount: string): Promise<void> {
    const { session } = this;
    if (this.step !== 'idle' || session.state.isSheetOpen) return;
    if (!(Number.parseFloat(paymentAmount) >= 0)) return session.tell();
    this.step = 'opening';
    session.set({ isLoading: true });
    let canContinue = false;
    await checkLatestForceUpdate(() => {
      canContinue = true;
    });
    if (!canContinue) return this.stop();
    session.set({ paymentAmount });
    session.openPage('basket');
    this.loadCards();
    this.stop();
    this.orderId = '';
    this.isPurchaseReported = false;
    session.set({ paymentMethodList: filterPaymentMethods(allMethods), isSheetOpen: true });
    ScanAndGoEvents.sendCheckoutEvent(EVENT_TYPE.BEGIN_CHECKOUT, paymentAmount);
  }

  private loadCards(): void {
    const { session } = this;
    if (!this.isTokenizationEnable || session.shopper.memberType === 'guest') return;
    dispatch(
      PaymentActions.getPaymentDetails(undefined, (reply) => session.set({ creditCards: asList(reply?.payments) })),
    );
  }

  deleteCard = async ({ id = '' }: SagSavedCard): Promise<void> => {
    const { session } = this;
    session.set({ isLoading: true });
    try {
      await ask((onSuccess, onFailure) =>
        PaymentActions.deleteCreditCard({ paymentDetailsId: id, onSuccess, onFailure }),
      );
      session.set({ creditCards: session.state.creditCards.filter((card) => card.id !== id) });
    } catch (failure) {
      session.tell(messageOf(failure));
    }
    session.set({ isLoading: false });
  };

  remindOfTerms = (): void => this.fail(t('scanAndGo_payment_alertMessage_agreeTnc'));

  pay = async (choice: PaymentChoice): Promise<void> => {
    if (this.step !== 'idle') return;
    const { xToken, memberEmail } = this.session;
    const { country, isTokenizationEnable } = this;
    const values = configArguments(choice, { country, isTokenizationEnable, xToken, memberEmail });
    const lacksKit = choice.key === PAYMENT.ALIPAY_HK && !Alipay.isAvailable();
    if (!values || lacksKit) return this.fail(t('scanAndGo_payment_alertMessage_unusable'));
    this.step = 'asking';
    this.selectPaymentMethodKey = choice.key;
    if (choice.key === PAYMENT.APPLE_PAY && !(await ApplePayWallet.hasCard())) {
      ApplePayWallet.openPay();
      return this.stop();
    }
    this.callPage('getPaymentConfig', ...values);
  };

  async onConfig({ isSuccess, message }: PageReply): Promise<void> {
    if (this.step !== 'asking') return;
    if (!isSuccess) return this.fail(message.message);
    this.step = 'paying';
    this.session.stopTimer('reply');
    const key = this.selectPaymentMethodKey;
    try {
      if (key === PAYMENT.ALIPAY_HK) await this.alipay(message);
      else if (key === PAYMENT.APPLE_PAY) {
        if (!(await payByApplePay(message, this.sendResult))) this.fail(t('scanAndGo_payment_alertMessage_noApplePay'));
      } else if (key === PAYMENT.ANDROID_PAY) {
        if (!(await payByGooglePay(message, this.sendResult))) this.fail(t('scanAndGo_payment_alertMessage_unusable'));
      } else this.openGateway(message);
    } catch {
      // A phone wallet rejects when the shopper closes it; Alipay only when it cannot be reached.
      if (key === PAYMENT.ALIPAY_HK) this.fail(t('scanAndGo_payment_alertMessage_unusable'));
      else this.stop();
    }
  }

  private async alipay(config: SagPaymentConfig): Promise<void> {
    const result = await payByAlipay(config);
    this.session.startTimer('reply', ALIPAY_DELAY, () => {
      this.report(result.resultStatus === '9000', PAYMENT_TYPE.ALIPAY, result.resultStatus);
      this.session.set({ isSheetOpen: false });
      this.sendResult(result);
    });
  }

  private openGateway(config: SagPaymentConfig): void {
    const paymentMethod = this.selectPaymentMethodKey;
    const request = gatewayRequest(config, paymentMethod, this.country);
    if (!request) {
      this.fail();
      return;
    }
    this.session.set({ isLoading: false });
    const successHandler = (result: GatewayResult) => {
      this.end();
      if (result.cancel) {
        this.isResultDue = false;
        return;
      }
      this.report(result.responseCode === '00', PAYMENT_TYPE.CREDIT_CARD, result.responseCode);
      this.callPage('updatePaymentResult');
    };
    const backHandler = () => {
      this.end();
      // The bank may have taken the money a moment before the shopper left.
      this.session.page.call('checkStatus');
    };
    const { isStillToPay } = this;
    const callbacks = { successHandler, backHandler, isStillToPay };
    this.isResultDue = true;
    NavigationService.navigate('CheckoutSagPaymentGateway', { paymentMethod, ...request, ...callbacks });
  }

  /** Asks the page about a payment whose gateway failed. A payment that has ended goes on as after any other reply. */
  private isStillToPay = async (): Promise<boolean | undefined> => {
    const { session } = this;
    const reply = await new Promise<PageReply | undefined>((resolve) => {
      this.onStatus = resolve;
      session.startTimer('reply', LONGEST_RESULT, () => resolve(undefined));
      if (!session.page.call('updatePaymentResult')) resolve(undefined);
    });
    this.onStatus = undefined;
    session.stopTimer('reply');
    const { responseCode } = reply?.message ?? {};
    if (!reply || responseCode === NO_CONNECTION) return undefined;
    if (responseCode === STILL_OPEN) return true;
    this.onResult(reply);
    return false;
  };

  private sendResult = (result: unknown): void =>
    this.callPage('updatePaymentResult', toBase64(JSON.stringify(result)));

  /** The page has booked the order, or refused it, or doesn't know yet. Its result page follows the first two. */
  onResult(reply: PageReply): void {
    if (this.onStatus) {
      this.onStatus(reply);
      return;
    }
    const { isSuccess, message } = reply;
    this.orderId = message.orderId ?? '';
    if (isSuccess) {
      this.settle(message);
      this.stop();
      return;
    }
    // Asked on a return to the foreground, without a payment: there is no result to wait for.
    if (!this.isResultDue) return;
    const { responseCode } = message;
    // An unreadable reply has no code, and says nothing about the payment.
    if (responseCode && responseCode !== STILL_OPEN && responseCode !== NO_CONNECTION) {
      this.refuse(message);
      return;
    }
    const isAsking = this.doubt !== undefined;
    this.doubt = message;
    if (!isAsking) this.askAgain();
  }

  /** The page knows that nothing was paid. The sheet closes first: it would take the alert with it. */
  private refuse(message: SagPageMessage): void {
    this.settle(message);
    this.session.set({ isSheetOpen: false });
    this.fail(message.message);
  }

  private askAgain(turn = 0): void {
    const { session } = this;
    session.set({ isLoading: true });
    session.startTimer('reply', PAUSES[turn] ?? 0, () => {
      if (turn === PAUSES.length - 1) return this.leaveOpen();
      session.page.call('checkStatus');
      this.askAgain(turn + 1);
    });
  }

  /** Nobody knows whether the shopper has paid. */
  private leaveOpen(): void {
    this.isResultDue = false;
    this.end();
    this.session.tell(t('scanAndGo_payment_alertMessage_unknown'), this.reloadBasket);
  }

  /** A paid basket is empty. Without a connection its page would stay white, so it is requested once before it shows. */
  private reloadBasket = async (): Promise<void> => {
    const { session } = this;
    session.set({ isLoading: true });
    const isReached = await ScanAndGoRequests.canLoad(pageAddress('basket', session));
    session.set({ isLoading: false });
    if (!isReached) return session.pageFail();
    session.page.visit();
    session.openPage('basket');
  };

  /** The page shows the result. A refusal is explained with its reply. */
  onResultPage(isPaid: boolean): void {
    const { doubt } = this;
    this.end();
    if (!doubt || isPaid) return;
    this.settle(doubt);
    this.session.tell(doubt.message);
  }

  /** The result is known. That of a wallet is reported here, once. */
  private settle({ responseCode }: SagPageMessage): void {
    if (!this.isResultDue) return;
    this.isResultDue = false;
    const key = this.selectPaymentMethodKey;
    if (key !== PAYMENT.APPLE_PAY && key !== PAYMENT.ANDROID_PAY) return;
    const type = key === PAYMENT.APPLE_PAY ? PAYMENT_TYPE.APPLE_PAY : PAYMENT_TYPE.ANDROID_PAY;
    this.report(responseCode === '00', type, responseCode);
  }

  /** Once for each payment, however often its page is loaded. */
  reportPurchase(): void {
    if (this.isPurchaseReported) return;
    this.isPurchaseReported = true;
    ScanAndGoEvents.sendCheckoutPurchaseEvent(this.session.state.paymentAmount, this.orderId);
  }

  /** The payment may have ended in another app. Alipay brings its own result. */
  onForeground(): void {
    const { page } = this.session;
    if (this.step === 'asking' || this.selectPaymentMethodKey === PAYMENT.ALIPAY_HK) return;
    if (page.isShowing('basket')) page.call('checkStatus');
  }

  end = (): void => {
    this.stop();
    this.session.set({ isSheetOpen: false });
  };

  private callPage(name: 'getPaymentConfig' | 'updatePaymentResult', ...values: PageArgument[]): void {
    const { session } = this;
    // A shopper who may have paid already must not be told just to try again.
    const isResult = name === 'updatePaymentResult';
    session.set({ isLoading: true });
    this.isResultDue = isResult;
    if (isResult) session.startTimer('reply', LONGEST_RESULT, () => this.askAgain());
    else session.startTimer('reply', LONGEST_REPLY, () => this.fail());
    if (session.page.call(name, ...values)) return;
    if (isResult) this.leaveOpen();
    else this.fail();
  }

  private report(isPaid: boolean, type: string, code?: string): void {
    const amount = this.session.state.paymentAmount;
    if (isPaid) ScanAndGoEvents.sendCheckoutEvent(EVENT_TYPE.CHECKOUT_PAYMENT, amount);
    else ScanAndGoEvents.sendCheckoutFailEvent(amount, type, code);
  }

  private fail(message?: string): void {
    this.stop();
    this.session.tell(message);
  }

  /** Ready for the next attempt. */
  private stop(): void {
    this.step = 'idle';
    this.doubt = undefined;
    this.onStatus = undefined;
    this.session.stopTimer('reply');
    this.session.set({ isLoading: false, slideKey: this.session.state.slideKey + 1 });
  }
}
