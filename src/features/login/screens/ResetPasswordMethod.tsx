import { useState } from 'react';
import { View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { UXCam } from '@/platform/uxcam';
import { dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { Input } from '@/ui/inputs/Input';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';
import { PrefixedMobileInput } from '../recovery/PrefixedMobileInput';

const [byEmail, byMemberInfo, byMobile] = [1, 2, 4];

/** Asks for a reset link without a server-defined form. It does not show how the request ends. */
export default function ResetPasswordMethod({ route }: ScreenProps<'ResetPasswordMethod'>) {
  const { forgetType } = route.params;
  const [values, setValues] = useState({ email: '', memberNumber: '', mobile: '', dateOfBirth: '' });
  const keep = (name: keyof typeof values) => (text: string) => setValues((before) => ({ ...before, [name]: text }));

  function submit() {
    const { email, ...memberInfo } = values;
    if (forgetType === byEmail) dispatch(LoginActions.postForgottenpasswordtokens('email', email));
    if (forgetType === byMemberInfo) dispatch(LoginActions.postForgottenpasswordtokens('memberInfo', memberInfo));
    if (forgetType === byMobile) dispatch(LoginActions.postForgottenpasswordtokens('mobile', values.mobile));
  }

  return (
    <Screen
      title={I18n.translate('forget_password_title')}
      isPadded
      button={{ label: I18n.translate('forget_password_button_submit'), onPress: submit }}
    >
      {forgetType === byEmail && <CustomText variant="body">{I18n.translate('sign_up_reset')}</CustomText>}
      <View ref={UXCam.occludeSensitiveView} collapsable={false}>
        {forgetType === byEmail && (
          <Input label="Email*" inputMode="email" autoCapitalize="none" returnKeyType="next" onChange={keep('email')} />
        )}
        {forgetType === byMemberInfo && (
          <>
            <Input label={I18n.translate('forgetPassword_member_number')} digitOnly onChange={keep('memberNumber')} />
            <Input label={I18n.translate('forgetPassword_date_of_birth')} onChange={keep('dateOfBirth')} />
          </>
        )}
        {(forgetType === byMemberInfo || forgetType === byMobile) && (
          <PrefixedMobileInput
            label={I18n.translate('checkout_newDeliveryAddress_placeholder_mobileNo')}
            prefixData={['+852', '+853', '+854']}
            defaultPrefix="+853"
            maxLength={8}
            enableRightImage
            onMobileChangeText={keep('mobile')}
          />
        )}
      </View>
    </Screen>
  );
}
