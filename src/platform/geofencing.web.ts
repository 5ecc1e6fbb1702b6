import type { TessapassModule as OnPhones } from './geofencing';

export type { Fence } from './geofencing';

/** Browsers have no geofencing. */
export const TessapassModule: typeof OnPhones = { onEnter: () => undefined, watch: async () => undefined };
