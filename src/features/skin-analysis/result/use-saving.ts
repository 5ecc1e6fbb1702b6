import { useEffect, useRef, useState } from 'react';
import { offerToSaveResult } from '@/flows/offer-to-save-result';
import { useIsSigningIn } from '@/flows/use-is-signing-in';
import { ask } from '@/store/ask';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';

async function save(analysisId?: string): Promise<void> {
  const reply = await ask<{ data?: { status?: { code?: number } } }>((done, failed) =>
    SkinAnalysisActions.postGlowscanBeautyProfileUserUpdate({ analysisId }, done, failed),
  );
  const status = reply?.data?.status;
  if (status?.code !== 1000) throw { code: status?.code };
}

/**
 * Saves the analysis of a guest who has signed in: through the result's own link, which opens it again with
 * `updateResult`, or on a page above it, such as a product's. Returns whether it is still unsaved.
 */
export function useSaving(analysisId: string | undefined, isMember: boolean, updateResult = false): boolean {
  const [wasGuest] = useState(!isMember);
  const [isSaved, setSaved] = useState(false);
  const hasTried = useRef(false);
  const isSigningIn = useIsSigningIn();
  const isWanted = updateResult || (wasGuest && isMember && !!analysisId);
  useEffect(() => {
    if (!isWanted || isSigningIn || hasTried.current) return;
    hasTried.current = true;
    const trySaving = (): Promise<void> =>
      save(analysisId).then(
        () => setSaved(true),
        (failure) => offerToSaveResult(failure, trySaving),
      );
    trySaving();
  }, [isWanted, isSigningIn, analysisId]);
  return isWanted && !isSaved;
}
