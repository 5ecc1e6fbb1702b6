import { Platform } from 'react-native';

/** A number of points with its digits in groups, as backends send it: some as a text, some not at all. */
export function formatPoints(points: number | string | undefined): string {
  const count = Number(points) || 0;
  return Platform.OS === 'android' ? String(count).replace(/\B(?=(\d{3})+(?!\d))/g, ',') : count.toLocaleString();
}
