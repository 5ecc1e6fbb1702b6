import type { ComponentProps } from 'react';
import { PageScroll } from '@/ui/layout/PageScroll';

/**
 * The scrolling part of a filter panel. A choice renders the price anew, without a bound that is still being typed:
 * while the keyboard is open, the first tap therefore only leaves the field, which searches the bound.
 */
export const FilterSections = (props: ComponentProps<typeof PageScroll>) => (
  <PageScroll keyboardShouldPersistTaps="never" {...props} />
);
