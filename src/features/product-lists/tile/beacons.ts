import { dispatch } from '@/store/current-store';
import { ProductInterestActions } from '@/store/product-interest/actions';

/** Calls an advertiser's tracking address. */
export function callBeacon(url: string | undefined, eventName: string): void {
  if (url) dispatch(ProductInterestActions.addBeacons({ url, eventName }));
}
