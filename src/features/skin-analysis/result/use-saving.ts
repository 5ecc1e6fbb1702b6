import { useEffect, useRef, useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { ask } from '@/store/ask';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { useIsInFront } from '@/ui/layout/use-is-in-front';

const save = (analysisId?: string) =>
  ask<{ data?: { status?: { code?: number } } }>((done, failed) =>
    SkinAnalysisActions.postGlowscanBeautyProfileUserUpdate({ analysisId }, done, failed),
  ).then(
    (reply) => reply?.data?.status?.code === 1000,
    () => false,
  );

/**
 * Saves the analysis of a guest who has signed in: through the result's own link, which opens it again with
 * `updateResult`, or on a page above it, such as a product's. Returns whether it is still unsaved.
 */
export function useSaving(analysisId: string | undefined, isMember: boolean, updateResult = false): boolean {
  const [wasGuest] = useState(!isMember);
  const [isSaved, setSaved] = useState(false);
  const hasTried = useRef(false);
  const isInFront = useIsInFront();
  const isWanted = updateResult || (wasGuest && isMember && !!analysisId);
  useEffect(() => {
    if (!isWanted || !isInFront || hasTried.current) return;
    hasTried.current = true;
    save(analysisId).then((hasWorked) => {
      setSaved(hasWorked);
      if (!hasWorked) Dialogs.showLocalWithTitle('formUpdate_error_title', 'formUpdate_error_message');
    });
  }, [isWanted, isInFront, analysisId]);
  return isWanted && !isSaved;
}
