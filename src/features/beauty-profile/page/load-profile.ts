import { asList } from '@/basics/as-list';
import { wasAnswered } from '@/basics/outcome';
import type { BeautyProfileConcernGroup, GlowscanTaggingData, SeasonalColor } from '@/records/beauty-profile';
import type { ProductWsDTO } from '@/records/product';
import type { GlowscanHistoryItem } from '@/records/skin-analysis';
import { dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';
import { fetchConcernGroups, storeMyConcerns } from '../concerns/concern-requests';
import type { ProductsProvider } from '../products/products-provider';
import { fetchProfilePage } from './fetch-profile-page';

export interface Profile {
  tagging?: GlowscanTaggingData;
  /** For the Hueroom section. */
  previewProducts?: ProductWsDTO[];
  allConcern?: BeautyProfileConcernGroup[];
  history?: GlowscanHistoryItem[];
  /** A step failed, and the following ones were skipped. */
  isIncomplete?: boolean;
  /** It failed, and the connection is not to blame. */
  isFault?: boolean;
}

const PREVIEW_LENGTH = 3;

/** Up to two for eyes and cheeks; lip products fill the rest. */
async function previewOf({ eyeCheeks, lips }: SeasonalColor, provider: ProductsProvider) {
  const first = await provider.getProducts({ codes: asList(eyeCheeks?.productCodeList), maxLength: 2 });
  const maxLength = PREVIEW_LENGTH - first.length;
  return [...first, ...(await provider.getProducts({ codes: asList(lips?.productCodeList), maxLength }))];
}

/** One request after another. It never rejects: data that failed to load stays as in `before`. */
export async function loadProfile(isMember: boolean, provider: ProductsProvider, before?: Profile): Promise<Profile> {
  const profile: Profile = { ...before, isIncomplete: false };
  dispatch(FormActions.getConfigParam());
  try {
    profile.tagging = await fetchProfilePage<GlowscanTaggingData>('tagging');
    if (!isMember) return profile;
    const season = profile.tagging?.seasonalColor;
    if (season) profile.previewProducts = await previewOf(season, provider);
    await storeMyConcerns();
    profile.allConcern = (await fetchConcernGroups()) ?? profile.allConcern;
    profile.history = asList(await fetchProfilePage<GlowscanHistoryItem[]>('glowscan/history'));
  } catch (error) {
    profile.isIncomplete = true;
    profile.isFault = wasAnswered(error);
  }
  return profile;
}
