// One-click pay exists in one market: its code is loaded when it is first used.
import type { OwnOrderFlow } from '../../types';

export const loadTolvaryPayManager = async () => (await import('./tolvary-pay-manager')).TolvaryPayManager;

export const oneClickFlow: OwnOrderFlow = {
  handles: ({ isOneClickPay }) => isOneClickPay === true,
  start: async (parameters) => (await import('./one-click-flow')).payByOneClick(parameters),
};
