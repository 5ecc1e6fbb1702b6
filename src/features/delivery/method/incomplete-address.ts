import type { MemberAddress } from '@/records/address';
import type { FieldOption } from '@/records/app-config';
import type { PickupStore } from '@/records/cart';
import type { ExpressDataRecord } from '../express/home/express-data';

/** The prefilled values of the form that completes the address, by the names of its fields. */
export type IncompleteAddress = MemberAddress &
  Partial<Record<'area' | 'state' | 'province' | 'city' | 'district' | 'subDistrict', string>>;

/** In Hong Kong the choice is made of ids. */
export interface AreaLists {
  areas: FieldOption[];
  districts: FieldOption[];
}

const lines = (...parts: (string | undefined)[]) => parts.filter(Boolean).join('\n');

function aroundStore({ address = {} }: PickupStore = {}): IncompleteAddress {
  const { town: city = '', district = '', displayAddress1 = '', displayAddress4 = '' } = address;
  const addressLine1 = displayAddress1.replace(displayAddress4, '');
  return { city, district, addressLine1, displayIncompleteAddress: lines(city, district, addressLine1) };
}

function ofChoice(market: string, choice: ExpressDataRecord, lists?: AreaLists): IncompleteAddress {
  const {
    selectedState: first,
    selectedCity: second,
    selectedRegion: third,
    selectedPostalCode: addressLine1,
  } = choice;
  const whole = { addressLine1, displayIncompleteAddress: choice.selectedHDEDisplayAddress?.fullAddress };
  switch (market) {
    case 'tvytw': {
      // A district's id begins with its city.
      const name = second?.replace(first ?? '', '').replace('_', '');
      return {
        city: first,
        district: second,
        addressLine1,
        displayIncompleteAddress: lines(first, name, addressLine1),
      };
    }
    case 'tvyhk': {
      const area = lists?.areas.find(({ id, label }) => first === id || first === label)?.label;
      const district = lists?.districts.find(({ id }) => id === second)?.label ?? '';
      return { area: first, district, displayIncompleteAddress: lines(area, district) };
    }
    case 'tvyth': {
      const displayIncompleteAddress = lines(first, second, third, addressLine1);
      return { province: first, district: second, subDistrict: third, addressLine1, displayIncompleteAddress };
    }
    case 'tvyid':
      return { province: first, city: second, district: third, ...whole };
    case 'tvymy':
      return { state: first, city: second, ...whole };
    default:
      return { city: first, district: second, addressLine1 };
  }
}

/** The known part of an express order's address: the chosen area, else that of the store that delivers. */
export function incompleteAddressOf(
  market: string,
  choice: ExpressDataRecord | undefined,
  store?: PickupStore,
  lists?: AreaLists,
): IncompleteAddress {
  if (choice) return ofChoice(market, choice, lists);
  return market === 'tvytw' || market === 'tvyhk' ? aroundStore(store) : {};
}
