import type { RootState } from './root-reducer';

/** The slices that survive a restart. */
export const persistedKeys = ['app', 'biometric', 'cart', 'vaz2uz', 'profile', 'store', 'user'] as const;
export type PersistedKey = (typeof persistedKeys)[number];

/**
 * Fields that end with the run of the app. Every slice's `loading`, `error` and `ui` do too.
 * A secret stands here as well; the slice's transform stores it in a safe form.
 */
export const notKept: { readonly [Key in PersistedKey]?: readonly (keyof RootState[Key])[] } = {
  // The server's time counts on by the device's clock, which may be set differently at the next start.
  app: ['appInitDone', 'buTermsShowing', 'serverTime'],
  biometric: ['deviceToken', 'linkOwner'],
  // The callbacks of waiting products are gone, and nobody expects yesterday's tap to fill the bag.
  // Photos of prescriptions are private and large; the bag loads them again.
  cart: [
    'addToCartQueue',
    'isAddingCart',
    'changeCount',
    'needReloadMyBag',
    'mybagInitDone',
    'onNextPrescriptionNotSubmitError',
    'prescription',
  ],
  // The answer to a change holds the e-mail address in the clear.
  profile: ['data'],
  // A link that nobody followed, and a sign-in or registration that was not finished, with what was typed into it.
  user: [
    'deeplink',
    'tokenRefreshCount',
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
  ],
};

type Fields = Record<string, unknown>;

/** Stores fields of a slice in another form than they have in memory. Either way may take its time. */
export interface SliceTransform<State> {
  /** Gives what to store beside the plain fields, or in their place. */
  pack(state: State): Promise<Fields>;
  /** Gives the fields of the slice back from what was stored. */
  unpack(stored: Fields): Promise<Partial<State>>;
}

export type SliceTransforms = { readonly [Key in PersistedKey]?: SliceTransform<RootState[Key]> };
