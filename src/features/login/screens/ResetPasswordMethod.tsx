/*
 * Shows the fields that one way of proving an account needs, and sends them to request a reset
 * link. The route's forgetType selects both the inputs on the page and the names in fieldsOf that
 * must be filled. Each input writes into the shared values object through keep; submit checks the
 * required names there and hands askForLink to request, which sends them. Only when the request
 * has succeeded does a dialog appear, whose button leads back.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { UXCam } from '@/platform/uxcam';
import { ask } from '@/store/ask';
import { LoginActions } from '@/store/login/actions';
import { Input } from '@/ui/inputs/Input';
import { PastMonthInput } from '@/ui/inputs/PastMonthInput';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';
import { showSubmitError, showSubmitFailure } from '../recovery/failures';
import { PrefixedMobileInput } from '../recovery/PrefixedMobileInput';

/**
 * The numbers are compared with forgetType from the route, so they must match what the opening
 * page passes. Another number, such as 3, shows no field, and submit returns without a request.
 */
const [byEmail, byMemberInfo, byMobile] = [1, 2, 4] as const;
/**
 * One object serves as the initial state and as the source of the field names for the types. An
 * empty text means not filled in, which submit relies on.
 */
const nothing = { email: '', memberNumber: '', mobile: '', dateOfBirth: '' };
/**
 * These lists must agree with the inputs rendered below: a name listed here without an input could
 * never be filled, and submit would refuse each time.
 */
const fieldsOf: Record<number, (keyof typeof nothing)[]> = {
  [byEmail]: ['email'],
  [byMemberInfo]: ['memberNumber', 'dateOfBirth', 'mobile'],
  [byMobile]: ['mobile'],
};

/** Requests a reset link without a server-defined form. */
export default function ResetPasswordMethod({ route, navigation }: ScreenProps<'ResetPasswordMethod'>) {
  const { forgetType } = route.params;
  const [values, setValues] = useState(nothing);
  const request = useOneRequest();
  // Returns a handler for one field: keep('mobile')('123') changes mobile and leaves the other
  // three texts. The update starts from the latest state, so two changes before a render do not
  // overwrite each other.
  const keep = (name: keyof typeof values) => (text: string) => setValues((before) => ({ ...before, [name]: text }));

  async function askForLink(): Promise<void> {
    // The rest object holds memberNumber, mobile and dateOfBirth, and is the whole body for the
    // member information way. The e-mail text is left out of it.
    const { email, ...memberInfo } = values;
    const { postForgottenpasswordtokens } = LoginActions;
    // Waiting here keeps the dialog back until the answer has come; a rejection leaves the
    // function before the dialog. The last return serves byMemberInfo, since submit has already
    // stopped unknown types.
    await ask((done, failed) => {
      if (forgetType === byEmail) return postForgottenpasswordtokens('email', email, done, failed);
      if (forgetType === byMobile) return postForgottenpasswordtokens('mobile', memberInfo.mobile, done, failed);
      return postForgottenpasswordtokens('memberInfo', memberInfo, done, failed);
    });
    // The shopper may have gone back by now.
    const onOneBtnPress = () => navigation.isFocused() && NavigationService.goBack();
    Dialogs.showLocal('forgetPassword_link_sent', { onOneBtnPress });
  }

  // For type 2 with a member number and a mobile number but no date of birth, every finds the
  // empty text, and the error is shown instead of a request being sent.
  function submit(): void {
    const asked = fieldsOf[forgetType];
    if (!asked) return;
    if (asked.every((name) => values[name])) void request(askForLink, showSubmitFailure);
    else showSubmitError(I18n.translate('forget_password_fill_all'));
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
          <Input
            label={`${I18n.translate('register_label_email')}*`}
            inputMode="email"
            autoCapitalize="none"
            returnKeyType="next"
            onChange={keep('email')}
          />
        )}
        {forgetType === byMemberInfo && (
          <>
            <Input label={I18n.translate('forgetPassword_member_number')} digitOnly onChange={keep('memberNumber')} />
            <PastMonthInput
              label={I18n.translate('forgetPassword_date_of_birth')}
              isOfBirth
              value={values.dateOfBirth}
              onChange={keep('dateOfBirth')}
            />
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
