import { allOverlays } from '@/navigation/features';

interface Stack {
  routes: readonly { key: string; name: string }[];
}

/** Kept after the overlay has closed: an iPhone cannot move an open screen from one layer to the other. */
const presented = new Set<string>();

/**
 * Whether a screen was opened over an overlay. An iPhone presents overlays in front of all its other screens, so these
 * must be presented too. By default they would become sheets that leave the top of the overlay in sight.
 */
export function isOverOverlay({ routes }: Stack, key: string): boolean {
  const position = routes.findIndex((route) => route.key === key);
  const isPresented = ({ name, key: other }: Stack['routes'][number]) =>
    allOverlays().includes(name) || presented.has(other);
  if (routes.slice(0, Math.max(0, position)).some(isPresented)) presented.add(key);
  return presented.has(key);
}
