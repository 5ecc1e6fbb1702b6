import type { OwnOrderRoadRow, RoadRow } from './types';

/** The phone wallets and one-click pay. */
export const ownOrderRoads: OwnOrderRoadRow[] = [];

/** The providers, by the code of the order's payment mode. The first row that takes an order gets it. */
export const roads: RoadRow[] = [];
