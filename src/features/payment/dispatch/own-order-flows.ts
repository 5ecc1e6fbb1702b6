import { oneClickFlow } from '../one-click/lazy';
import { walletFlows } from '../wallets/phone-wallets';
import type { OwnOrderFlow } from './types';

/** The phone wallets and one-click pay. */
export const ownOrderFlows: OwnOrderFlow[] = [...walletFlows, oneClickFlow];
