import { oneClickRoad } from '../one-click/lazy';
import { providerRoads } from '../providers/provider-roads';
import { walletRoads } from '../wallets/phone-wallets';
import type { OwnOrderRoadRow, RoadRow } from './types';

/** The phone wallets and one-click pay. */
export const ownOrderRoads: OwnOrderRoadRow[] = [...walletRoads, oneClickRoad];

/** The providers, by the code of the order's payment mode. The first row that takes an order gets it. */
export const roads: RoadRow[] = [...providerRoads];
