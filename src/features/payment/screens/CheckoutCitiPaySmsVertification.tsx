import { useState } from 'react';
import { View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { useOneRequest } from '@/flows/use-one-request';
import type { ScreenProps } from '@/navigation/routes';
import { UXCam } from '@/platform/uxcam';
import { ask } from '@/store/ask';
import { CitiPayWithPointActions } from '@/store/citi-pay-with-point/actions';
import { MobileInput } from '@/ui/inputs/MobileInput';
import { CustomText } from '@/ui/text/CustomText';
import { CardPointsScreen, notNow } from '../card-points/CardPointsScreen';
import { CitiPayFlowHelper } from '../card-points/citi-pay-flow-helper';

const prefixes = ['852', '86'].map((id) => ({ id, label: `+${id}` }));

/** Asks for the number to which the bank sends its code. Only the bank can check it. */
export default function CheckoutCitiPaySmsVertification({
  route,
  navigation,
}: ScreenProps<'CheckoutCitiPaySmsVertification'>) {
  const { orderDetailsData } = route.params;
  const [mobileCountryCode, setMobileCountryCode] = useState('852');
  const [mobile, setMobile] = useState('');
  const run = useOneRequest();

  const getCode = () =>
    run(async () => {
      const payload = { mobileCountryCode, mobile, orderCode: orderDetailsData.code };
      await ask((done, failed) => CitiPayWithPointActions.cityPayWithPointGetOtp(payload, done, failed));
      if (navigation.isFocused()) navigation.navigate('CitiPayOTP', { orderDetailsData, mobileCountryCode, mobile });
    }, CitiPayFlowHelper.redirectToFailPageOrShowAlert);

  return (
    <CardPointsScreen
      back="none"
      button={{ label: I18n.translate('check_out_get_otp'), onPress: getCode, secondary: notNow() }}
    >
      <CustomText variant="bodyLarge">{I18n.translate('check_out_verify_identity')}</CustomText>
      <View ref={UXCam.occludeSensitiveView}>
        <MobileInput
          label={I18n.translate('checkout_buyCardInformation_placeholder_mobileNo')}
          displayPrefix
          prefixData={prefixes}
          prefix={mobileCountryCode}
          value={mobile}
          onPrefixChange={setMobileCountryCode}
          onMobileChange={setMobile}
          onSubmitEditing={getCode}
        />
      </View>
    </CardPointsScreen>
  );
}
