export const TYPE_MYBAG_STARNAND = 'TYPE_MYBAG_STARNAND';
export const TYPE_MYBAG_EXPRESS = 'TYPE_MYBAG_EXPRESS';
/** The express bag in Hong Kong's express layout. */
export const TYPE_MYBAG_EXPRESS_NEW_LAYOUT = 'TYPE_MYBAG_EXPRESS_NEW_LAYOUT';

/** The bag of a scene. A subscription's cart belongs to the standard bag. */
export type CartType = typeof TYPE_MYBAG_STARNAND | typeof TYPE_MYBAG_EXPRESS | typeof TYPE_MYBAG_EXPRESS_NEW_LAYOUT;

/** The app event at the start of every reload in Hong Kong's express layout. */
export const BAG_RELOAD_EVENT = 'onReloadMyBagMain';
