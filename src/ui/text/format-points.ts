import { formatCount } from '@/rules/product/currency';

/** A number of points in the market's format. Backends send some as a text, some not at all. */
export const formatPoints = (points: number | string | undefined): string => formatCount(Number(points) || 0);
