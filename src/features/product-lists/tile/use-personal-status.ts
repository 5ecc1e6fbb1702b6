import { useEffect } from 'react';
import { MemberSession } from '@/session/member-session';
import { currentStore, dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { useAppSelector } from '@/store/use-app-selector';
import type { TileProduct } from '../types';
import { checkProductStatus } from './personal-lists';

/** The sign-in loads the lists, but they don't outlive a restart or a move to another market as the sign-in does. */
function loadMissingLists(): void {
  const { personalizedData, personalizedChanges, isPersonalizedDataDue } = currentStore.state()?.pdp ?? {};
  const isLoading = personalizedChanges !== undefined;
  if (isLoading || (personalizedData && !isPersonalizedDataDue) || !MemberSession.isLogin()) return;
  dispatch(PdpActions.getPersonalizedData());
}

/** Whether the member wishes for the product, and waits for it. */
export function usePersonalStatus(productData?: TileProduct | null): { isHeart: boolean; isNotify: boolean } {
  const personalizedData = useAppSelector((state) => state.pdp.personalizedData);
  // biome-ignore lint/correctness/useExhaustiveDependencies: after a failed load the next change of a heart tries again
  useEffect(loadMissingLists, [personalizedData]);
  return checkProductStatus({ personalizedData, productData });
}
