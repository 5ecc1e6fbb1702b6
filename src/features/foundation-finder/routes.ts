import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    FoundationFinderCameraPage: ParamsToCome;
    FoundationFinder: ParamsToCome;
    FoundationFinderSelfieReminderPage: ParamsToCome;
    FoundationPopupPage: ParamsToCome;
    FoundationFinderAskColorPage: ParamsToCome;
    DebugFFResultPage: ParamsToCome;
    FoundationMatch: ParamsToCome;
    FoundationMatchResult: ParamsToCome;
    FoundationFinderQuestionPage: ParamsToCome;
    FoundationFinderBrandSelectionPage: ParamsToCome;
    FoundationFinderResultPage: ParamsToCome;
  }
}
