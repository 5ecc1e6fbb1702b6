import { useEffect } from 'react';

export interface TabProps {
  /** Increases when a review has been written, and once more when its thank-you is closed. The list then reloads. */
  reloads: number;
  /** Reports the total number of rows for the tab's title. */
  onCount?(count: number | undefined): void;
}

/** The standard tabs show the count in brackets after a label of several words. */
export function tabTitle(label: string, count: number | undefined, isEnhanced: boolean): string {
  if (count === undefined) return label;
  return !isEnhanced && label.includes(' ') ? `${label}(${count})` : `${label} ${count}`;
}

/** The title keeps its number while the list reloads. */
export function useCountReport(onCount: TabProps['onCount'], count: number | undefined, isReady: boolean): void {
  useEffect(() => {
    if (isReady) onCount?.(count);
  }, [onCount, count, isReady]);
}
