/*
 * Holds sample calls in three lists: consultations with a doctor, beauty tools and live streams. A
 * sample takes the success callback, the failure callback and the values given at run time, and
 * passes on what an action creator returns; options beside it say which part of the state the
 * answer ends up in, or what follows a failure. The constants tie samples of one subject together,
 * so that they speak of the same prescription, result, viewer or video.
 */
import { FoundationFinderActions as Finder } from '@/store/foundation-finder/actions';
import { LiveStreamActions as Live } from '@/store/live-stream/actions';
import { ModifaceActions as TryOn } from '@/store/modiface/actions';
import { SkinAnalysisActions as Skin } from '@/store/skin-analysis/actions';
import { Vaz2uzActions as Doctor } from '@/store/vaz2uz/actions';
import { type Given, picture, type Sample } from './sample';

/**
 * Asks for the details and the address of the same prescription. Cancelling and filling the cart
 * repeat `P1` by hand because their keys are spelled `PrescriptionCode` and `ePrescriptionCode`;
 * change all of them together.
 */
const prescription = { prescriptionCode: 'P1' };
/**
 * A function, since the cart's id is known only when a sample runs. It picks `cartId` out of the
 * given values and leaves the rest behind, so samples that need more, such as a product's code,
 * spread the result and add it.
 */
const inCart = ({ cartId }: Given) => ({ baseSiteId: 'tvyhk', cartId, lang: 'en_HK', curr: 'HKD' });
/** The head of a PNG of 300 by 400 pixels. */
const selfie = 'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAASwAAAGQCAIA';
/**
 * Sent by the samples for the email, the like and the user update. They don't take the id that
 * saving a result puts into the state, so they don't depend on that sample's answer.
 */
const resultId = 'result-1';
/**
 * Fills all three places of `userResult`, which share this one object.
 */
const noShade = { brandCode: 0, productCode: 0, hexcolor: '' };
/**
 * Takes its type from the action creator's own first parameter, so a changed request shape shows
 * up here as a type error instead of in a failing request.
 */
const suggestionRequest: Parameters<typeof Finder.postFoundationFinderMobileSuggestion>[0] = {
  region: 'tvyhk',
  looking_for: 'FOUNDATION',
  filters: [1],
  brand_id: 0,
  userResult: { lighter: noShade, best: noShade, darker: noShade },
};
/**
 * Spread into the follower and host samples, which page through lists from page 0. Where the hash
 * is passed by position or as `token`, `hash-1` is written out again and has to stay the same.
 */
const viewer = { userhashcode: 'hash-1', page: 0 };
/**
 * The id is a string. Samples pass this object whole, spread it, or take `vid_id` alone for a
 * parameter by position; the checkout sample repeats the id as `videoId`.
 */
const video = { vid_id: '1' };

/**
 * Samples that need the cart take `given` whole, because `inCart` picks from it, instead of
 * destructuring it in the parameters. The cart is filled from the prescription before the
 * prescription cart is removed, and what was saved for later is restored after that.
 */
export const consultationSamples: Sample[] = [
  [
    (d, f) => Doctor.getDoctorAvailability({ sessionId: '1', storeId: '2', hashedId: '3' }, d, f),
    { kept: (s) => s.vaz2uz.sessionId },
  ],
  (d, f) => Doctor.getDoctorPrescriptionDetail(prescription, d, f),
  (d, f) => Doctor.getDoctorPrescriptionUrl(prescription, d, f),
  (d, f) => Doctor.cancelDoctorOrder({ SessionId: '1', PrescriptionCode: 'P1', CancelReason: 'Timeout' }, d, f),
  (d, f, given) => Doctor.getHybrisAllOrders(inCart(given), d, f),
  (d, f, given) =>
    Doctor.setHybrisPrescriptionCart(
      { ...inCart(given), ePrescriptionCode: 'P1', orderEntries: [{ product: { code: given.code }, quantity: 1 }] },
      d,
      f,
    ),
  (d, f, given) => Doctor.removeHybrisPrescriptionCart(inCart(given), d, f),
  (d, f, given) => Doctor.restoreHybrisSaveForLater({ ...inCart(given), name: 'WishlistForExpressCart' }, d, f),
  (d, f, given) => Doctor.getHybrisRefreshPickUpStore(inCart(given), d, f),
  (d, f, given) => Doctor.getHybrisStoreDetail({ ...inCart(given), name: 'Tolvary Central' }, d, f),
  (d, f, given) => Doctor.createCmsSchedulePush(inCart(given), d, f),
  (d, f) => Doctor.deleteCmsSchedulePush({}, d, f),
];

