/*
 * Draws the inputs for a paper invoice's address and business number, on a draft that the parent
 * owns. The options come from two lists, the second of which depends on the id of the chosen
 * region. Edits go out through `change` and come back as new props. The address can also be copied
 * from the cart's delivery address, which locks both pickers.
 */
import { useEffect } from 'react';
import { I18n } from '@/config/language/i18n';
import type { CartWsDTO } from '@/records/cart';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { PickerInput } from '@/ui/inputs/PickerInput';
import { CustomText } from '@/ui/text/CustomText';
import { type InvoiceForm, InvoiceInput } from './InvoiceInput';
import { useOptionList } from './use-option-list';

/** Where a paper invoice is posted to. */
export function PaperBlock({ form, cart }: { form: InvoiceForm; cart: CartWsDTO }) {
  const t = I18n.translate;
  const { draft, change, errorOf } = form;
  const { isSameAddress = false } = draft;
  const regions = useOptionList('CITY/TW');
  // The draft stores the label, but the district list needs the id. Until the regions have loaded
  // no label matches, so no districts are requested either.
  const regionId = regions.options.find(({ label }) => label === draft.region)?.id;
  const districts = useOptionList(regionId && `DISTRICT/${regionId}`);

  // A new region resets the district to its first.
  const [firstDistrict] = districts.labels;
  // A stored district is not empty and stays. After a change of region the list has no labels
  // until the new ones arrive, so the old region's first district cannot slip in.
  useEffect(() => {
    if (firstDistrict && !draft.district) change({ district: firstDistrict });
  }, [firstDistrict, draft.district, change]);

  // Taiwan writes an address from the city down.
  const {
    displayAddress1: region = '',
    displayAddress2: district = '',
    displayAddress4: address = '',
  } = cart.deliveryAddress ?? {};
  const isHomeDelivery = cart.deliveryMode?.code?.includes('HomeDelivery');
  // A region that is not among the labels would leave the district list without an id. Once
  // ticked, the box no longer depends on that list, so it can still be unticked if loading fails.
  const canCopy = isHomeDelivery && (isSameAddress || regions.labels.includes(region));
  // Unticking changes only the flag, because spreading `false` adds nothing: the copied texts stay
  // as a start for editing.
  const copyAddress = (isOn: boolean) => change({ isSameAddress: isOn, ...(isOn && { region, district, address }) });

  return (
    <>
      <CustomText variant="captionStrong" color="textSecondary">
        {t('checkout_receipt_address_send_to')}
      </CustomText>
      <PickerInput
        label={t('checkout_receipt_address_region')}
        data={regions.labels}
        value={draft.region}
        disabled={isSameAddress}
        error={errorOf('region')}
        onOpen={regions.loadIfMissing}
        onChangeText={(chosen) => chosen !== draft.region && change({ region: chosen, district: '' })}
      />
      <PickerInput
        label={t('checkout_receipt_address_district')}
        data={districts.labels}
        value={draft.district}
        disabled={isSameAddress || !draft.region}
        error={errorOf('district')}
        onOpen={regionId ? districts.loadIfMissing : regions.loadIfMissing}
        onChangeText={(chosen) => change({ district: chosen })}
      />
      <InvoiceInput form={form} id="address" kind="street" labelKey="checkout_receipt_address_input_label" />
      {canCopy && (
        <Checkbox label={t('checkout_receipt_address_same')} isChecked={isSameAddress} onChange={copyAddress} />
      )}
      <InvoiceInput
        form={form}
        id="businessCode"
        kind="digits"
        labelKey="checkout_receipt_address_business_num_input_label"
      />
    </>
  );
}
