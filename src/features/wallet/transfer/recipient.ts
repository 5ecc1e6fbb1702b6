import type { TextInputProps } from 'react-native';
import { Validators } from '@/basics/validators';
import { mobileNumberOf, withLeadingZero } from '@/config/mobile-number';
import type { VoucherTransfer } from '@/records/wallet';

interface RecipientType {
  label: string;
  /** The expected format; also the error text. */
  rule: string;
  inputMode: TextInputProps['inputMode'];
  accepts(value: string): boolean;
  /** The recipient out of what was typed or chosen from the contacts. */
  read(text: string): string;
}

const TAIWAN = '+886';
const trimmed = (text: string) => text.trim();

/** The types of recipient for a coupon or voucher, in the order of their tabs. */
export const recipientTypes: Record<VoucherTransfer['type'], RecipientType> = {
  phoneNo: {
    label: 'eWallet_EWalletCR_share_label_phone',
    rule: 'eWallet_EWalletCR_share_rule_phone',
    inputMode: 'tel',
    accepts: (value) => Validators.phoneNumberValidate(TAIWAN, value),
    read: (text) => withLeadingZero(mobileNumberOf(text, TAIWAN), TAIWAN),
  },
  email: {
    label: 'eWallet_EWalletCR_share_label_email',
    rule: 'eWallet_EWalletCR_share_rule_email',
    inputMode: 'email',
    accepts: Validators.checkEmailValidate,
    read: trimmed,
  },
  inMemberId: {
    label: 'eWallet_EWalletCR_share_label_orvelle',
    rule: 'eWallet_EWalletCR_share_rule_orvelle',
    inputMode: 'numeric',
    accepts: (value) => /^\d+$/.test(value),
    read: trimmed,
  },
};
