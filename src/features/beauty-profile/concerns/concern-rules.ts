import { listed } from '@/config/language/punctuation';
import type { BeautyProfileConcern, BeautyProfileConcernGroup } from '@/records/beauty-profile';

const typeOrder = ['SKIN_TYPE', 'SKIN_CONCERN', 'PRODUCT_EFFICACY', 'MAKEUP_STYLE'];
const LONGEST_SUMMARY = 15;

/** The options by type. Types that the app does not know come first. */
export const groupConcerns = (options: BeautyProfileConcern[]): BeautyProfileConcernGroup[] =>
  [...new Set(options.map(({ type }) => type))]
    .sort((a, b) => typeOrder.indexOf(a) - typeOrder.indexOf(b))
    .map((type) => ({ type, data: options.filter((option) => option.type === type) }));

export const isChosen = (selection: BeautyProfileConcern[], option: BeautyProfileConcern) =>
  selection.some(({ id }) => id === option.id);

/** The selection after a press. A member has at most one skin type. */
export function toggleConcern(selection: BeautyProfileConcern[], option: BeautyProfileConcern): BeautyProfileConcern[] {
  if (isChosen(selection, option)) return selection.filter(({ id }) => id !== option.id);
  const kept = option.type === 'SKIN_TYPE' ? selection.filter(({ type }) => type !== 'SKIN_TYPE') : selection;
  return [...kept, option];
}

export function summaryOf(chosen: BeautyProfileConcern[]): string {
  const joined = listed(chosen.map(({ text }) => text));
  return joined.length > LONGEST_SUMMARY ? `${joined.slice(0, LONGEST_SUMMARY)}...` : joined;
}
