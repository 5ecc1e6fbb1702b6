import { supportedAuthenticationTypesAsync } from 'expo-local-authentication';

/** Whether the phone knows its owner by face or finger. Browsers don't. */
export const hasBiometry = async (): Promise<boolean> =>
  (await supportedAuthenticationTypesAsync().catch(() => [])).length > 0;
