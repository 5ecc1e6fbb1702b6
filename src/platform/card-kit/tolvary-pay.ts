import { paymentDoubles } from '../payment-doubles';
import { cardKitDouble } from './double';
import type { CardKit } from './types';

/** The brand's card kit. It is not part of this build: test builds have a double; for shoppers there is none. */
export const TolvaryPay = (): CardKit | undefined => (paymentDoubles() ? cardKitDouble : undefined);
