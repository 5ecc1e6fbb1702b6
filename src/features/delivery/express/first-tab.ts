export const HOME_TAB = 0;
export const PICKUP_TAB = 1;

export interface TabFacts {
  /** The tab that the opener requests. */
  selectedTabIndex?: number;
  /** The express bag, or a guest's last choice, is for home delivery. */
  isHomeExpressDelivery: boolean;
  showCCE: boolean;
  showFD: boolean;
}

/** A market with one kind of express has one tab, whatever is requested. */
export function firstTab({ selectedTabIndex, isHomeExpressDelivery, showCCE, showFD }: TabFacts): number {
  if (!showCCE) return HOME_TAB;
  if (!showFD) return PICKUP_TAB;
  return selectedTabIndex ?? (isHomeExpressDelivery ? HOME_TAB : PICKUP_TAB);
}
