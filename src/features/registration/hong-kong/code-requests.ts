import type { OtpTokenInfo } from '@/records/form';
import { ask } from '@/store/ask';
import { FormActions } from '@/store/form/actions';
import { OtpTokenActions } from '@/store/otp-token/actions';

/** The contact details in a loyalty form. */
export interface Contact {
  countryCode: string;
  mobileNumber: string;
  email: string;
}

export interface CodePurpose {
  action: 'REGISTRATION' | 'MEMBER_UPGRADE';
  /** First checks whether number and address are available. An upgrade passes its form in `query`. */
  accountCheck?: { query?: { formId: string; lang: string; curr: string } };
  /** The country code is sent as "+852". */
  hasPlusSign?: boolean;
}

/** The programme sends text messages to Hong Kong numbers only; everybody else gets an e-mail. */
export const channelOf = ({ countryCode, mobileNumber, email }: Contact) =>
  countryCode === '852' ? { type: 'SMS', target: mobileNumber, countryCode } : { type: 'EMAIL', target: email };

export const accountCheckBody = (contact: Contact, action: string) => ({
  uid: contact.email,
  mobileNumber: contact.mobileNumber,
  defaultAddress: {
    mobileNumberCountryCode: contact.countryCode,
    mobileNumber: contact.mobileNumber,
    email: contact.email,
  },
  otpTokenRequest: { action, ...channelOf(contact) },
});

/** Requests a one-time code. Rejects when the account is refused, or the answer contains no code. */
export async function sendLoyaltyCode(contact: Contact, purpose: CodePurpose): Promise<OtpTokenInfo> {
  const { action, accountCheck, hasPlusSign } = purpose;
  if (accountCheck) {
    const body = accountCheckBody(contact, action);
    await ask((done, failed) => FormActions.pointroveAccountValidate(body, done, failed, accountCheck.query));
  }
  const { type, target } = channelOf(contact);
  const countryCode = hasPlusSign ? `+${contact.countryCode}` : contact.countryCode;
  const { data } = await ask((done, failed) =>
    OtpTokenActions.requestOtpToken(action, type, target, done, failed, countryCode),
  );
  if (!data?.token || !data.target) throw new Error('The answer names no code');
  return data;
}
