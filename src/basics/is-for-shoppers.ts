/**
 * Whether this build goes to shoppers. What stands in for a vendor, or helps developers and tests, is not there then.
 * "preprod" holds no "_prod".
 */
export const isForShoppers = (): boolean => Boolean(process.env.EXPO_PUBLIC_APP_ENVIRONMENT?.endsWith('_prod'));
