import { useState } from 'react';
import { Validators } from '@/basics/validators';
import { I18n } from '@/config/language/i18n';
import { callingCodes, withLeadingZero } from '@/config/mobile-number';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { MobileInput } from '@/ui/inputs/MobileInput';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';

const prefixData = callingCodes.map((code) => ({ id: `+${code}`, label: `+${code}` }));

function presentPrefix(): string {
  const code = MemberSession.getUserProfile()?.defaultAddress?.mobileNumberCountryCode;
  return code ? `+${code.replace('+', '')}` : '';
}

/**
 * Enters a new mobile number. By default the profile page has it confirmed and saves it; otherwise the opener gets it.
 */
export default function ChangeMobile({ route }: ScreenProps<'ChangeMobile'>) {
  const onUpdateMobileNumber = route.params?.onUpdateMobileNumber;
  const [prefix, setPrefix] = useState(presentPrefix);
  const [number, setNumber] = useState('');
  const [isInvalid, setInvalid] = useState(false);

  const whole = withLeadingZero(number, prefix);

  function check(): boolean {
    const isValid = Validators.phoneNumberValidate(prefix, whole);
    setInvalid(!isValid);
    return isValid;
  }

  function choosePrefix(chosen: string): void {
    setPrefix(chosen);
    setNumber('');
    setInvalid(false);
  }

  function submit(): void {
    if (!check()) return;
    if (onUpdateMobileNumber) {
      onUpdateMobileNumber(prefix, whole);
      NavigationService.pop(2);
    } else {
      NavigationService.replace('my_account_setting_myaccountdetail', { newMobile: { prefix, number: whole } });
    }
  }

  return (
    <Screen
      testID="ChangeMobile"
      title={I18n.translate('myAccount_changeMobile_title')}
      isPadded
      button={{ label: I18n.translate('myAccount_changeMobile_button_update'), onPress: submit }}
    >
      <CustomText variant="body" color="textSecondary">
        {I18n.translate('myAccount_changeMobile_label_intro')}
      </CustomText>
      <MobileInput
        label={I18n.translate('checkout_buyCardInformation_placeholder_mobileNo')}
        displayPrefix
        digitOnly
        {...{ prefix, prefixData }}
        error={isInvalid ? I18n.translate('register_form_mobileError') : undefined}
        value={number}
        onPrefixChange={choosePrefix}
        onMobileChange={setNumber}
        onFocus={() => setInvalid(false)}
        onEndEditing={check}
        onSubmitEditing={submit}
      />
    </Screen>
  );
}
