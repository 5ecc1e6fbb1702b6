import type { Calls } from '../../call';
import { biometricCalls } from './biometric';
import { deletionCalls } from './deletion';
import { deviceCalls } from './device';
import { grantCalls } from './grants';
import { passwordCalls } from './passwords';
import { profileCalls } from './profile';
import { socialCalls } from './social';

/** The whole life of an account, from registration to deletion, and every way to sign in. */
export const accountCalls = {
  ...deviceCalls,
  ...grantCalls,
  ...socialCalls,
  ...biometricCalls,
  ...passwordCalls,
  ...profileCalls,
  ...deletionCalls,
} satisfies Calls;
