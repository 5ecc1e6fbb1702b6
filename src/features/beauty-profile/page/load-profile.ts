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
  /** A request failed. */
  isIncomplete?: boolean;
  /** It failed, and the connection is not to blame. */
  isFault?: boolean;
}

const PREVIEW_LENGTH = 3;

/** Up to two for eyes and cheeks; lip products fill the rest. */
async function previewOf({ eyeCheeks, lips }: SeasonalColor, provider: ProductsProvider) {
  const found = await Promise.all([
    provider.getProducts({ codes: asList(eyeCheeks?.productCodeList), maxLength: 2 }),
    provider.getProducts({ codes: asList(lips?.productCodeList), maxLength: PREVIEW_LENGTH }),
  ]);
  return found.flat().slice(0, PREVIEW_LENGTH);
}

/**
 * Requests at the same time what needs no other answer. It never rejects: data that failed to load stays as in `before`.
 */
export async function loadProfile(isMember: boolean, provider: ProductsProvider, before?: Profile): Promise<Profile> {
  const profile: Profile = { ...before, isIncomplete: false };
  dispatch(FormActions.getConfigParam());

  async function loadSummary() {
    profile.tagging = await fetchProfilePage('tagging');
    const season = isMember && profile.tagging?.seasonalColor;
    if (season) profile.previewProducts = await previewOf(season, provider);
  }
  async function loadConcernGroups() {
    profile.allConcern = (await fetchConcernGroups()) ?? profile.allConcern;
  }
  async function loadHistory() {
    profile.history = asList(await fetchProfilePage('glowscan/history'));
  }
  const ofMembers = isMember ? [storeMyConcerns(), loadConcernGroups(), loadHistory()] : [];
  const outcomes = await Promise.allSettled([loadSummary(), ...ofMembers]);
  const failure = outcomes.find((outcome) => outcome.status === 'rejected');
  if (failure) Object.assign(profile, { isIncomplete: true, isFault: wasAnswered(failure.reason) });
  return profile;
}
