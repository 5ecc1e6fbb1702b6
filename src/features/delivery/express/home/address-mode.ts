import type { MemberAddress, PlaceDetails } from '@/records/address';

export type SmartAddressStage = { kind: 'noAddressSelected' } | { kind: 'addressSelected'; placeDetails: PlaceDetails };

/** How the home-delivery tab asks for the destination. */
export type AddressMode =
  | { kind: 'loading' }
  /** Saved addresses, or an area from pickers. */
  | { kind: 'regular' }
  /** Saved addresses, or a place from the suggestions or the map. */
  | { kind: 'smart'; stage: SmartAddressStage }
  /** Like `regular`, for a place that the suggestions do not know. */
  | { kind: 'cannotFindYourAddress' }
  /** A member's first address, in the form with suggestions or in the plain one. */
  | { kind: 'fromScratch' | 'fromScratchManual' };

/** `book` is undefined for a guest, and when it could not be loaded. */
export function firstMode(isSmart: boolean, book: MemberAddress[] | undefined): AddressMode {
  if (!isSmart) return { kind: 'regular' };
  return book?.length === 0 ? { kind: 'fromScratch' } : { kind: 'smart', stage: { kind: 'noAddressSelected' } };
}

export const placeOf = (mode: AddressMode): PlaceDetails | undefined =>
  mode.kind === 'smart' && mode.stage.kind === 'addressSelected' ? mode.stage.placeDetails : undefined;
