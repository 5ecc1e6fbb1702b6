import type { AppState } from '@/store/app-config/slice';

/** The market's terms as the middleware sends them. */
export interface TermsRecord {
  versionNo?: number | string | null;
  displayFlag?: string | null;
  value?: string;
  image?: string;
  buttonLabel?: string;
}

type Accepted = Pick<AppState, 'buConfigList' | 'buTermsAgreement'>;

/** Whether the shopper of the loaded market has yet to agree to these terms. */
export function areTermsNew(terms: TermsRecord | null | undefined, { buConfigList, buTermsAgreement }: Accepted) {
  if (!terms?.displayFlag || terms.displayFlag.toLowerCase() === 'off') return false;
  const accepted = buTermsAgreement[String(buConfigList.baseSiteId)] || -1;
  return Number.parseInt(String(terms.versionNo), 10) > accepted;
}
