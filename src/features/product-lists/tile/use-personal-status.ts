import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { MemberSession } from '@/session/member-session';
import { PdpActions } from '@/store/pdp/actions';
import type { RootState } from '@/store/root-reducer';
import type { TileProduct } from '../types';
import { checkProductStatus } from './personal-lists';

let isAsked = false;

/** Whether the member wishes for the product, and waits for it. */
export function usePersonalStatus(productData?: TileProduct | null): { isHeart: boolean; isNotify: boolean } {
  const dispatch = useDispatch();
  const personalizedData = useSelector((state: RootState) => state.pdp.personalizedData);
  useEffect(() => {
    // The sign-in loads the lists, but they don't outlive a restart as the sign-in does.
    if (isAsked || personalizedData || !MemberSession.isLogin()) return;
    isAsked = true;
    dispatch(PdpActions.getPersonalizedData());
  }, [personalizedData, dispatch]);
  return checkProductStatus({ personalizedData, productData });
}
