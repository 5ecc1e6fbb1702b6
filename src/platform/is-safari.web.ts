/** Safari's engine, in which every browser on an iPhone runs. What only Safari needs is done there alone. */
export const isSafari = navigator.vendor.startsWith('Apple');
