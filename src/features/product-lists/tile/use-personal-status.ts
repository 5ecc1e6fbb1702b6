import { useEffect } from 'react';
import { MemberSession } from '@/session/member-session';
import { currentStore, dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { useAppSelector } from '@/store/use-app-selector';
import type { TileProduct } from '../types';
import { checkProductStatus } from './personal-lists';

/** The market whose lists were asked for last. */
let askedIn: string | undefined;

/** Whether the member wishes for the product, and waits for it. */
export function usePersonalStatus(productData?: TileProduct | null): { isHeart: boolean; isNotify: boolean } {
  const personalizedData = useAppSelector((state) => state.pdp.personalizedData);
  useEffect(() => {
    // The sign-in loads the lists, but they don't outlive a restart or a move to another market as the sign-in does.
    const market = currentStore.region();
    if (askedIn === market || personalizedData || !MemberSession.isLogin()) return;
    askedIn = market;
    dispatch(PdpActions.getPersonalizedData());
  }, [personalizedData]);
  return checkProductStatus({ personalizedData, productData });
}
