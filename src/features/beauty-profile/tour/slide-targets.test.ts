import { TutorialTourSlideLabel as slides } from '../service/tutorial';
import { slideTargets } from './slide-targets';

test.each([
  ['tutorial2', { next: slides.tutorial3, skip: slides.tour1 }],
  ['tutorial3', { next: slides.tour1, skip: 'leave' }],
  ['tour4', { next: slides.tour5, skip: 'leave' }],
  ['tour5', { next: 'leave' }],
] as const)('the buttons of %s', (slide, moves) => expect(slideTargets(slides[slide])).toEqual(moves));
