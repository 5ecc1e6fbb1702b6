import { deviceCalls } from './device';
import { logoutCalls } from './logout';
import { signInCalls } from './sign-in';

export { devicePlatform } from './device';

export const LoginSaga = { ...deviceCalls, ...signInCalls, ...logoutCalls };
