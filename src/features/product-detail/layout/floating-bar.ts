import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { useTopInset } from '@/ui/layout/use-insets';
import { Theme } from '@/ui/tokens/design-tokens';

/** Whether the page's bar lies transparent over the picture, until the tabs are pinned below it. */
export const hasFloatingBar = (): boolean => BuConfigFlags.isPDPExpressVipEnable() === true;

/** How far the page begins below the phone's status bar. */
const GAP = 10;

/** Where the page begins under such a bar, and how much of it the bar covers. Both are 0 under any other. */
export function useFloatingBar(): { start: number; covered: number } {
  const inset = useTopInset();
  if (!hasFloatingBar()) return { start: 0, covered: 0 };
  return { start: inset + GAP, covered: Theme.NavBarHeight - Theme.NavBarPaddingTop - GAP };
}
