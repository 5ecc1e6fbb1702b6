import { isForShoppers } from '@/basics/is-for-shoppers';

/**
 * A value that a test has set as a global variable. Undefined in a build for shoppers: there no setting may make a
 * payment succeed.
 */
export const testSetting = <Value>(name: string): Value | undefined =>
  isForShoppers() ? undefined : Reflect.get(globalThis, name);
