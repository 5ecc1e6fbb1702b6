import { openAddress } from './open-address';

/** Atome's instalments. Its kit is not part of this build, so the payment's address opens in its app or the browser. */
export const AtomeBridge = {
  /** The payment's result arrives later, as a link into the app. False when nothing opened. */
  setPaymentUrl: (url: string): Promise<boolean> => openAddress(url),
};
