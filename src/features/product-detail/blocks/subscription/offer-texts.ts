import { I18n } from '@/config/language/i18n';
import { listed } from '@/config/language/punctuation';
import type { SubscriptionOffer } from '@/records/product';

export function offerTitle({ name = '', frequency, subscriptionInstance }: SubscriptionOffer): string {
  if (subscriptionInstance?.instanceType !== 'MONTHLY') return name;
  const instance = subscriptionInstance.instance ?? '';
  return I18n.translate('subsciption_month_new', { frequency: frequency ?? '', instance, name });
}

/** The free gift of an offer; empty without one. */
export function giftText(offer: SubscriptionOffer | undefined): string {
  const gift = (kind: string) => offer?.subscriptionGift?.find(({ type }) => type === kind);
  const amount = gift('VOUCHER')?.voucherAmount?.formattedValue;
  return listed(
    [
      amount && `${amount} ${I18n.translate('pdp_label_subscription_free_text_voucher')}`,
      gift('PRODUCT') && I18n.translate('pdp_label_subscription_free_text_free_gift'),
    ].filter(Boolean),
  );
}

export const fillTemplate = (template: string | undefined, html: string): string =>
  (template ?? '').replace('{{ value }}', () => html);
