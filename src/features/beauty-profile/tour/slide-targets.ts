import { TutorialTourSlideLabel } from '../service/tutorial';

const { tutorial3, tour1, tour5 } = TutorialTourSlideLabel;

/** Another slide, or out to the beauty profile. */
export type Move = TutorialTourSlideLabel | 'leave';

/** Where a slide's buttons lead. Skipping the tutorial leads to the tour; the last slide has one button only. */
export function slideTargets(slide: TutorialTourSlideLabel): { next: Move; skip?: Move } {
  if (slide === tour5) return { next: 'leave' };
  return { next: (slide + 1) as TutorialTourSlideLabel, skip: slide < tutorial3 ? tour1 : 'leave' };
}
