import { I18n } from '@/config/language/i18n';
import { sagMarketCode } from '@/config/scan-and-go-host';
import { isWebAddress } from '@/navigation/parse-link';
import { NetworkStatus } from '@/platform/connectivity';
import { deviceId } from '@/platform/device-id';
import { ScanAndGoDevice } from '@/platform/scan-and-go-device';
import { MemberSession } from '@/session/member-session';
import { currentStore } from '@/store/current-store';
import { ScanAndGoEvents } from '../events';
import { storeIdOf } from '../page/addresses';
import { PageBridge } from '../page/page-bridge';
import { PaymentFlow } from '../payment/payment-flow';
import { ScanAndGoRequests } from '../requests';
import { ScreenState, type Shopper } from './state';

const LONGEST_BARCODE = 14;
/** The camera reports a code several times a second: the time that the shopper has to take it out of view. */
const PAUSE_AFTER_PRODUCT = 2500;
const PAUSE_AFTER_TOAST = 1000;
/** The time within which a scanned web address may redirect to a store's link. */
const LONGEST_DETOUR = 15_000;

const t = I18n.translate;

/** One shopper's visit to the screen: the token, the store, and the handling of scanned codes. */
export class ScanSession extends ScreenState {
  readonly page = new PageBridge(this);
  readonly payment = new PaymentFlow(this);
  readonly languageId = currentStore.state()?.store.language ?? '';
  token = '';
  xToken = '';
  memberEmail = '';
  storeId = '';
  /** The store that the backend has recorded. `storeId` is ahead of it while the shopper confirms a change. */
  private recordedStoreId = '';
  private shouldScan = false;
  private lastProduct = { code: '', type: '' };

  constructor(
    readonly shopper: Shopper,
    /** The store of the link that opened the screen. */
    private readonly linkedStoreId: string,
    readonly leave: () => void,
  ) {
    super();
  }

  start = async (): Promise<void> => {
    this.set({ isLoading: true });
    this.memberEmail = (await MemberSession.getUserEmail().catch(() => '')) ?? '';
    const { languageId, shopper, memberEmail } = this;
    const reply = await ScanAndGoRequests.getToken({
      buCode: sagMarketCode(),
      langId: languageId,
      memberNumber: shopper.memberNumber,
      memberEmail,
      deviceId: await deviceId().catch(() => ''),
    });
    this.set({ isLoading: false, orderQty: reply?.committedOrderQty ?? 0 });
    if (!reply?.token) {
      return this.enqueue({
        alertType: 'ALERT',
        message: t('scanAndGo_alertMessage_unavailable'),
        top: { label: t('scanAndGo_alertButton_retry'), onPress: this.start },
        bottom: { label: t('general_exit'), onPress: this.leave },
      });
    }
    this.token = reply.token;
    this.xToken = reply.xToken ?? '';
    if (this.linkedStoreId) this.askToOpenStore();
    else this.resumeReads();
  };

  /** Anybody can write a link, and a change of store empties the basket. */
  private askToOpenStore(): void {
    this.enqueue({
      alertType: 'ALERT',
      message: t('scanAndGo_alertMessage_openStore'),
      top: { label: t('scanAndGo_alertButton_openStore'), onPress: () => this.setStore(this.linkedStoreId) },
      bottom: { label: t('scanAndGo_alertButton_cancel'), onPress: this.resumeReads },
    });
  }

  /** A read of the camera. A code that stays in view counts once, and none while an alert is open. */
  onBarcodeScan = (code: string, type: string): void => {
    if (!this.shouldScan || this.state.queue.length > 0 || this.state.isSheetOpen) return;
    ScanAndGoDevice.signalRead();
    this.setBarCode(code, type);
  };

  setBarCode(code: string, type: string): void {
    this.pauseReads();
    if (this.state.isScanStore) this.readStoreCode(code);
    else if (Number.isNaN(Number.parseInt(code, 10))) this.askToChangeStore(storeIdOf(code) ?? code);
    else if (code.length > LONGEST_BARCODE) this.tell(t('scanAndGo_alertMessage_bacodeTooLong'));
    else {
      this.startTimer('reads', PAUSE_AFTER_PRODUCT, this.resumeReads);
      this.lastProduct = { code, type };
      if (!this.page.call('addItem', code, type)) this.tell(undefined, this.backToScanning);
    }
  }

  addItemFail(message?: string): void {
    ScanAndGoEvents.sendAddToCartEventFailure(this.lastProduct.code, this.lastProduct.type);
    this.tell(message);
  }

