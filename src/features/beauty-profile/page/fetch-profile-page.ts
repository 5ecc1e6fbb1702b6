import type { ProfilePages } from '@/records/beauty-profile';
import { ask } from '@/store/ask';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';

/** One of the middleware's beauty profile pages, by its key. */
export async function fetchProfilePage<Key extends keyof ProfilePages>(
  key: Key,
): Promise<ProfilePages[Key] | undefined> {
  const reply = await ask((onSuccess, onFailure) =>
    SkinAnalysisActions.getGlowscanBeautyProfilepage({ key }, onSuccess, onFailure),
  );
  return (reply?.data ?? undefined) as ProfilePages[Key] | undefined;
}
