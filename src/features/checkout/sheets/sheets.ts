import type { ComponentType } from 'react';
import type { RowProps } from '../page/types';

/** What lies over the page. All are always drawn; each shows itself by `page.openSheet` or by a state of its own. */
export const sheets: Record<string, ComponentType<RowProps>> = {};
