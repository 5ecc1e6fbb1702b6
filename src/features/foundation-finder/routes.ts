import type {
  FinderResults,
  FoundationFinderBrand,
  FoundationFinderCampaign,
  FoundationFinderQuestion,
  FoundationFinderSuggestionRequest,
} from '@/records/foundation-finder';

/** The campaign's texts and pictures by key. */
export type StaticContent = Partial<Record<string, string>>;

/** Each page of a run passes on its parameters, and adds its own. */
export interface FoundationFinderFlowParams {
  campaignData?: FoundationFinderCampaign;
  staticContent?: StaticContent;
  fromBeautyProfile?: boolean;
  /** The scan is simulated by a page of the app's own. */
  isEmulator?: boolean;
  /** The selfie's file name, and its address. */
  image_key?: string;
  avater_url?: string;
}

export interface FoundationResultParams extends FoundationFinderFlowParams {
  /** Null when there was no suggestion. */
  finderResults?: FinderResults | null;
  /** The request for them got no answer, and can be repeated. */
  hasFailed?: boolean;
  /** One record for the whole run: the brand page modifies it in place. */
  payload?: FoundationFinderSuggestionRequest;
  questions?: FoundationFinderQuestion[];
  /** The chosen answers, as indices in `questions` and in their lists of answers. */
  questionAnswerIdPair?: { question_id: number; answer_id: number }[];
  resultId?: string | number;
  /** The brands to choose from, those of the run's first result, and the one that this result is for. */
  brands?: FoundationFinderBrand[];
  originalBands?: FoundationFinderBrand[];
  selectedBrand?: FoundationFinderBrand;
  /** The shades match a foundation in use, not a selfie. */
  isFromMatch?: boolean;
  /** Opened after a sign-in, with nothing else: the page shows the last suggestion. */
  updateResult?: boolean;
}

declare module '@/navigation/routes' {
  interface Routes {
    FoundationFinder: { productCode?: string; fromBeautyProfile?: boolean; eventLabel?: string } | undefined;
    FoundationFinderSelfieReminderPage: FoundationFinderFlowParams;
    FoundationFinderCameraPage: FoundationFinderFlowParams;
    FoundationFinderQuestionPage: FoundationFinderFlowParams;
    FoundationFinderResultPage: FoundationResultParams;
    FoundationFinderBrandSelectionPage: FoundationResultParams;
    FoundationMatch: { productCode?: string } | undefined;
    /** `productName` is the foundation for which nothing was found; `productCode` continues to the next try. */
    FoundationMatchResult: { productName?: string; productCode?: string } | undefined;
    FoundationPopupPage: undefined;
    DebugFFResultPage: undefined;
    // No screen uses these yet.
    FoundationFinderAskColorPage: undefined;
  }
}
