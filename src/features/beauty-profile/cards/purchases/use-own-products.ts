import { useEffect } from 'react';
import { asList } from '@/basics/as-list';
import type { ProductWsDTO } from '@/records/product';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { UserSelectors } from '@/store/user-selectors';
import { useLoad } from '@/ui/states/page-load';

/** Purchases without a rating. If there are none, the service does not answer, and this fails. */
const loadUnrated = () =>
  ask<Record<number, ProductWsDTO> | null>((onSuccess, onFailure) =>
    SkinAnalysisActions.getGlowscanBeautyProfilePurchaseHistoryProduct({}, onSuccess, onFailure),
  ).then((found) => Object.values(found ?? {}));

async function loadFavourites(memberNumber: string): Promise<ProductWsDTO[]> {
  const reply = await ask<{ data?: { products?: ProductWsDTO[] } }>((onSuccess, onFailure) =>
    SkinAnalysisActions.getGlowscanBeautyProfileProduct({ memberNumber }, onSuccess, onFailure),
  );
  return asList(reply.data?.products);
}

export interface OwnProducts {
  unrated?: ProductWsDTO[];
  /** One of each favourite brand. */
  favourites?: ProductWsDTO[];
}

/**
 * The products of the topmost cards. They load in parallel with the profile: cards that appeared after it would shift
 * the controls below. A new `turn` reloads them.
 */
export function useOwnProducts(isMember: boolean, turn: number): OwnProducts & { isComing: boolean } {
  const memberNumber = useAppSelector(MemberSession.getMemberNumber);
  // Identifies the member's purchases. If a link has opened the page, it may still be loading.
  const hashedId = useAppSelector(UserSelectors.hashedId);
  const isIdentified = !isMember || Boolean(hashedId);
  useEffect(() => {
    if (!isIdentified) dispatch(LoginActions.getUserHashedId({}));
  }, [isIdentified]);
  const unrated = useLoad(async () => (isIdentified ? loadUnrated() : []), `${isMember} ${hashedId} ${turn}`);
  const favourites = useLoad(
    async () => (isMember ? loadFavourites(memberNumber) : []),
    `${isMember} ${memberNumber} ${turn}`,
  );
  const isComing = !isIdentified || [unrated, favourites].some(({ status }) => status === 'loading');
  return { unrated: unrated.data, favourites: favourites.data, isComing };
}
