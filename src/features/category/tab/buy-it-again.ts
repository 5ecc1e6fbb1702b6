import type { CategoryRecord } from '@/records/catalogue';

/** The entry of the tree for what the member bought before. */
export const isBuyItAgain = (category?: CategoryRecord): boolean => category?.categoryCode?.toLowerCase() === 'bi';
