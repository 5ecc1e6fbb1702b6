/**
 * Whether this build goes to shoppers. Vendor doubles and helpers for developers and tests are left out of it.
 * "preprod" does not contain "_prod".
 */
export const isProductionBuild = (): boolean => Boolean(process.env.EXPO_PUBLIC_APP_ENVIRONMENT?.endsWith('_prod'));