/**
 * Some action creators take just the two callbacks, so they stand in the list themselves, without
 * an arrow around them. The `?.` after an index, as in `products[0]?.color`, covers an empty list:
 * `kept` then gives undefined instead of throwing. It doesn't cover a missing list, so
 * `fileterList`, which may be missing, has its `?.` before the index.
 */
export const beautySamples: Sample[] = [
  (d, f) => Finder.getFoundationFinderCampaign({}, d, f),
  (d, f) => Finder.getFoundationQuestionList({ campaignId: 12 }, d, f),
  [
    (d, f) => Finder.postFoundationFinderMobileSuggestion(suggestionRequest, d, f),
    { kept: (s) => s.foundationFinder.foudationData },
  ],
  (d, f) => Finder.postFoundationFinderAnswer({ questionAnswerPair: [] }, d, f),
  [
    (d, f) =>
      Finder.postFoudationResultSave(
        { campaignId: 12, lighter: null, best: { product_code: '401122' }, darker: null },
        d,
        f,
      ),
    { kept: (s) => s.foundationFinder.foudationResultData?.resultId },
  ],
  (d, f) => Finder.postFoundationFinderResultEmail({ resultId, recipientEmail: 'mei@example.com' }, d, f),
  (d, f) => Finder.postFoundationFinderFeedback({ dislike: false, rating: 5, comment: '' }, d, f),
  (d, f, { code }) => Finder.postFoundationProductLike({ isLike: 1, resultId, productCode: code }, d, f),
  (d, f) => Finder.postFoundationFinderUserUpdate({ resultId }, d, f),

  (d, f) => Skin.postGlowscanImage({ image: selfie }, d, f),
  (d, f) => Skin.postSkinAnalyst(30, 'female', 'dry', 'no', picture, d, f),
  (d, f) => Skin.postGlowscanRoutine(['age:21-30'], 'analysis-1', d, f),
  (d, f) => Skin.getGlowscanQuestionList(d, f),
  (d, f) => Skin.getGlowscanProductPromotion('ACNE', d, f),
  (d, f) => Skin.postGlowscanEmail('Mei', 'mei@example.com', d, f),
  (d, f) => Skin.getGlowscanHomepage({ key: 'GLOWSCAN_LOADER' }, d, f),
  (d) => Skin.getGlowscanPoint({}, d),
  (d, f) => Skin.getSeasonalColorResult({ analysisId: 'a' }, d, f),
  (d, f) => Skin.getGlowscanBeautyProfilepage({ key: 'glowscan/history' }, d, f),
  [
    (d, f) => Skin.getGlowscanBeautyProfileMyConcern({ key: 'myConcern' }, d, f),
    { kept: (s) => s.glowscan.myConcern?.['0'] },
  ],
  (d, f) => Skin.getGlowscanBeautyProfileMyConcernAll({ key: 'myConcernAll' }, d, f),
  (d, f) => Skin.postGlowscanBeautyProfileMyConcernUpdate({ key: 'update', data: [{ id: 1 }] }, d, f),
  (d, f) => Skin.getGlowscanBeautyProfileProduct({ memberNumber: '1' }, d, f),
  (d, f) => Skin.getGlowscanBeautyProfilePurchaseHistoryProduct({}, d, f),
  (d, f, { code }) =>
    Skin.postGlowscanBeautyProfilePurchaseReviewUpdate({ memberNumber: '1', productCode: code, value: 1 }, d, f),
  (d, f) => Skin.postGlowscanBeautyProfileUserUpdate({ analysisId: 'analysis-1' }, d, f),
  (d, f, { code }) => Skin.searchProductsByCodes({ codes: [code] }, d, f),
  (d, f) => Skin.getBeautyProfileTutorial({}, d, f),
  (d, f) => Skin.getColorOfTheYear({ colour: 'A47864' }, d, f),
  (d, f) => Skin.getHotLooks({}, d, f),
  (d, f) => Skin.getHotLookHistory({}, d, f),
  (d, f) => Skin.getSubClubResult({}, d, f),
  (d, f) => Skin.getConcernProductResult({ concernId: 1 }, d, f),
  (d, f) => Skin.getSimilarResult({ xjwthash: 'hash-1' }, d, f),

  [TryOn.getModifaceConfig, { kept: (s) => s.modiface.bannerImage || undefined }],
  // A failure of these two is stored as an answer with empty lists.
  [
    (d, f) => TryOn.getModifaceProduct({ lookId: 1 }, d, f),
    { kept: (s) => s.modiface.products[0]?.color, afterFailure: ['failed'] },
  ],
  [(d, f) => TryOn.getModifaceHotlook(d, f), { kept: (s) => s.modiface.hotLooks[0], afterFailure: ['failed'] }],
  [(d, f) => TryOn.getHairArProductsList(d, f), { kept: (s) => s.modiface.hairProducts[0]?.colorHexCode }],
  [TryOn.getHairArCategoryList, { kept: (s) => s.modiface.hairColorList[0] }],
  [() => TryOn.getModifaceFilterList(), { kept: (s) => s.modiface.fileterList?.[0] }],
];

