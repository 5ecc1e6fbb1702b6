import type { FoundationProduct } from '@/records/beauty-profile';

/** The shades of a foundation result, as the request for their base products lists them. */
export const getFoundationFinderProductQueryCode = (foundation?: FoundationProduct | null): string =>
  [foundation?.lighter, foundation?.best, foundation?.darker].flatMap((shade) => shade?.productCode ?? []).join(',');
