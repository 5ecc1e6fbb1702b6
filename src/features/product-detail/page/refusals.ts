import { responseOf } from '@/basics/outcome';

/** The code of a backend's first error. */
export const messageCodeOf = (failure: unknown): string | undefined => responseOf(failure)?.data?.errors?.[0]?.msgCode;

/** The backend has nothing under the requested code. */
export const isNotFound = (failure: unknown): boolean => responseOf(failure)?.status === 404;
