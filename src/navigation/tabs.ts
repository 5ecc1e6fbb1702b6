import type { RouteName } from './routes';

const tabNames = ['Home', 'Category', 'Discover', 'Cart', 'Account'] as const satisfies RouteName[];

/** The routes that are tabs of `Main`. */
export type TabName = (typeof tabNames)[number];

export const isTab = (name: string): boolean => tabNames.some((tab) => tab === name);
