import { useEffect } from 'react';

export interface TabProps {
  /** How many reviews were written since the screen opened. Each loads the list anew. */
  written: number;
  /** Tells the tab's title how many rows there are in all. */
  onCount?(count: number | undefined): void;
}

/** The standard tabs put the count in brackets behind a label of several words. */
export function tabTitle(label: string, count: number | undefined, isEnhanced: boolean): string {
  if (count === undefined) return label;
  return !isEnhanced && label.includes(' ') ? `${label}(${count})` : `${label} ${count}`;
}

/** The title keeps its number while the list loads again. */
export function useCountReport(onCount: TabProps['onCount'], count: number | undefined, isReady: boolean): void {
  useEffect(() => {
    if (isReady) onCount?.(count);
  }, [onCount, count, isReady]);
}
