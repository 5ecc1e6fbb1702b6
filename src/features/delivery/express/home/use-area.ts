import { useState } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { getCurrentDeliveryMode } from '@/rules/bag/delivery-class';
import { MemberSession } from '@/session/member-session';
import { CartSelectors } from '@/store/cart-selectors';
import { expressCart } from '@/store/current-cart';
import { storeState } from '@/store/current-store';
import { useLoad } from '@/ui/states/page-load';
import { loadOptions } from '../../method/field-options';
import { type Area, areaFormOf, listName, pickerCount } from './area-rules';
import { type ExpressDataRecord, readExpressData, recordOfStore } from './express-data';

/** The initial entry: the street that was searched in Taiwan, or the last chosen area. */
async function loadPrefill(): Promise<ExpressDataRecord | undefined> {
  const state = storeState();
  const { region: market } = state.store;
  const { city, district, addressLine1 } = state.app.postOfficePostalCode;
  if (marketFacts(market).postalCodeOf === 'street' && city && addressLine1) {
    return { selectedState: city, selectedCity: district, selectedPostalCode: addressLine1 };
  }
  const cart = expressCart();
  const isMember = MemberSession.isLogin();
  const usesHomeDelivery = isMember
    ? getCurrentDeliveryMode(cart) === 'HD'
    : CartSelectors.isHomeExpressDelivery(state);
  if (!BuConfigFlags.isEnableIncompleteFDAddress() || !usesHomeDelivery || cart.deliveryAddress) return undefined;
  return (await readExpressData()) ?? (isMember ? recordOfStore(market, cart.pickupStore) : undefined);
}

/** One list of the cascade, and its option for `wanted`, an id or a label. */
function useLevel(name: string | undefined, wanted?: string) {
  const load = useLoad(async () => (name ? loadOptions(name) : []), name);
  const options = load.data ?? [];
  const chosen = wanted ? options.find(({ id, label }) => id === wanted || label === wanted) : undefined;
  return { load, options, chosen };
}

/** The entry of an area. Each level's list follows the choice above it, so prefilled levels fill one after the other. */
export function useArea(isShown: boolean) {
  const { ADDRESS = {}, EXPRESS_MODE = {} } = BuConfigFlags._getBuConfigList();
  // A market without a list for the third level asks for the postal code instead.
  const asksPostalCode = BuConfigFlags.shouldPostalCodeVisible() || !listName(ADDRESS.EXPRESS_DELIVERY_PICKER_3);
  const form = areaFormOf(storeState().store.region, asksPostalCode);
  const count = isShown ? pickerCount(form) : 0;
  const prefill = useLoad(loadPrefill).data;
  const [picked, setPicked] = useState<string[]>([]);
  const [typed, setTyped] = useState<string>();

  const first = useLevel(
    count > 0 ? listName(ADDRESS.EXPRESS_DELIVERY_PICKER_1) : undefined,
    picked[0] || prefill?.selectedState,
  );
  const second = useLevel(
    first.chosen && listName(ADDRESS.EXPRESS_DELIVERY_PICKER_2, first.chosen.id),
    picked[1] || prefill?.selectedCity,
  );
  const third = useLevel(
    count > 2 ? second.chosen && listName(ADDRESS.EXPRESS_DELIVERY_PICKER_3, second.chosen.id) : undefined,
    picked[2] || prefill?.selectedRegion,
  );
  const postalCodes = useLevel(third.chosen && listName(ADDRESS.EXPRESS_DELIVERY_PICKER_4, third.chosen.id));
  const pickers = [first, second, third].slice(0, count);

  const derived = postalCodes.options.find(({ parentId }) => parentId === third.chosen?.id)?.label;
  const text = (form.typesPostalCode ? (typed ?? prefill?.selectedPostalCode) : derived) ?? '';
  const area: Area = { levels: pickers.map(({ chosen }) => chosen), postalCode: text.trim() };
  return {
    form,
    area,
    pickers,
    text,
    isBegun: picked.length > 0 || typed !== undefined,
    setText: setTyped,
    showsDerivedCode:
      count > 2 && Boolean(ADDRESS.EXPRESS_DELIVERY_PICKER_4) && EXPRESS_MODE.SHOW_POSTAL_CODE !== false,
    /** Clears the choices below that level. */
    pick: (level: number, id: string) => {
      if (id !== area.levels[level]?.id) setPicked([...area.levels.slice(0, level).map((one) => one?.id ?? ''), id]);
    },
  };
}

export type AreaEntry = ReturnType<typeof useArea>;
