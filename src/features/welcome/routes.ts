import type { TermsRecord } from '@/records/app-config';

declare module '@/navigation/routes' {
  interface Routes {
    Welcome: { termsData?: TermsRecord } | undefined;
    /** `callback` continues once the shopper has accepted. */
    TermsAgreement: { data?: TermsRecord; callback?: () => void; isFirstTime?: boolean };
  }
}
