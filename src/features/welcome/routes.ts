import type { TermsRecord } from '@/records/app-config';

declare module '@/navigation/routes' {
  interface Routes {
    Welcome: { termsData?: TermsRecord } | undefined;
    /** `callback` leads on once the shopper has agreed. */
    TermsAgreement: { data?: TermsRecord; callback?: () => void; isFirstTime?: boolean };
  }
}
