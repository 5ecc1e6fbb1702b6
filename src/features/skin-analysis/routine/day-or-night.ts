import type { NativeScrollEvent } from 'react-native';
import { Palette } from '@/ui/tokens/palette';

const EDGE_THRESHOLD = 40;

type Scroll = Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>;

/** Day at the start of the row of cards and night at its end; in between nothing changes. */
export function isDayAt({ layoutMeasurement, contentOffset, contentSize }: Scroll, wasDay: boolean): boolean {
  if (layoutMeasurement.width + contentOffset.x + EDGE_THRESHOLD >= contentSize.width) return false;
  return contentOffset.x <= EDGE_THRESHOLD || wasDay;
}

export const looks = {
  day: {
    page: ['#FFF3D1', Palette.page],
    card: Palette.surface,
    ink: Palette.text,
    soft: Palette.textSecondary,
    accent: Palette.accent,
    price: Palette.price,
  },
  night: {
    page: ['#101C3F', '#182850'],
    card: '#24395C',
    ink: Palette.textOnDark,
    soft: '#C9D6E6',
    accent: '#7FE7DE',
    price: '#FFB3CE',
  },
} as const;

export type Look = (typeof looks)[keyof typeof looks];
