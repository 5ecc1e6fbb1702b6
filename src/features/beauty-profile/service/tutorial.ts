import type { TutorialSlideRecord } from '@/records/beauty-profile';
import { ask } from '@/store/ask';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';

/** The slides of the tutorial and tour, in the order in which they show. */
export const TutorialTourSlideLabel = {
  tutorial1: 0,
  tutorial2: 1,
  tutorial3: 2,
  tour1: 3,
  tour2: 4,
  tour3: 5,
  tour4: 6,
  tour5: 7,
} as const;
export type TutorialTourSlideLabel = (typeof TutorialTourSlideLabel)[keyof typeof TutorialTourSlideLabel];

export interface TutorialSlide {
  label: TutorialTourSlideLabel;
  data: TutorialSlideRecord;
}

const labels = Object.values(TutorialTourSlideLabel);

/** All eight slides, or null. */
export async function getBeautyProfileTutorialData(): Promise<TutorialSlide[] | null> {
  const reply = await ask((onSuccess, onFailure) =>
    SkinAnalysisActions.getBeautyProfileTutorial({}, onSuccess, onFailure),
  ).catch(() => undefined);
  const records = reply?.data;
  if (!Array.isArray(records) || records.length !== labels.length) return null;
  const slides = labels.flatMap((label) => {
    const data = records[label];
    return data ? { label, data } : [];
  });
  return slides.length === labels.length ? slides : null;
}
