import { Platform, Vibration } from 'react-native';
import { ApplePay } from './apple-pay';
import { openAddress } from './open-address';

let speaker: AudioContext | undefined;

/** Only browsers have a tone generator, and they play nothing before the first touch. */
function beep(): void {
  if (typeof AudioContext === 'undefined' || !navigator.userActivation?.hasBeenActive) return;
  speaker ??= new AudioContext();
  const tone = new OscillatorNode(speaker, { frequency: 1800 });
  tone.connect(new GainNode(speaker, { gain: 0.1 })).connect(speaker.destination);
  tone.start();
  tone.stop(speaker.currentTime + 0.08);
}

export const ScanAndGoDevice = {
  /** Signals that a code was read to the shopper, whose eyes are on the shelf. */
  signalRead: (): void => (Platform.OS === 'web' ? beep() : Vibration.vibrate(80)),
};

export const ApplePayWallet = {
  hasCard: async (): Promise<boolean> => (await ApplePay.getResource()) === '200',
  /** The phone's wallet app, where a card is added. */
  openPay: (): Promise<boolean> => openAddress('shoebox://'),
};
