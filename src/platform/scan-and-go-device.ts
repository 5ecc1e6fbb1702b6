import { Platform, Vibration } from 'react-native';
import { ApplePay } from './apple-pay';
import { beep } from './beep';
import { openAddress } from './open-address';

export const ScanAndGoDevice = {
  /** Signals that a code was read to the shopper, whose eyes are on the shelf. */
  signalRead(): void {
    beep();
    if (Platform.OS !== 'web') Vibration.vibrate(80);
  },
};

export const ApplePayWallet = {
  hasCard: async (): Promise<boolean> => (await ApplePay.getResource()) === '200',
  /** The phone's wallet app, where a card is added. */
  openPay: (): Promise<boolean> => openAddress('shoebox://'),
};
