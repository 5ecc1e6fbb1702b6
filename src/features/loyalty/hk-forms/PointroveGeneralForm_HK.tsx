import { useForm } from '@/features/dynamic-form';
import { LoyaltyFormPage, SignType, useSubmitAndSignIn, WELCOME_PAGE } from '@/features/registration';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { userWsDTO } from '@/records/member';
import { usePlainProfile } from './temporary-profile';

const titleKeys = {
  QX1_BIND_CARD: 'pointrove_linkMemberCardForm_title',
  QX1_BIND_CARD_PWD_VERIFY: 'pointrove_linkMemberCardwPwdForm_title',
  FIRST_SIGNIN: 'pointrove_firstSignInForm_title',
  QX2_ESHOPPER_FLAG_N: 'pointrove_qx2EshopperFlagNForm_title',
};

type Props = Pick<ScreenProps<keyof typeof titleKeys>, 'route'>;

/** The form that the loyalty programme requires from a temporary customer before it lets them in. */
export default function PointroveGeneralForm_HK({ route }: Props) {
  const profile = usePlainProfile(route.params.tempUserProfile);
  return profile ? <GeneralForm route={route} profile={profile} /> : null;
}

function GeneralForm({ route: { name, params }, profile }: Props & { profile: userWsDTO }) {
  const { formId, formStep, username = '', password = '' } = params;
  const form = useForm({ formId, nowStep: formStep, defaultValues: profile });
  const submit = useSubmitAndSignIn(form, {
    isSimpleBody: true,
    // That form asks for the loyalty password, which is the account's password from then on.
    credentialsOf: (body) => ({
      username,
      password: name === 'QX1_BIND_CARD_PWD_VERIFY' ? String(body.password ?? '') : password,
    }),
    onSignedIn() {
      const email = profile.defaultAddress?.email || username;
      NavigationService.navigate(WELCOME_PAGE, { signType: SignType.cardLinked, email });
    },
  });
  return <LoyaltyFormPage testID={name} titleKey={titleKeys[name]} form={form} onSubmit={submit} />;
}
