import type { RootState } from '@/store/root-reducer';

// The delivery methods may arrive after the bag's lines. Until then their places are kept, above the lines and in them.

export const awaitsDeliveryModes = ({ delivery }: RootState): boolean => !delivery.allDeliveryModes && !delivery.error;

export const awaitsLineMethods = ({ pdp }: RootState): boolean => !pdp.paymentDeliveryList && !pdp.error;
