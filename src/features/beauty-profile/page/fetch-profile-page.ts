import { ask } from '@/store/ask';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';

/** One of the middleware's beauty profile pages, by its key. */
export async function fetchProfilePage<Data>(key: string): Promise<Data | undefined> {
  const reply = await ask<{ data?: unknown } | undefined>((onSuccess, onFailure) =>
    SkinAnalysisActions.getGlowscanBeautyProfilepage({ key }, onSuccess, onFailure),
  );
  return (reply?.data ?? undefined) as Data | undefined;
}
