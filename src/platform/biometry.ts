import { authenticateAsync, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import { signInDoubles } from './sign-in-doubles';

const cancellations = ['user_cancel', 'system_cancel', 'app_cancel'];

/** Whether the phone can recognise its owner by face or finger. Browsers cannot. */
export const hasBiometry = async (): Promise<boolean> =>
  Boolean(signInDoubles()?.biometry) || (await supportedAuthenticationTypesAsync().catch(() => [])).length > 0;

/** Has the phone verify its owner, by passcode too. Never fails. */
export async function recogniseOwner(promptMessage: string): Promise<'recognised' | 'failed' | 'cancelled'> {
  const double = signInDoubles()?.biometry;
  if (double) return double;
  try {
    const result = await authenticateAsync({ promptMessage });
    if (result.success) return 'recognised';
    return cancellations.includes(result.error) ? 'cancelled' : 'failed';
  } catch {
    return 'failed';
  }
}
