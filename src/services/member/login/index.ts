import { accountCalls } from './account';
import { deviceCalls } from './device';
import { estampCampaignCalls } from './estamp-campaigns';
import { grantCalls } from './grants';
import { logoutCalls } from './logout';
import { sessionCalls } from './session';

export { devicePlatform } from './device';

export const LoginSaga = {
  ...deviceCalls,
  ...grantCalls,
  ...sessionCalls,
  ...logoutCalls,
  ...accountCalls,
  ...estampCampaignCalls,
};
