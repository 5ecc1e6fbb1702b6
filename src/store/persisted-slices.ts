import type { RootState } from './root-reducer';

/** The slices that survive a restart. */
export const persistedKeys = ['app', 'biometric', 'cart', 'vaz2uz', 'profile', 'store', 'user'] as const;
export type PersistedKey = (typeof persistedKeys)[number];

/**
 * Fields that are not restored at the next start. Every slice's `loading`, `error` and `ui` are not either. Secrets are
 * listed here as well; the slice's transform stores them encrypted.
 */
export const notPersisted: { readonly [Key in PersistedKey]?: readonly (keyof RootState[Key])[] } = {
  // The server's time is extrapolated with the device's clock, which may be set differently at the next start.
  app: ['appInitDone', 'buTermsShowing', 'serverTime'],
  biometric: ['deviceToken', 'linkOwner'],
  // The callbacks of queued products are gone, and nobody expects yesterday's tap to fill the bag. Photos of
  // prescriptions are private and large; the bag loads them again.
  cart: [
    'addToCartQueue',
    'isAddingCart',
    'needReloadMyBag',
    'mybagInitDone',
    'onNextPrescriptionNotSubmitError',
    'prescription',
  ],
  // The answer to a change holds the e-mail address in plain text.
  profile: ['data'],
  // A link that nobody followed, and a sign-in or registration that was not finished, with what was typed into it.
  user: [
    'deeplink',
    'signOutCount',
    'screenState',
    'screenParams',
    'backToHome',
    'afterLoginToPage',
    'backScreenParam',
    'callback',
    'memberCardData',
    'tempCustomerRegistrationFormData',
    'tempUserProfile',
    'tempUserIds',
  ],
};

type Fields = Record<string, unknown>;

/** Stores fields of a slice in another form than in memory. Both directions may be asynchronous. */
export interface SliceTransform<State> {
  /** Returns the fields to store beside the plain ones, or in their place. */
  pack(state: State): Promise<Fields>;
  /** Restores the slice's fields from the stored ones. */
  unpack(stored: Fields): Promise<Partial<State>>;
}

export type SliceTransforms = { readonly [Key in PersistedKey]?: SliceTransform<RootState[Key]> };
