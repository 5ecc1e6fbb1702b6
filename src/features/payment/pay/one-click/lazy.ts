// One-click pay exists in one market: its code is loaded when it is first used.
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { fetchScreens } from '@/navigation/features';
import type { OwnOrderFlow } from '../../types';

export const loadTolvaryPayManager = async () => (await import('./tolvary-pay-manager')).TolvaryPayManager;

const loadFlow = () => import('./one-click-flow');

export async function fetchOneClickPay(): Promise<void> {
  if (BuConfigFlags.isShowTolvaryPay()) await Promise.all([loadFlow(), fetchScreens('CardKitDouble')]);
}

export const oneClickFlow: OwnOrderFlow = {
  handles: ({ isOneClickPay }) => isOneClickPay === true,
  start: async (parameters) => (await loadFlow()).payByOneClick(parameters),
};
