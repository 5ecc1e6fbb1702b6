import type { CategoryRecord } from '@/records/catalogue';

/** The entry of the tree that stands for what the member bought before. */
export const isBuyItAgain = (category?: CategoryRecord): boolean => category?.categoryCode?.toLowerCase() === 'bi';
