/*
 * Chooses and draws the delivery block of a bag. `DeliveryMethod` tests the bag's type, the
 * market's layout flag and the delivery mode in that order, and falls back to the plain method
 * button. The express variant reuses that button and adds the destination and the arrival as
 * notes. Apart from the standard layout, each variant ends in a `SectionButton` whose press goes
 * to the bag's `onPressDelivery`.
 */
import { useEffect, useState } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { CartWsDTO } from '@/records/cart';
import { getHoriziontalAddressDisplay } from '@/rules/bag/addresses';
import {
  getCurrentDeliveryMode,
  isExpressCCMode,
  isExpressHDMode,
  isOutOfExpressReach,
} from '@/rules/bag/delivery-class';
import { getCurrentDeliveryMethod, getPickupStoreName } from '@/rules/bag/delivery-names';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { TYPE_MYBAG_EXPRESS_NEW_LAYOUT } from '../constants';
import type { BlockProps } from '../scene/types';
import { SectionButton } from './SectionButton';
import { StandardDelivery } from './StandardDelivery';
import { useExpressArrival } from './use-express-arrival';

function MethodButton({ bag: { cart, actions }, notes = [] }: BlockProps & { notes?: string[] }) {
  // An empty label means that no method can be named: the button then shows the home delivery icon
  // and asks the shopper to choose, instead of using the returned icon.
  const [label, icon] = getCurrentDeliveryMethod(cart);
  const outOfReach = isOutOfExpressReach(cart) ? [I18n.translate('checkout_option_expressOutOfReach')] : [];
  return (
    <SectionButton
      icon={Images[label ? icon : 'icon_home_delivery']()}
      title={label || I18n.translate('mybag_standardDelivery_choose')}
      notes={[...notes, ...outOfReach]}
      testId={TestIds.myBagDeliveryMethod}
      onPress={actions.onPressDelivery}
    />
  );
}

/** The express bag's store or address; while it has no address, the area that the shopper chose. */
function useExpressDestination({ deliveryMode, deliveryAddress, pickupStore }: CartWsDTO): string {
  const comingName = useAppSelector(CartSelectors.getExpressDisplayName);
  const [name, setName] = useState('');
  useEffect(() => {
    // The selector yields a promise, so the name arrives after a render. Once another promise
    // replaces it or the component unmounts, the flag drops the old result, and a slow earlier
    // answer cannot overwrite a newer one.
    let isStale = false;
    comingName.then((text) => isStale || setName(text));
    return () => {
      isStale = true;
    };
  }, [comingName]);
  // `||` lets an empty formatted address fall back to the area name too. Modes other than express
  // home delivery and express collection give an empty string, which `SectionButton` leaves out.
  if (isExpressHDMode(deliveryMode)) return getHoriziontalAddressDisplay(deliveryAddress) || name;
  return isExpressCCMode(deliveryMode) ? getPickupStoreName(pickupStore) : '';
}

function ExpressMethodButton({ bag }: BlockProps) {
  const notes = [useExpressDestination(bag.cart), useExpressArrival(bag.cart)];
  return <MethodButton bag={bag} notes={notes} />;
}

function CrossBorderButton({ bag }: BlockProps) {
  // Without a configured number of days the note is falsy and is filtered out by the button, so
  // the title stands alone.
  const days = MessageCatalogue.getMessage('crossBorderEstimatedDeliveryDay');
  return (
    <SectionButton
      icon={Images.icon_crossBorder()}
      title={`${I18n.translate('section_rounded_button_cross_border')} ${I18n.translate('section_rounded_button_mainland')}`}
      notes={[days && I18n.translate('section_rounded_button_estimated', { R1: days })]}
      testId={TestIds.myBagDeliveryMethod}
      onPress={bag.actions.onPressDelivery}
    />
  );
}

/** The bag's delivery, in the layout for the market and the bag. */
export function DeliveryMethod({ bag }: BlockProps) {
  // The order decides. The express layout wins before any flag is read, and where the new layout
  // is on, a cross-border bag outside express mode gets `StandardDelivery` and does not reach the
  // cross-border button.
  if (bag.cartType === TYPE_MYBAG_EXPRESS_NEW_LAYOUT) return <ExpressMethodButton bag={bag} />;
  if (BuConfigFlags.isEnableNewLayoutDisplayDelivery() && !bag.isExpressMode) return <StandardDelivery bag={bag} />;
  if (getCurrentDeliveryMode(bag.cart).includes('XBORDER')) return <CrossBorderButton bag={bag} />;
  return <MethodButton bag={bag} />;
}
