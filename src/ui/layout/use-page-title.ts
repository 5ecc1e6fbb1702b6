import { useLayoutEffect } from 'react';
import { addPageTitle } from '@/platform/page-title';
import { useIsInFront } from './use-is-in-front';

/** Sets the browser's title while the page is in front. `AppBar` does it for every page that has one. */
export function usePageTitle(title: string | undefined): void {
  const isInFront = useIsInFront();
  useLayoutEffect(() => (isInFront && title ? addPageTitle(title) : undefined), [isInFront, title]);
}
