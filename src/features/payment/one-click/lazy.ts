// One-click pay is offered in one market: its code comes when it is first used.
import type { OwnOrderRoadRow } from '../dispatch/types';

export const loadTolvaryPayManager = async () => (await import('./tolvary-pay-manager')).TolvaryPayManager;

export const oneClickRoad: OwnOrderRoadRow = {
  takes: ({ isOneClickPay }) => isOneClickPay === true,
  road: async (parameters) => (await import('./one-click-road')).payByOneClick(parameters),
};
