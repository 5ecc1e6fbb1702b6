import { useLayoutEffect } from 'react';
import { addPageTitle } from '@/platform/page-title';
import { useIsInFront } from './use-is-in-front';

/** Tells a browser the name of the page in front. `AppBar` does it for all pages that it stands on. */
export function usePageTitle(title: string | undefined): void {
  const isInFront = useIsInFront();
  useLayoutEffect(() => (isInFront && title ? addPageTitle(title) : undefined), [isInFront, title]);
}