/**
 * The sample that checks whether user 1 is followed stands before the one that inserts the follow.
 * `getSubClub` is read back from `liveStreamGetFollowUserResponse`, whatever that name suggests,
 * so its `kept` belongs there and not on `getFollowUser`.
 */
export const liveStreamSamples: Sample[] = [
  (d, f) => Live.getVideoList('0', '0', 0, '0', '0', d, f),
  (d, f) => Live.getVideoInfo('hash-1', video.vid_id, d, f),
  () => Live.getWatchTime(video.vid_id),
  () => Live.getIsFollowUser('hash-1', 'check', '1'),
  (d, f) => Live.getFollowUser({ type: 'insert', follow_id: '1', token: 'hash-1' }, d, f),
  [
    (d, f) => Live.getSubClub({ type: 'LIVESTREAM' }, d, f),
    { kept: (s) => s.liveStream.liveStreamGetFollowUserResponse?.hashedId },
  ],
  (d, f, { code }) => Live.checkLiveByItem({ item_id: code }, d, f),
  (d, f) => Live.vidComments({ ...video, type: 'query' }, d, f),
  (d, f) => Live.reportView({ ...video, report_id: 1, report_body: 'Spam' }, d, f),
  (d, f) => Live.getFollower({ ...viewer, cat_id: 0 }, d, f),
  (d, f) => Live.appFollowUser({ ...viewer, ...video }, d, f),
  (d, f) => Live.getLiveInfo({ query: 'mire', type: 'video' }, d, f),
  [(d, f) => Live.getVideoCats({}, d, f), { kept: (s) => s.liveStream.liveStreamGetVideoCatsResponse?.data?.[0] }],
  (d, f) => Live.getLiveHost({ ...viewer, follow_id: '1' }, d, f),
  (d, f) => Live.getVidShopItem(video, d, f),
  (d, f) => Live.putLiveStreamCloseAPI({ liveStreamData: [] }, d, f),
  (onSuccess, onFailure) => Live.getCheckoutLiveStreamProduct({ type: 'query', videoId: '1', onSuccess, onFailure }),
];
