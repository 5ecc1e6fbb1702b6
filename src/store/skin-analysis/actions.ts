import type {
  ColorOfYearReply,
  ConcernProduct,
  MyConcernsReply,
  SeasonalColor,
  TutorialSlideRecord,
} from '@/records/beauty-profile';
import type { ProductList, ProductWsDTO } from '@/records/product';
import type {
  AcneFindings,
  GlowscanProductEntry,
  GlowscanQuestion,
  GlowscanRoutineEntry,
  GlowscanScanMessage,
  SimilarConcernRecord,
  SkinAnalystData,
} from '@/records/skin-analysis';
import { createActions, triplet } from '../create-actions';
import type { Answered, Callbacks } from '../request-types';

const request = ['data', 'onSuccess', 'onFailure'] as const;

type ConcernsAnswer = Callbacks<MyConcernsReply | undefined, unknown>;
/** A page of the middleware; its `data` depends on the key. */
type ProfilePage = [page: { key: string }, ...Callbacks<{ data?: unknown } | undefined, unknown>];
/** The status 1000 says that it was done. */
interface Status {
  status?: { code?: number };
}

type Requests = {
  getGlowscanBeautyProfilepage: ProfilePage;
  getGlowscanBeautyProfileMyConcernAll: ProfilePage;
  getGlowscanBeautyProfileProduct: [member: { memberNumber?: string }, ...Callbacks<{ data?: ProductList }, unknown>];
  getGlowscanBeautyProfilePurchaseHistoryProduct: [
    nothing: object,
    ...Callbacks<Record<number, ProductWsDTO> | null, unknown>,
  ];
  postGlowscanBeautyProfilePurchaseReviewUpdate: [
    rating: { memberNumber?: string; productCode?: string; value: number },
    ...Callbacks<Status | undefined, unknown>,
  ];
  /** Adds an analysis to the member's history. */
  postGlowscanBeautyProfileUserUpdate: [
    analysis: { analysisId?: string },
    ...Callbacks<{ data?: Status } | undefined, unknown>,
  ];
  getSubClubResult: [nothing: object, ...Callbacks<{ hashedId?: string } | null, unknown>];
  getSimilarResult: [
    member: { xjwthash?: string },
    ...Callbacks<{ concerns?: SimilarConcernRecord[] } | null, unknown>,
  ];
  getConcernProductResult: [
    wanted: { concernId: number | string },
    ...Callbacks<{ products?: ConcernProduct[] }, unknown>,
  ];
  postGlowscanEmail: [name: string | undefined, email: string, ...Callbacks<unknown, unknown>];
  getGlowscanPoint: [nothing: object, onSuccess?: Answered<{ data?: AcneFindings }>];
  getSeasonalColorResult: [
    analysis: { analysisId: string },
    ...Callbacks<{ data?: SeasonalColor | null } | null, unknown>,
  ];
  getHotLooks: [nothing: object, ...Callbacks<{ hotlookList?: unknown } | null, unknown>];
  getHotLookHistory: [nothing: object, ...Callbacks<{ data?: unknown } | null, unknown>];
  getGlowscanBeautyProfileMyConcern: [page: { key: string }, ...ConcernsAnswer];
  postGlowscanBeautyProfileMyConcernUpdate: [
    choice: { key: 'update'; data: { id: string | number }[] },
    ...ConcernsAnswer,
  ];
  searchProductsByCodes: [wanted: { codes: readonly string[] }, ...Callbacks<ProductList, unknown>];
  getBeautyProfileTutorial: [nothing: object, ...Callbacks<{ data?: (TutorialSlideRecord | null)[] }, unknown>];
  getColorOfTheYear: [wanted: { colour: string }, ...Callbacks<ColorOfYearReply, unknown>];
  setGlowscanImage: [dataAddress: string];
  setGlowscanPhotoType: [photoType: 'GALLERY' | 'WEBVIEW'];
  setSkinAnnotation: [message: GlowscanScanMessage];
  postGlowscanImage: [
    photo: { lang?: string; region?: string; image: string },
    ...Callbacks<GlowscanScanMessage, unknown>,
  ];
  postSkinAnalyst: [
    age: number,
    gender: string,
    skinType: string,
    skinSensitive: string,
    facePicture: string,
    ...Callbacks<SkinAnalystData | undefined, unknown>,
  ];
  postGlowscanRoutine: [
    tags: string[],
    analysisId: string | undefined,
    ...Callbacks<{ data?: GlowscanRoutineEntry[] }, unknown>,
  ];
  getGlowscanQuestionList: Callbacks<{ data?: GlowscanQuestion[] }, unknown>;
  getGlowscanHomepage: [record: { key: string }, ...Callbacks<{ data?: { configJson?: string } }, unknown>];
  getGlowscanProductPromotion: [type: string, ...Callbacks<{ data?: GlowscanProductEntry[] }, unknown>];
};

export const { ActionTypes, Actions: SkinAnalysisActions } = createActions({
  // The picture and what the scan page found in it
  setGlowscanImage: ['data'],
  setGlowscanPhotoType: ['photoType'],
  setSkinAnnotation: ['data'],

  // The analysis
  ...triplet('postGlowscanImage', request),
  ...triplet('postSkinAnalyst', [
    'age',
    'gender',
    'skinType',
    'skinSensitive',
    'facePicture',
    'onSuccess',
    'onFailure',
  ]),
  ...triplet('postGlowscanRoutine', ['tag', 'analysisId', 'onSuccess', 'onFailure'], ['response']),
  ...triplet('getGlowscanQuestionList', ['callback', 'onFailure'], ['response']),
  ...triplet('getGlowscanHomepage', request),
  ...triplet('getGlowscanProductPromotion', request),
  postGlowscanEmail: ['name', 'email', 'onSuccess', 'onFailure'],
  getGlowscanPoint: ['data', 'onSuccess'],

  // The beauty profile
  getGlowscanBeautyProfilepage: request,
  getGlowscanBeautyProfilepageSuccess: request,
  getGlowscanBeautyProfileMyConcern: request,
  getGlowscanBeautyProfileMyConcernSuccess: ['data'],
  getGlowscanBeautyProfileMyConcernAll: request,
  postGlowscanBeautyProfileMyConcernUpdate: request,
  getGlowscanBeautyProfileProduct: request,
  getGlowscanBeautyProfilePurchaseHistoryProduct: request,
  postGlowscanBeautyProfilePurchaseReviewUpdate: request,
  postGlowscanBeautyProfileUserUpdate: request,
  getSeasonalColorResult: request,
  searchProductsByCodes: request,
  getBeautyProfileTutorial: request,
  getColorOfTheYear: request,
  getHotLooks: request,
  getHotLookHistory: request,
  getSubClubResult: request,
  getSimilarResult: request,
  getConcernProductResult: request,
}).typed<Requests>();
