import type { PaymentDeliveryOption } from '@/records/product';
import type { Call } from '../call';
import { deliveryOptions } from './delivery';
import { detailText } from './detail-texts';

// Type or zone of a mode: its key in Hong Kong and elsewhere, its name in the middleware, its icon and its note.
const notes: Record<string, [hongKong: string, elsewhere: string, mapTo: string, sign: string, note: string]> = {
  HOME: ['HOME', 'HOME_DELIVERY', 'Home delivery', 'van', 'home'],
  PICKUP_IN_STORE: ['PICKUP_IN_STORE', 'STORE_PICKUP', 'Click and collect', 'store', 'pickup'],
  HOME_EXPRESS: ['HOME_EXPRESS', 'HOME_EXPRESS', 'Express delivery', 'flash', 'homeExpress'],
  PICKUP_EXPRESS: ['PICKUP_EXPRESS', 'PICKUP_EXPRESS', 'Express pickup', 'clock', 'pickupExpress'],
  CVS_PICKUP: ['CVS', 'CVS', 'CVS pickup', 'parcel', 'nearby'],
  sf: ['SF_LOCKER', 'SF_LOCKER', 'Locker', 'parcel', 'nearby'],
  mo: ['PICKUP_EXPRESS', 'PICKUP_EXPRESS', 'Macau CCE', 'place', 'pickupExpress'],
};

/** The market's delivery methods as the product page lists them. */
export const deliveryNotes = (call: Call): PaymentDeliveryOption[] =>
  deliveryOptions(call.market)
    .flatMap(({ type, zone, name }, sequence) => {
      const row = notes[zone] ?? notes[type];
      if (!row) return [];
      const [hongKong, elsewhere, mapTo, sign, note] = row;
      return {
        mapToKey: call.market.id === 'tvyhk' ? hongKong : elsewhere,
        mapTo,
        title: call.text(name),
        displayText: detailText(call, `time.${note}`),
        image: `${call.origin}/medias/signs/${sign}.svg`,
        sequence,
      };
    })
    // A market with islands delivers to homes at two prices.
    .filter(({ mapTo }, at, all) => all.findIndex((one) => one.mapTo === mapTo) === at)
    // The app uses the first option that matches a zone, and Macau has the same key as the express pickup.
    .sort((one, other) => Number(other.mapTo === 'Macau CCE') - Number(one.mapTo === 'Macau CCE'));
