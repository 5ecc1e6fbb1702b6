import type { AcneKind, GlowscanScanMessage, SkinConcern } from '@/records/skin-analysis';
import { bandOf, scoreOf } from '../helper/scores';

export interface PlacedPointer {
  concern: SkinConcern;
  x: number;
  y: number;
}

/** The concerns with a spot from the scan, on a photo that is drawn at `scale`. */
export const positionPointers = (
  concerns: SkinConcern[],
  points: GlowscanScanMessage['points'],
  scale: number,
): PlacedPointer[] =>
  concerns.flatMap((concern) => {
    const code = concern.concernCode?.toLowerCase() ?? '';
    const point = Object.entries(points ?? {}).find(([part]) => code.includes(part.toLowerCase()))?.[1];
    return point?.x && point.y ? { concern, x: point.x * scale, y: point.y * scale } : [];
  });

const hues = { PRIORITY: 'red', NORMAL: 'orange', STRENGTH: 'green' } as const;

/** Undefined for a concern without a score. */
export const hueOf = (concern?: SkinConcern) => (Number.isNaN(scoreOf(concern)) ? undefined : hues[bandOf(concern)]);

/** Bright enough for a photo and for black. */
export const hueColors = { red: '#FF5A65', orange: '#FFA13D', green: '#4CD07D' };

/** "Papules (3)" contains a name and a count. */
export function readAcneLabel({ label = '' }: AcneKind): { name: string; count: string } {
  const [, name = label, count = ''] = /^(.*?)\s*\((\d+)\)$/.exec(label) ?? [];
  return { name, count };
}
