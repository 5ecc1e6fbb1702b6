import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    FoundationFinderCameraPage: ParamsToCome;
    FoundationFinder: { productCode?: string } | undefined;
    FoundationFinderSelfieReminderPage: ParamsToCome;
    FoundationPopupPage: ParamsToCome;
    FoundationFinderAskColorPage: ParamsToCome;
    DebugFFResultPage: ParamsToCome;
    FoundationMatch: { productCode?: string } | undefined;
    FoundationMatchResult: ParamsToCome;
    FoundationFinderQuestionPage: ParamsToCome;
    FoundationFinderBrandSelectionPage: ParamsToCome;
    FoundationFinderResultPage: ParamsToCome;
  }
}
