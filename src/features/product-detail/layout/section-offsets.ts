import { type Section, sections } from '../page/types';
import { type RowId, rowOrder } from './row-order';

/** Measured heights of the pictures at the top and of each section. The tabs take no space once they are pinned. */
export type Heights = Partial<Record<'top' | Section, number>>;

/** The scroll offset at which a section is right under the pinned tabs. */
export const offsetOf = (section: Section, heights: Heights): number =>
  sections.slice(0, sections.indexOf(section)).reduce((sum, name) => sum + (heights[name] ?? 0), heights.top ?? 0);

/** The tab of the section at the top; -1 above the first. At the page's end it is the last one that has content. */
export function tabAt(offset: number, heights: Heights, isAtEnd: boolean): number {
  // Scroll offsets are rounded.
  const isReached = (section: Section) => (isAtEnd && offset > 0) || offsetOf(section, heights) <= offset + 2;
  return sections.findLastIndex((section) => Boolean(heights[section]) && isReached(section));
}

const ordinals = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth'];

/** The rows of the recommendations, with the product recommendation at the index `position`. */
export function recommendationRows(position: string): readonly RowId[] {
  const index = ordinals.indexOf(position);
  if (index < 0) return rowOrder.recommendations;
  const others = rowOrder.recommendations.filter((id) => id !== 'productRecommendation');
  return [...others.slice(0, index), 'productRecommendation', ...others.slice(index)];
}
