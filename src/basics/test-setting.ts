import { isProductionBuild } from './is-production-build';

/**
 * A value that a test has set as a global variable. Undefined in a build for shoppers: there no setting may make a
 * payment succeed.
 */
export const testSetting = <Value>(name: string): Value | undefined =>
  isProductionBuild() ? undefined : Reflect.get(globalThis, name);
