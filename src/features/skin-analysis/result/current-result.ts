import { useState } from 'react';
import type { GlowscanRoutineEntry, GlowscanScanMessage, SkinAnalystData, SkinConcern } from '@/records/skin-analysis';
import { currentStore, dispatch } from '@/store/current-store';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';

export interface SkinResult {
  analysis: SkinAnalystData;
  concerns: SkinConcern[];
  /** From the history: without selfie and routine. */
  isStored: boolean;
  selfie?: string;
  annotation?: GlowscanScanMessage;
  routines: GlowscanRoutineEntry[];
}

const listOf = <Item>(list: Item[] | undefined) => (Array.isArray(list) ? list.filter(Boolean) : []);

/** The selfie and the routine in the store are those of the last run, so a stored result gets none of them. */
function readResult(): SkinResult {
  const { skinAnalystData, glowscanImage, skinAnnotation, glowscanRoutine } = currentStore.state()?.glowscan ?? {};
  const analysis = skinAnalystData ?? { isPast: true };
  const scores = { analysis, concerns: listOf(analysis.concerns) };
  if (analysis.isPast) return { ...scores, isStored: true, routines: [] };
  return {
    ...scores,
    isStored: false,
    selfie: glowscanImage,
    annotation: skinAnnotation,
    routines: listOf(glowscanRoutine),
  };
}

/** The result when the page opened: pages opened over it may store another one. */
export const useResult = () => useState(readResult)[0];

/** Before a result is opened, and again on the return to it, for the pages that are opened from it. */
export function storeCurrentResult(result: Omit<SkinResult, 'concerns'>): void {
  const { analysis, isStored, selfie, annotation, routines } = result;
  dispatch(SkinAnalysisActions.postSkinAnalystSuccess({ data: analysis }));
  if (isStored || !selfie) return;
  dispatch(SkinAnalysisActions.setGlowscanImage(selfie));
  dispatch(SkinAnalysisActions.setSkinAnnotation(annotation ?? {}));
  dispatch(SkinAnalysisActions.postGlowscanRoutineSuccess({ data: routines }));
}
