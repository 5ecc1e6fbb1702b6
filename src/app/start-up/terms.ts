import type { TermsRecord } from '@/records/app-config';
import type { AppState } from '@/store/app-config/slice';

type Accepted = Pick<AppState, 'buConfigList' | 'buTermsAgreement'>;

/** Whether the shopper of the loaded market has yet to agree to these terms. */
export function areTermsNew(terms: TermsRecord | null | undefined, { buConfigList, buTermsAgreement }: Accepted) {
  if (!terms?.displayFlag || ['off', 'OFF'].includes(terms.displayFlag)) return false;
  const accepted = buTermsAgreement[String(buConfigList.baseSiteId)] || -1;
  return Number.parseInt(String(terms.versionNo), 10) > accepted;
}
