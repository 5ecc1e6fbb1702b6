import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { FormViewConstants as C, type FormModel, useForm } from '@/features/dynamic-form';
import {
  LoyaltyFormPage,
  loyaltyBodies,
  SignType,
  showRegistrationFailure,
  useVerification,
  WELCOME_PAGE,
} from '@/features/registration';
import { useUninterrupted } from '@/flows/use-uninterrupted';
import { NavigationService } from '@/navigation/navigation-service';
import type { TokenRecord, userWsDTO } from '@/records/member';
import { MemberSession } from '@/session/member-session';
import { protectTokens } from '@/session/oauth';
import { currentStore, dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { usePlainProfile } from './temporary-profile';

/** The upgraded account may come with new tokens. Rejects when they cannot be encrypted. */
async function storeTokens(reply: TokenRecord): Promise<void> {
  if (!reply.access_token || !reply.refresh_token) return;
  const record = { ...(await protectTokens(reply)), baseSiteId: currentStore.region(), getTokenDate: Date.now() };
  dispatch(LoginActions.postRefreshTokenSuccess(record));
}

/** Upgrades a signed-in account to a full membership of the loyalty programme. */
export default function PointroveUpgradePage() {
  const profile = usePlainProfile(useAppSelector(() => MemberSession.getUserProfile()));
  return profile ? <UpgradeForm profile={profile} /> : null;
}

function UpgradeForm({ profile }: { profile: userWsDTO }) {
  const accountEmail = profile.defaultAddress?.email ?? '';
  const form: FormModel = useForm({
    formId: BuConfigFlags.getPointroveRegFormId(),
    onFormInitSuccess() {
      verification.offerCode();
      if (form.field(C.FORM_VIEW_NAME_EMAIL)?.type !== C.FORM_VIEW_TYPE_DISPLAY_TEXT) return;
      const line = { type: C.FORM_VIEW_TYPE_QX1_SPECIAL_EMAIL_DISPLAY_TEXT, inputValue: accountEmail };
      form.changeField(C.FORM_VIEW_NAME_EMAIL, line);
    },
    onChange: () => verification.followChange(),
  });
  const verification = useVerification(form, {
    action: 'MEMBER_UPGRADE',
    accountEmail,
    hasPlusSign: true,
    staysWhileWaiting: true,
  });

  const submit = useUninterrupted(async () => {
    if (!verification.isVerified()) return verification.requestCode();
    const result = await form.submit<TokenRecord>(loyaltyBodies(form, verification));
    if (result.status === 'refused') verification.offerCode();
    if (result.status !== 'done') return;
    await storeTokens(result.reply).then(
      () => NavigationService.replace(WELCOME_PAGE, { signType: SignType.freeUpgrade, email: accountEmail }),
      showRegistrationFailure,
    );
  });

  return (
    <LoyaltyFormPage
      testID="PointroveUpgradePage"
      titleKey="pointrove_qx1ForceUpgradeForm_title"
      {...{ form, verification }}
      onSubmit={submit}
    />
  );
}
