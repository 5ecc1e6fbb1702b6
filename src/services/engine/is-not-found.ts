import { responseOf } from '@/basics/outcome';

/** What should be changed is not there; after a deletion whose answer was lost, that means that it was deleted. */
export const isNotFound = (failure: unknown): boolean => responseOf(failure)?.status === 404;
