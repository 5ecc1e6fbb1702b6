type Outcome = 'paid' | 'declined' | 'cancelled';

/** What phone wallets and payment apps answer in a test build. Tests set it as the global `paymentDoubles`. */
export interface PaymentDoubles {
  /** Apple Pay and Google Pay. */
  wallet?: Outcome | 'unsupported' | 'noCard';
  alipay?: Outcome | 'broken';
  momo?: Outcome;
  /** The brand's card kit does not start, or refuses what the backend answers to a charge. */
  cardKit?: 'broken' | 'refusesCharges';
  /** Whether the providers' own apps count as installed, whatever the device says. */
  hasApps?: boolean;
}

/** Nothing in a build for shoppers: there no setting may let a payment succeed. Unless told otherwise, they pay. */
export function paymentDoubles(): PaymentDoubles | undefined {
  if (process.env.EXPO_PUBLIC_APP_ENVIRONMENT?.endsWith('_prod')) return undefined;
  return (globalThis as { paymentDoubles?: PaymentDoubles }).paymentDoubles ?? {};
}

/** The stand-in backend refuses a token that begins with "declined". */
export const tokenOf = (outcome: string | undefined): string => `${outcome ?? 'paid'}-token`;
