import type { CodeRead } from '@/platform/barcode-camera';
import { Theme } from '@/ui/tokens/design-tokens';

/** The side of the square in the preview's middle in which codes are read. */
export const SCAN_WINDOW = 0.7 * Theme.deviceWidth;

/** Whether the code is completely inside the window. One without a position counts as inside. */
export function isInWindow(bounds: CodeRead['bounds'], preview: { width: number; height: number }): boolean {
  if (!bounds?.size.width && !bounds?.size.height) return true;
  const { origin, size } = bounds;
  const left = (preview.width - SCAN_WINDOW) / 2;
  const top = (preview.height - SCAN_WINDOW) / 2;
  return (
    origin.x > left &&
    origin.y > top &&
    origin.x + size.width < left + SCAN_WINDOW &&
    origin.y + size.height < top + SCAN_WINDOW
  );
}
