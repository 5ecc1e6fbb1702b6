import type { Calls } from '../../call';
import { biometricCalls } from './biometric';
import { deletionCalls } from './deletion';
import { deviceCalls } from './device';
import { grantCalls } from './grants';
import { passwordCalls } from './passwords';
import { profileCalls } from './profile';
import { socialCalls } from './social';

/** An account from its opening to its deletion, and every way into it. */
export const accountCalls: Calls = {
  ...deviceCalls,
  ...grantCalls,
  ...socialCalls,
  ...biometricCalls,
  ...passwordCalls,
  ...profileCalls,
  ...deletionCalls,
};
