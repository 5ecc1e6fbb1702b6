import { decoded } from '@/basics/decoded';
import { internalDomain } from '@/config/scan-and-go-host';
import { isWebAddress, splitAt } from '@/navigation/parse-link';
import { PAYMENT, type SagPaymentConfig } from '@/records/scan-and-go';
import type { GatewayResult } from '../routes';

/** The address and fields of the card's form. Undefined when the configuration contains no web address. */
export function gatewayRequest({ params = [] }: SagPaymentConfig, key: string, country: string) {
  const given = params.find((pair) => pair.key === 'url')?.value ?? '';
  const isEncoded = key === PAYMENT.MPGS || (key === PAYMENT.VISA_MASTER && country === 'HK');
  const url = isEncoded ? decoded(given) : given;
  const fields = params.filter((pair) => pair.key !== 'url');
  const body = fields.map((pair) => `${pair.key}=${encodeURIComponent(pair.value)}&`).join('');
  return isWebAddress(url) ? { url, body } : undefined;
}

export const isCancelAddress = (url: string): boolean => /action-cancel|Payment\/MasterCardCancelNotify/.test(url);

/** A gateway ends by sending the shopper back to the Scan and Go backend; no other site's address is a result. */
export function gatewayResult(url: string): GatewayResult | undefined {
  if (isCancelAddress(url)) return { cancel: true };
  if (!url.startsWith(internalDomain())) return undefined;
  const responseCode = new URLSearchParams(splitAt(url, url.indexOf('?'))[1]).get('responseCode');
  return responseCode ? { responseCode } : undefined;
}
