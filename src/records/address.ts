/** An entry of the member's address book. The display lines are the address as the market writes it. */
export interface MemberAddress {
  id?: string;
  firstName?: string;
  lastName?: string;
  gender?: string;
  /** Encrypted in stored profiles; `iv` belongs to it. */
  email?: string;
  iv?: string;
  mobileNumber?: string;
  mobileNumberCountryCode?: string;
  country?: { isocode?: string; name?: string };
  postalCode?: string;
  floor?: string;
  placeId?: string;
  latitude?: number;
  longitude?: number;
  displayAddress1?: string;
  displayAddress2?: string;
  displayAddress3?: string;
  displayAddress4?: string;
  displayPostalCode?: string;
  displayIncompleteAddress?: string;
  isDefaultShippingAddress?: boolean;
  isHomeExpressDeliverySupported?: boolean;
  /** The address is of the old form and should be completed. */
  showUpdateReminder?: boolean;
}
