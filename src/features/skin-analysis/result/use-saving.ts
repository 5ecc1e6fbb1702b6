import { useEffect, useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { ask } from '@/store/ask';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';

const save = (analysisId?: string) =>
  ask<{ data?: { status?: { code?: number } } }>((done, failed) =>
    SkinAnalysisActions.postGlowscanBeautyProfileUserUpdate({ analysisId }, done, failed),
  ).then(
    (reply) => reply?.data?.status?.code === 1000,
    () => false,
  );

/** Saves the analysis of a guest who has signed in. Answers whether it is still unsaved. */
export function useSaving(isWanted: boolean, analysisId?: string): boolean {
  const [isSaved, setSaved] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    save(analysisId).then((hasWorked) => {
      setSaved(hasWorked);
      if (!hasWorked) Dialogs.showLocalWithTitle('formUpdate_error_title', 'formUpdate_error_message');
    });
  }, [isWanted, analysisId]);
  return isWanted && !isSaved;
}
