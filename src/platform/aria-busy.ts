import { Platform } from 'react-native';

/** The `aria-busy` of a view without a label. Android would call such a view busy for good, so it is not told. */
export const ariaBusy = (isBusy: boolean): boolean => Platform.OS !== 'android' && isBusy;
