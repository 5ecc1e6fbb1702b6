import type { TermsRecord } from '@/records/app-config';
import type { AppState } from '@/store/app-config/slice';

type Accepted = Pick<AppState, 'buConfigList' | 'buTermsAgreement'>;

/** Whether the shopper of the loaded market has yet to agree to these terms. */
export function areTermsNew(terms: TermsRecord | null | undefined, { buConfigList, buTermsAgreement }: Accepted) {
  if (!terms?.displayFlag || ['off', 'OFF'].includes(terms.displayFlag)) return false;
  const accepted = buTermsAgreement[String(buConfigList.baseSiteId)] || -1;
  // `parseInt` alone would take "4th draft" for a version, and `Number` alone an empty text.
  return !Number.isNaN(Number(terms.versionNo)) && Number.parseInt(String(terms.versionNo), 10) > accepted;
}
