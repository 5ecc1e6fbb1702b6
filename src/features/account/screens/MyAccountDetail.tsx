import { I18n } from '@/config/language/i18n';
import { FormView, useFormState } from '@/features/dynamic-form';
import { loadProfile } from '@/flows/member-profile';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { userWsDTO } from '@/records/member';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { CodeStep } from '../profile/CodeStep';
import { ProfilePicture } from '../profile/ProfilePicture';
import { useProfileForm } from '../profile/use-profile-form';
import type { MobileNumber } from '../routes';

function ProfileEditor(props: { profile: userWsDTO; newMobile?: MobileNumber; close(): void }) {
  const profileForm = useProfileForm(props);
  const { form, update, stepBack } = profileForm;
  const isAtProfile = useFormState(form, ({ nowStep }) => nowStep === 0);
  const isLoaded = useFormState(form, ({ status }) => status === 'ready');
  return (
    <Screen
      testID="MyAccountDetail"
      title={I18n.translate('myAccountDetail_title')}
      onBack={isAtProfile ? props.close : stepBack}
      button={isAtProfile && isLoaded && { label: I18n.translate('myAccountDetail_button_update'), onPress: update }}
    >
      {isAtProfile ? (
        <>
          <ProfilePicture />
          <FormView form={form} onSubmit={update} />
        </>
      ) : (
        <CodeStep {...profileForm} />
      )}
    </Screen>
  );
}

/** The member's picture and details. */
export default function MyAccountDetail({ route, navigation }: ScreenProps<'my_account_setting_myaccountdetail'>) {
  const { isFromThankYouPage, newMobile } = route.params ?? {};
  const load = useLoad(loadProfile);

  function close(): void {
    // A slow answer must not close the page that the member has gone back to.
    if (!navigation.isFocused()) return;
    // The pages below this one are the steps of the registration.
    if (isFromThankYouPage)
      NavigationService.reset({ index: 0, routes: [{ name: 'Main', params: { screen: 'Account' } }] });
    else NavigationService.goBack();
  }

  if (!load.data) return <Screen title={I18n.translate('myAccountDetail_title')} onBack={close} load={load} />;
  return <ProfileEditor profile={load.data} newMobile={newMobile} close={close} />;
}
