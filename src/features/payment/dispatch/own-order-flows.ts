import { Dialogs } from '@/alerts/dialogs';
import { oneClickFlow } from '../one-click/lazy';
import { walletFlows } from '../wallets/phone-wallets';
import type { OwnOrderFlow } from './types';

/** An order that nobody can pay is not placed. */
const withoutKit: OwnOrderFlow = {
  handles: ({ lacksKit }) => lacksKit === true,
  start: () => Dialogs.showLocal('checkout_payment_notAvailable'),
};

/** The phone wallets, one-click pay, and what this build cannot pay with. */
export const ownOrderFlows: OwnOrderFlow[] = [...walletFlows, oneClickFlow, withoutKit];
