import { useEffect } from 'react';
import { MemberSession } from '@/session/member-session';
import { dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { useAppSelector } from '@/store/use-app-selector';
import type { TileProduct } from '../types';
import { checkProductStatus } from './personal-lists';

let isAsked = false;

/** Whether the member wishes for the product, and waits for it. */
export function usePersonalStatus(productData?: TileProduct | null): { isHeart: boolean; isNotify: boolean } {
  const personalizedData = useAppSelector((state) => state.pdp.personalizedData);
  useEffect(() => {
    // The sign-in loads the lists, but they don't outlive a restart as the sign-in does.
    if (isAsked || personalizedData || !MemberSession.isLogin()) return;
    isAsked = true;
    dispatch(PdpActions.getPersonalizedData());
  }, [personalizedData]);
  return checkProductStatus({ personalizedData, productData });
}
