import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { languages } from '@/config/language/languages';
import { FormViewConstants as C, type FormModel, fieldValue, isPassword, useForm } from '@/features/dynamic-form';
import { LoyaltyFormPage, SignType, useSubmitAndSignIn, useVerification, WELCOME_PAGE } from '@/features/registration';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { userWsDTO } from '@/records/member';
import { currentStore } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { profileForLink, usePlainProfile } from './temporary-profile';

type Props = Pick<ScreenProps<'/register/linkcard/verify'>, 'route'>;

/** The upgrade's form, for a member who has opened the link of its e-mail. */
export default function PointroveUpgradeMemberInfoForm_HK({ route }: Props) {
  const profile = usePlainProfile(useAppSelector(profileForLink));
  return profile ? <InfoForm key={route.params.upgradeToken} route={route} profile={profile} /> : null;
}

function InfoForm({ route, profile }: Props & { profile: userWsDTO }) {
  const language = useAppSelector(({ store }) => store.language);
  const lang = languages[currentStore.region()]?.hybris[language ?? ''] ?? 'en_hk';
  const form: FormModel = useForm({
    formId: BuConfigFlags.getPointroveFormIdByLoginResultType(route.name),
    defaultValues: { ...profile, upgradeToken: { token: route.params.upgradeToken } },
    onFormInitSuccess: () => verification.offerCode(),
    onChange: () => verification.followChange(),
  });
  const verification = useVerification(form, {
    action: 'MEMBER_UPGRADE',
    accountCheck: { query: { formId: 'pointroveForceUpgradeOTPForm', lang, curr: 'HKD' } },
  });
  // If the form has another name for it, it is the first of its passwords.
  const passwordField = () =>
    form.field(C.FORM_VIEW_NAME_POINTROVE_PASSWORD) ?? form.definition?.steps?.[0]?.fields?.find(isPassword);
  const submit = useSubmitAndSignIn(form, {
    isSimpleBody: true,
    amendBody: verification.withVerification,
    credentialsOf: () => ({
      // The backend has compared it with the link.
      username: form.value(C.FORM_VIEW_NAME_EMAIL) || (profile.defaultAddress?.email ?? ''),
      password: fieldValue(passwordField()),
    }),
    onRefused: verification.offerCode,
    onSignedIn: ({ username }) =>
      NavigationService.navigate(WELCOME_PAGE, { signType: SignType.freeUpgrade, email: username }),
  });

  return (
    <LoyaltyFormPage
      testID="UpgradeMemberInfo"
      titleKey="pointrove_qx1ForceUpgradeForm_title"
      {...{ form, verification }}
      onSubmit={submit}
    />
  );
}
