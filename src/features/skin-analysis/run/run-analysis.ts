import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { MiddlewareFailure } from '@/network/api-error-handler';
import type { SkinAnswers } from '@/records/skin-analysis';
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

/**
 * One analysis: the result and the routine are stored, the products are returned. It rejects when the analysis or the
 * routine fails.
 */
export async function runAnalysis(
  answers: SkinAnswers,
  selfie: string,
  { onStage, isWanted }: Watcher,
): Promise<GlowscanResultParams> {
  const { age, gender, skinType, skinSensitive } = answers;
  const result = await ask((done, failed) =>
    SkinAnalysisActions.postSkinAnalyst(age, gender, skinType, skinSensitive, selfie, done, failed),
  );
  // For example a maintenance notice.
  if (!result) throw new Error('The analysis has no result');
  if (!isWanted()) return {};

  onStage('routine');
  const concerns = Array.isArray(result.concerns) ? result.concerns : [];
  await ask((done, failed) =>
    SkinAnalysisActions.postGlowscanRoutine(routineTags(answers, concerns), result.analysisId, done, failed),
  );
  if (!isWanted()) return {};

  onStage('products');
  return loadConcernProducts(concerns, isWanted);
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
