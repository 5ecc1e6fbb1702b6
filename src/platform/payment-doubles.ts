import { isProductionBuild } from '@/basics/is-production-build';
import { testSetting } from '@/basics/test-setting';

type Outcome = 'paid' | 'declined' | 'cancelled';

/** The answers of phone wallets and payment apps in a test build. Tests set it as the global `paymentDoubles`. */
export interface PaymentDoubles {
  /** Apple Pay and Google Pay. */
  wallet?: Outcome | 'unsupported' | 'noCard';
  /** Paid, but Alipay is still processing the payment, or does not know its result. */
  alipay?: Outcome | 'processing' | 'unknown' | 'broken';
  momo?: Outcome;
  /** The brand's card kit does not start, or refuses the backend's answer to a charge. */
  cardKit?: 'broken' | 'refusesCharges';
  /** Whether the providers' own apps count as installed, whatever the device says. */
  hasApps?: boolean;
}

/** Undefined in a build for shoppers: there no setting may make a payment succeed. By default they pay. */
export const paymentDoubles = (): PaymentDoubles | undefined =>
  isProductionBuild() ? undefined : (testSetting('paymentDoubles') ?? {});

/** The stand-in backend refuses a token that begins with "declined". */
export const tokenOf = (outcome: string | undefined): string => `${outcome ?? 'paid'}-token`;
