import type { ReactNode } from 'react';

/** Only a browser has a Tab key. See the twin of this file. */
export const SkipLink = (): ReactNode => null;
