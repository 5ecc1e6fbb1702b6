import { isForShoppers } from '@/basics/is-for-shoppers';

/** What a test has set as a global variable. Nothing in a build for shoppers: there no setting may let a payment succeed. */
export const testSetting = <Value>(name: string): Value | undefined =>
  isForShoppers() ? undefined : Reflect.get(globalThis, name);
