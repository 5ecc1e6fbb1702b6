import { asList } from '@/basics/as-list';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { MiddlewareFailure } from '@/network/api-error-handler';
import type { GlowscanRoutineEntry, SkinAnalystData, SkinAnswers } from '@/records/skin-analysis';
import { ask } from '@/store/ask';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import type { GlowscanResultParams } from '../routes';
import { loadConcernProducts } from './concern-products';
import { routineTags } from './routine-tags';

export type RunStage = 'analysis' | 'routine' | 'products';

interface Watcher {
  onStage(stage: RunStage): void;
  /** Nothing more is sent once the shopper has left. */
  isWanted(): boolean;
}

export interface FinishedRun {
  analysis: SkinAnalystData;
  routines: GlowscanRoutineEntry[];
  products: GlowscanResultParams;
}

/** One analysis. It rejects when the analysis or the routine fails, and has no result for a shopper who has left. */
export async function runAnalysis(
  answers: SkinAnswers,
  selfie: string,
  { onStage, isWanted }: Watcher,
): Promise<FinishedRun | undefined> {
  const { age, gender, skinType, skinSensitive } = answers;
  const analysis = await ask((done, failed) =>
    SkinAnalysisActions.postSkinAnalyst(age, gender, skinType, skinSensitive, selfie, done, failed),
  );
  // For example a maintenance notice.
  if (!analysis) throw new Error('The analysis has no result');
  if (!isWanted()) return undefined;

  onStage('routine');
  const concerns = asList(analysis.concerns);
  const routine = await ask((done, failed) =>
    SkinAnalysisActions.postGlowscanRoutine(routineTags(answers, concerns), analysis.analysisId, done, failed),
  );
  if (!isWanted()) return undefined;

  onStage('products');
  const products = await loadConcernProducts(concerns, isWanted);
  return isWanted() ? { analysis, routines: asList(routine?.data), products } : undefined;
}

/**
 * What to tell the shopper when a run fails. The middleware refuses a photo with a reason, and a code above those of
 * HTTP; any other failure may pass.
 */
export function problemOf(failure: unknown): string {
  const { code, message } = (failure ?? {}) as Partial<MiddlewareFailure>;
  const reason = Number(code) > 599 && (MessageCatalogue.getMessage(String(code)) || message);
  return reason || I18n.translate('glowscan_analysis_failed');
}
