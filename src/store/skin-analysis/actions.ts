import { createActions, triplet } from '../create-actions';

const request = ['data', 'onSuccess', 'onFailure'] as const;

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
  ...triplet('getGlowscanQuestionList', ['callback'], ['response']),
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
  getSubClubResult: request,
  getSimilarResult: request,
  getConcernProductResult: request,
});
