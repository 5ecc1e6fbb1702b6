import { isProductionBuild } from '@/basics/is-production-build';

/** One call that the app made to an outside service whose kit is not part of this build. */
export interface VendorCall {
  service: string;
  operation: string;
  values: unknown[];
}

const calls: VendorCall[] = [];
const kept = 5000;

/**
 * Replaces outside services that need an account and native code (analytics, attribution, CRM and so on): it records
 * their calls. Tests and the debug view read it; a build for shoppers has neither.
 */
export const vendorRecord = {
  add(service: string, operation: string, ...values: unknown[]): void {
    if (isProductionBuild()) return;
    calls.push({ service, operation, values });
    if (calls.length > kept) calls.shift();
  },
  /** The calls so far, oldest first; of one service if it is named. */
  of(service?: string): VendorCall[] {
    return calls.filter((call) => !service || call.service === service);
  },
  clear(): void {
    calls.length = 0;
  },
};

// Journeys in the browser read it here.
if (!isProductionBuild() && typeof window !== 'undefined') Object.assign(window, { vendorRecord });
