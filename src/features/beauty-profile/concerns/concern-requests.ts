import { asList } from '@/basics/as-list';
import type { BeautyProfileConcern, BeautyProfileConcernGroup, MyConcernsReply } from '@/records/beauty-profile';
import { ask } from '@/store/ask';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { fetchProfilePage } from '../page/fetch-profile-page';
import { groupConcerns } from './concern-rules';

/** The middleware also answers notices with success: they contain no list, and nothing was saved. */
function expectDone(reply: MyConcernsReply | undefined): MyConcernsReply {
  if (reply?.status?.code !== 1000) throw { code: reply?.status?.code };
  return reply;
}

/** Loads the member's concerns into the store. */
export const storeMyConcerns = () =>
  ask<MyConcernsReply | undefined>((onSuccess, onFailure) =>
    SkinAnalysisActions.getGlowscanBeautyProfileMyConcern({ key: 'myConcern' }, onSuccess, onFailure),
  );

export const fetchMyConcerns = (): Promise<BeautyProfileConcern[]> =>
  storeMyConcerns().then((reply) => asList(expectDone(reply).data));

/** All that can be chosen, by type. */
export async function fetchConcernGroups(): Promise<BeautyProfileConcernGroup[] | undefined> {
  const options = await fetchProfilePage('myConcernAll');
  return options && groupConcerns(asList(options));
}

/** Replaces the member's whole list, and reads it back. Without an answer to that the profile shows what was sent. */
export async function saveMyConcerns(data: BeautyProfileConcern[]): Promise<void> {
  await ask((onSuccess, onFailure) =>
    SkinAnalysisActions.postGlowscanBeautyProfileMyConcernUpdate({ key: 'update', data }, onSuccess, onFailure),
  ).then(expectDone);
  await storeMyConcerns().catch(() => undefined);
}
