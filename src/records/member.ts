import type { MemberAddress } from './address';

/** The sign-in of one market. Both tokens are encrypted; the IVs are beside them. */
export interface TokenRecord {
  access_token?: string;
  access_token_iv?: string;
  refresh_token?: string;
  refresh_token_iv?: string;
  /** As the standard wants it; the app reads neither. */
  token_type?: string;
  scope?: string;
  /** Lifetime of the access token in seconds. */
  expires_in?: number;
  /** When the tokens arrived, in milliseconds since the epoch. */
  getTokenDate?: number;
  /** When the member signed in, if it is not `getTokenDate`: after a refresh, and after a social sign-in. */
  signedInAt?: number;
  baseSiteId?: string;
  /** The member's choice to stay signed in here. */
  rememberMe?: boolean;
  tempCustomer?: boolean;
  existCustomer?: boolean;
  info?: { uid?: string };
}

/** The member's profile. */
export interface userWsDTO {
  baseSiteId?: string;
  uid?: string;
  /** The sign-in name repeats the e-mail address, and is not stored. */
  displayUid?: string;
  name?: string;
  firstName?: string;
  lastName?: string;
  mobileNumber?: string;
  mobileNumberCountryCode?: string;
  userGroups?: { uid?: string; crmSegmentCodes?: string[] }[];
  loyaltyInformation?: { memberNumber?: string; cardNumber?: string; cardType?: string; cardStatus?: string };
  /** The e-mail address is encrypted; `iv` belongs to it. */
  defaultAddress?: MemberAddress;
  invitationCodes?: { type?: string; code?: string }[];
  personalInformation?: { dateOfBirth?: string };
  preferencesInformation?: { digitalReceiptFlag?: boolean };
  /** The channels by which offers are welcome. Forms are prefilled with them. */
  promotions?: string[];
  /** Their e-mail addresses are not stored across restarts. */
  socialMediaLogins?: { type?: string; userId?: string; username?: string; email?: string }[];
  /** Of a temporary customer: the loyalty form that they must complete. */
  loginResultType?: string;
  /** Names the temporary customer to the form that completes the account. */
  loyaltyToken?: string;
}
