import { useEffect } from 'react';
import { MemberSession } from '@/session/member-session';
import { currentStore, dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { useAppSelector } from '@/store/use-app-selector';
import type { TileProduct } from '../types';
import { checkProductStatus } from './personal-lists';

/** The sign-in loads the lists, but unlike the sign-in they are not kept after a restart or a change of market. */
function loadMissingLists(): void {
  const { personalizedData, personalizedChanges, isPersonalizedDataDue } = currentStore.state()?.pdp ?? {};
  const isLoading = personalizedChanges !== undefined;
  if (isLoading || (personalizedData && !isPersonalizedDataDue) || !MemberSession.isLogin()) return;
  dispatch(PdpActions.getPersonalizedData());
}

/** Whether the product is on the member's wish list, and on the list for back-in-stock notifications. */
export function usePersonalStatus(productData?: TileProduct | null): { isHeart: boolean; isNotify: boolean } {
  const personalizedData = useAppSelector((state) => state.pdp.personalizedData);
  // biome-ignore lint/correctness/useExhaustiveDependencies: after a failed load the next change of a heart tries again
  useEffect(loadMissingLists, [personalizedData]);
  return checkProductStatus({ personalizedData, productData });
}
