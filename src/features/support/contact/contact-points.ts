import type { ContactUsEntry } from '@/records/contact-us';
import { type Coordinate, isCoordinate } from '@/ui/map/region';

export type ContactPoint = ContactUsEntry & Coordinate;

const EARTH_RADIUS_KM = 6371;

/** The entries with a position on the map. */
export const pointsOf = (entries: readonly ContactUsEntry[]): ContactPoint[] =>
  entries.filter((entry): entry is ContactPoint => isCoordinate(entry));

/** In whole kilometres. */
export function distanceBetween(a: Coordinate, b: Coordinate): number {
  const sin = (degrees: number) => Math.sin((degrees * Math.PI) / 180);
  const cos = (degrees: number) => Math.cos((degrees * Math.PI) / 180);
  const cosine = sin(a.latitude) * sin(b.latitude) + cos(a.latitude) * cos(b.latitude) * cos(b.longitude - a.longitude);
  return Math.round(Math.acos(Math.min(1, cosine)) * EARTH_RADIUS_KM);
}

/** Opens the point in the phone's maps app; `system` is anything else where there is none. */
export function mapAddressOf(point: ContactPoint, system: string): string {
  const { latitude, longitude } = isCoordinate(point.geoPoint) ? point.geoPoint : point;
  const place = `${latitude},${longitude}`;
  // Brackets would end the label on Android, and encodeURIComponent does not encode them.
  const label = encodeURIComponent(point.title ?? '')
    .replace(/\(/g, '%28')
    .replace(/\)/g, '%29');
  if (system === 'ios') return `maps:0,0?q=${label}@${place}`;
  if (system === 'android') return `geo:0,0?q=${place}(${label})`;
  return `https://www.google.com/maps/@${place},14z`;
}
