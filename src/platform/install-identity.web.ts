import type { InstallIdentity as OnPhones } from './install-identity';

/** Nothing is installed in a browser. */
export const InstallIdentity: typeof OnPhones = {
  advertisingId: async () => null,
  vendorKey: async () => null,
};