  private readStoreCode(code: string): void {
    const storeId = storeIdOf(code);
    if (storeId) this.setStore(storeId);
    else if (isWebAddress(code)) {
      this.page.visit(code);
      this.startTimer('reads', LONGEST_DETOUR, this.scanStoreFail);
    } else this.scanStoreFail();
  }

  /** The web view was sent to a store's link. */
  reachStoreLink(storeId: string): void {
    this.pauseReads();
    if (this.state.isScanStore) {
      // The page has done its job. If it stayed alive, it could open further stores, or break this one by navigating.
      this.page.visit();
      this.setStore(storeId);
      return;
    }
    this.storeId = storeId;
    this.askToChangeStore(storeId);
    this.page.show('index');
  }

  private async setStore(storeId: string): Promise<void> {
    this.set({ isLoading: true });
    const store = storeId ? await ScanAndGoRequests.getStore(storeId, this.token) : undefined;
    this.set({ isLoading: false });
    if (store?.responseCode !== '00' || !store.storeName) return this.scanStoreFail();
    if (storeId !== this.recordedStoreId) this.page.forgetScans();
    this.storeId = storeId;
    this.recordedStoreId = storeId;
    this.set({ isScanStore: false, scan: true, storeName: store.storeName });
    // Reloaded in any case: the change may have emptied the basket.
    this.page.visit();
    this.page.show('index');
    this.enqueue({
      alertType: 'TOAST',
      subtext: t('scanAndGo_label_setStore'),
      title: store.storeName,
      finishHandler: () => this.startTimer('reads', PAUSE_AFTER_TOAST, this.resumeReads),
    });
  }

  scanStoreFail = (): void => {
    this.pauseReads();
    this.restoreStore();
    this.tell(t('scanAndGo_alertMessage_storeNotFound'));
  };

  askToChangeStore = (storeId?: string): void =>
    this.enqueue({
      alertType: 'ALERT',
      message: t('scanAndGo_alertMessage_confirmChangeStore'),
      top: {
        label: t('scanAndGo_alertButton_changeStore'),
        onPress: () => (storeId ? this.setStore(storeId) : this.chooseStore()),
      },
      bottom: { label: t('scanAndGo_alertButton_cancel'), onPress: this.cancelChangeStore },
    });

  cancelChangeStore = (): void => {
    if (this.storeId !== this.recordedStoreId) this.restoreStore();
    this.resumeReads();
  };

  /** Back to the recorded store and its page; anything else in the web view is closed. */
  private restoreStore(): void {
    this.storeId = this.recordedStoreId;
    if (this.state.isScanStore) {
      this.page.visit();
      // The page may have filled the screen, and only the scanner's bar has a back button.
      this.set({ scan: true });
    } else this.backToScanning();
  }

  chooseStore(): void {
    this.set({ isScanStore: true, scan: true });
    this.resumeReads();
  }

  openPage(page: 'index' | 'basket' | 'order'): void {
    if (!this.token) return;
    this.set({ scan: false });
    this.page.show(page);
  }

  backToScanning = async (): Promise<void> => {
    // The next page could not load, and the receipt may still be asked for.
    if (this.state.isReceipt && (await NetworkStatus.checkConnectivity()) === false)
      return this.tell(t('scanAndGo_alertMessage_unavailable'));
    this.set({ scan: true });
    this.page.show('index');
    this.payment.end();
    this.resumeReads();
  };

  pageFail = (): void => {
    if (this.state.isScanStore && this.state.scan) {
      this.scanStoreFail();
      return;
    }
    this.page.visit();
    this.payment.end();
    this.enqueue({
      alertType: 'ALERT',
      message: t('scanAndGo_alertMessage_unavailable'),
      top: { label: t('scanAndGo_alertButton_retry'), onPress: this.backToScanning },
      bottom: { label: t('general_exit'), onPress: this.leave },
    });
  };

  /** An alert with one button; by default with a general error message. */
  tell(message?: string | null, onPress = this.resumeReads): void {
    const top = { label: t('scanAndGo_button_dismiss'), onPress };
    this.enqueue({ alertType: 'ALERT', message: message || t('general_default_error_message'), top });
  }

  private pauseReads(): void {
    this.shouldScan = false;
    this.stopTimer('reads');
  }

  private resumeReads = (): void => {
    this.stopTimer('reads');
    this.shouldScan = true;
  };
}
