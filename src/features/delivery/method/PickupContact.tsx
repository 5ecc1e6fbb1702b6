import { useRef, useState } from 'react';
import { View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { speaksChinese } from '@/config/language/shown-language';
import { marketFacts } from '@/config/market-facts';
import {
  type CheckoutMarks,
  type ContactError,
  type RowProps,
  shownContact,
  useCheckoutEvent,
} from '@/features/checkout';
import { UXCam } from '@/platform/uxcam';
import { useAppSelector } from '@/store/use-app-selector';
import { Input, type InputHandle } from '@/ui/inputs/Input';
import { MobileInput } from '@/ui/inputs/MobileInput';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { mobileFault } from './contact-rules';
import { loadOptions } from './field-options';

type Field = ContactError['key'];

const wordsOf = (code: string | undefined) => code && MessageCatalogue.getMessage(code, true);

/**
 * The person who collects the order. The page keeps the values, checks them before the order and passes its errors
 * back.
 */
export function PickupContact({ page }: RowProps) {
  const market = useAppSelector((state) => state.store.region);
  const last = useAppSelector((state) => state.delivery.getLastusedAddressReponse);
  const countryCodes = useLoad(() => loadOptions('MOBILE_COUNTRY_CODE')).data ?? [];
  const contact = shownContact(page, page.cart, last);
  const hasFirstName = marketFacts(market).pickupContactFields.includes('firstName');
  const asksTaxCode = page.CCFormInfoResponse?.data?.steps?.[0]?.fields?.some(({ name }) => name === 'taxCode');

  const [errors, setErrors] = useState<ContactError[]>([]);
  const inputs = {
    firstname: useRef<InputHandle>(null),
    lastname: useRef<InputHandle>(null),
    mobile: useRef<InputHandle>(null),
  };
  useCheckoutEvent('errorFormListener', (found) => {
    setErrors(found);
    const inOrder: Field[] = speaksChinese()
      ? ['lastname', 'firstname', 'mobile']
      : ['firstname', 'lastname', 'mobile'];
    const first = inOrder.find((field) => found.some(({ key }) => key === field));
    if (first) inputs[first].current?.focus();
  });
  const fieldProps = (field: Field) => ({
    ref: inputs[field],
    isRequired: true,
    error: wordsOf(errors.find(({ key }) => key === field)?.error),
  });
  const enter = (field: Field, marks: Partial<CheckoutMarks>) => {
    setErrors((before) => before.filter(({ key }) => key !== field));
    page.actions.mark(marks);
  };

  const firstName = hasFirstName && (
    <Input
      key="first"
      {...fieldProps('firstname')}
      label={I18n.translate('checkout_delivery_contact_firstName')}
      autoComplete="given-name"
      value={contact.firstName}
      onChange={(ccFirstname) => enter('firstname', { ccFirstname })}
    />
  );
  const lastName = (
    <Input
      key="last"
      {...fieldProps('lastname')}
      label={I18n.translate(`checkout_delivery_contact_${hasFirstName ? 'lastName' : 'fullName'}`)}
      autoComplete={hasFirstName ? 'family-name' : 'name'}
      value={contact.lastName}
      onChange={(ccLastname) => enter('lastname', { ccLastname })}
    />
  );

  return (
    <View ref={UXCam.occludeSensitiveView} testID="pickup-contact">
      <CustomText variant="bodyStrong">{I18n.translate('checkout_delivery_contact_title')}</CustomText>
      {speaksChinese() ? [lastName, firstName] : [firstName, lastName]}
      <MobileInput
        {...fieldProps('mobile')}
        label={I18n.translate('checkout_newDeliveryAddress_placeholder_mobileNo')}
        digitOnly
        displayPrefix
        prefix={contact.mobileNumberCountryCode}
        prefixData={countryCodes.map(({ id = '', label = id }) => ({ id: id.replace('+', ''), label }))}
        value={contact.mobileNumber}
        customMobileConstraint={(number) => wordsOf(mobileFault(page, market, number, contact.mobileNumberCountryCode))}
        onMobileChange={(ccMobileNumber) => enter('mobile', { ccMobileNumber })}
        onPrefixChange={(ccMobileNumberCountryCode) => enter('mobile', { ccMobileNumberCountryCode })}
      />
      {asksTaxCode && (
        <Input
          label={I18n.translate('checkout_delivery_contact_taxCode')}
          value={contact.taxCode}
          onChange={(ccTaxCode) => page.actions.mark({ ccTaxCode })}
        />
      )}
    </View>
  );
}
