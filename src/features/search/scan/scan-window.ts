import type { CodeRead } from '@/platform/barcode-camera';
import { Theme } from '@/ui/tokens/design-tokens';

/** The side of the square in which codes are read. */
export const SCAN_WINDOW = 0.7 * Theme.deviceWidth;

/** The total height of the top bar and the background below the preview. */
const BARS = 88;

/** Whether the code is completely inside the window. */
export function isInWindow({ origin, size }: CodeRead['bounds'], side = SCAN_WINDOW): boolean {
  const left = (Theme.deviceWidth - side) / 2;
  const top = (Theme.deviceHeight - BARS - side) / 2;
  return (
    origin.x > left && origin.y > top && origin.x + size.width < left + side && origin.y + size.height < top + side
  );
}
