import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { FaTracker } from '@/analytics/fa-tracker';
import { FacebookLoginHelper, FacebookLoginJson } from '@/features/login';
import { reloadProfile } from '@/flows/member-profile';
import { ask } from '@/store/ask';
import { LoginActions } from '@/store/login/actions';

export async function linkFacebook(): Promise<void> {
  const { accessToken, fbUserId } = await FacebookLoginHelper.LoginFBAccount();
  if (accessToken === undefined) throw new Error('The Facebook sign-in has failed');
  // The member has cancelled.
  if (!accessToken || !fbUserId) return;
  const body = FacebookLoginJson.FBLoginJson(accessToken, fbUserId);
  await ask((done, failed) => LoginActions.postSocialMedia('Link-FACEBOOK', body, done, failed));
  FaTracker.sendFaSeen(FAScreenNameNPageTypes.my_account_setting_facebooksetting_settingdelinked);
  await reloadProfile();
}

export async function unlinkFacebook(): Promise<void> {
  const report = () => FaTracker.sendFaSeen(FAScreenNameNPageTypes.my_account_setting_facebooksettingdelinked);
  report();
  const reply = await ask((done, failed) => LoginActions.delinkSocialMedia('facebook', done, failed));
  if (reply.status !== 200) return;
  report();
  await reloadProfile();
}
