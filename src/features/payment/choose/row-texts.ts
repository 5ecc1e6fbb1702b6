import { EnvConstants } from '@/config/build/build-config';
import type { PaymentImageEntry, PaymentModeEntry } from '@/records/payment';

/** A description split into the part before its highlighted words, those words, and the rest. */
export function descriptionRuns(description = ''): [before: string, marked: string, after: string] {
  const [, before, marked = '', after = ''] = /^(.*?)\{blue\}(.*?)\{\/blue\}(.*)$/s.exec(description) ?? [];
  return [before ?? description, marked, after];
}

export const nameOfMode = ({ description, name }: PaymentModeEntry): string =>
  descriptionRuns(description || name).join('');

export function iconOfMode({ code, logo }: PaymentModeEntry, images: PaymentImageEntry[]): string | undefined {
  const url = images.find(({ key }) => key && key === code)?.icon || logo?.url;
  return url?.startsWith('/') ? EnvConstants.TOLVARY_IMAGE() + url : url;
}

export function gatewayLook(gateway: string, images: PaymentImageEntry[]): { name: string; icon?: string } {
  const entry = images.findLast(({ key }) => key === gateway);
  return { name: entry?.name || gateway, icon: entry?.icon };
}

export const groupedNumber = (cardNumber = ''): string => cardNumber.replace(/.{4}/g, '$&  ');

export function atomeLinkTitle(url: string): string | undefined {
  if (!url.includes('atome')) return undefined;
  if (url.includes('terms-of-service')) return 'pdp_atome_pay_term_condition';
  if (url.includes('privacy-policy')) return 'pdp_atome_pay_privacy_policy';
  return url.includes('purchase-payment-contract') ? 'pdp_atome_pay_purchase_payment_contract' : undefined;
}

/** Whether the prepaid card would exceed its limit. If an amount is missing, the backend decides. */
export const exceedsCardLimit = (amount: string, balance: number | undefined, limit: string | undefined): boolean =>
  balance !== undefined && Boolean(limit) && Number(limit) < Number.parseInt(amount, 10) + balance;
