import { AdvertisementActions } from '@/store/advertisement/actions';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { ContactUsActions } from '@/store/contact-us/actions';
import { CountryActions } from '@/store/country/actions';
import type { AppAction } from '@/store/create-actions';
import { DigitalReceiptActions } from '@/store/digital-receipt/actions';
import { DiscoverActions } from '@/store/discover/actions';
import { FoundationFinderActions } from '@/store/foundation-finder/actions';
import { HomeActions } from '@/store/home/actions';
import { InboxActions } from '@/store/inbox/actions';
import { LiveChatActions } from '@/store/live-chat/actions';
import { LiveStreamActions } from '@/store/live-stream/actions';
import { ModifaceActions } from '@/store/modiface/actions';
import { OrderHistoryActions } from '@/store/order-history/actions';
import { PageComponentActions } from '@/store/page-component/actions';
import type { RootState } from '@/store/root-reducer';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { StaticContentActions } from '@/store/static-content/actions';
import { StoreListActions } from '@/store/store-list/actions';
import { StoreRegionActions } from '@/store/store-region/actions';
import { StoreServiceActions } from '@/store/store-service/actions';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';
import { VideoShareActions } from '@/store/video-share/actions';
import { testShop } from './test-shop';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());
// Answers without data make some steps throw, and the engine reports that.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => undefined));

type Callback = (value?: unknown) => void;
type Request = (done: Callback, failed: Callback) => AppAction;
const picture = 'data:image/png;base64,iVBORw0KGgo=';

/** Requests that a member may make at any time, and where the store then holds something of the answer. */
const requests: [name: string, request: Request, kept?: (state: RootState) => unknown][] = [
  ['home layout', HomeActions.getAppDecorateListHome],
  ['express layout', HomeActions.getAppDecorateListExpress],
  ['layout types', () => AppDecorateActions.getAppDecorateTypeList(), (s) => s.appDecorate.appDecorateList],
  ['landing page', (d, f) => AppDecorateActions.getLanding('FULL', 'ContentPage', 'makeup', d, f)],
  [
    'content page',
    (d, f) =>
      AppDecorateActions.getCmsPages({ fields: 'FULL', pageType: 'ContentPage', pageLabelOrId: 'homepage' }, d, f),
    (s) => s.appDecorate.pageAdaptedData?.title,
  ],
  ['components', (d, f) => AppDecorateActions.getCmsComponents('DEFAULT', 'banner-glow%2Cbanner-sun', d, f)],
  ['promotion bar', AppDecorateActions.getCmsPromotionBarTabComponent],
  ['one component', () => AppDecorateActions.getComponentsComponentId('banner-glow')],
  ['promotion page', (d, f) => PageComponentActions.getPageComponentList('HotPromotion', '', d, f)],
  ['discover tab', DiscoverActions.getDiscoverComponentList, (s) => s.discover.blogInfo[0]],
  [
    'advertisements',
    (d, f) => AdvertisementActions.getAdvertisementList({}, d, f),
    (s) => s.splash.advertisementList?.[0],
  ],
  ['chat rooms', LiveChatActions.getChatroomConfig, (s) => s.chat.chatroomConfigList[0]],
  ['follow us', (d) => StaticContentActions.getStaticContentListCategory({ category: 'followUs' }, d)],
  ['contact points', StaticContentActions.getContactUsList, (s) => s.staticContent.contactList?.[0]],
  ['contact points, asked directly', ContactUsActions.getContactUsList],
  ['questions', () => StaticContentActions.getFaq('FULL'), (s) => s.staticContent.faqSearchPageWsDTO],
  ['shared videos', () => VideoShareActions.getVideoShareList(), (s) => s.videoShare.videoShareList?.[0]],

  [
    'stores',
    (d, f) => StoreListActions.getStoreListFilter({ keyword: 'mong', latitude: 9999, longitude: 9999 }, d, f),
    (s) => s.storeList.storeListResponse?.stores?.[0],
  ],
  ['store', (d, f) => StoreListActions.getStoreDetail({ storeName: 'Tolvary Mong Kok', storeCode: '0' }, d, f)],
  ['store of an address', (d, f) => StoreListActions.getStoreByAddressLevel({ addresslevel2: 'Kowloon' }, d, f)],
  [
    'postal codes',
    (onSuccess, onError) =>
      StoreListActions.getFieldOptionPostalcode({ payload: { region: 'Kowloon' }, onSuccess, onError }),
  ],
  ['following a store', (d, f) => StoreListActions.postStoreSubscriptionAdd({ storeName: 'Tolvary Central' }, d, f)],
  ['followed stores', (d, f) => StoreListActions.postStoreSubscriptionRead({}, d, f)],
  [
    'regions',
    () => StoreRegionActions.getStoreRegionList({}),
    (s) => s.storeRegionList.storeListRegionResponse?.data?.Kowloon,
  ],
  ['districts', () => StoreRegionActions.getStoreDistrictList('tvyhk', 'Kowloon')],
  ['store services', () => StoreServiceActions.getServiceList('DEFAULT'), (s) => s.service.featureListWsDTO?.data?.[0]],
  ['store service', (d, f) => StoreServiceActions.getServiceDetail('P', d, f)],
  ['countries', CountryActions.getCountryList, (s) => s.country.countryList[0]],

  ['online orders', (d, f) => OrderHistoryActions.getOnlineOrderHistory({}, d, f)],
  [
    'orders in stores',
    (d, f) => OrderHistoryActions.getStoreOrderHistory({ startDate: '01/01/2020', endDate: '01/01/2040' }, d, f),
  ],
  [
    'subscriptions',
    (d, f) => OrderHistoryActions.getSubscriptionHistory({}, d, f),
    (s) => s.orderHistory.subscriptionHistoryList,
  ],
  ['enquiry', (d, f) => OrderHistoryActions.submitOrderEnquiry({ message: 'Where is it?' }, d, f)],
  ['enquiry subjects', OrderHistoryActions.getFieldOptionEnquirySubject],
  [
    'receipts',
    (d, f) => DigitalReceiptActions.getDigitalReceiptList({}, d, f),
    (s) => s.digitalReceiptList.DigitalReceiptList?.DRInfos?.[0],
  ],
  ['inbox', (d) => InboxActions.postInboxList(0, d, 10), (s) => s.inbox.inboxInfoList?.[0]],
  ['unread messages', () => InboxActions.postInboxCount(), (s) => s.inbox.inboxCountInfoList?.[0]],

  ['doctors', (d, f) => Vaz2uzActions.getDoctorAvailability({ sessionId: '1', storeId: '2', hashedId: '3' }, d, f)],
  ['all orders', (d, f) => Vaz2uzActions.getHybrisAllOrders({ baseSiteId: 'tvyhk' }, d, f)],
  ['scheduled message', (d, f) => Vaz2uzActions.createCmsSchedulePush({ cartId: '1' }, d, f)],

  ['foundation campaign', (d, f) => FoundationFinderActions.getFoundationFinderCampaign({}, d, f)],
  ['foundation questions', (d, f) => FoundationFinderActions.getFoundationQuestionList({ campaignId: 12 }, d, f)],
  [
    'shades',
    (d, f) => FoundationFinderActions.postFoundationFinderMobileSuggestion({ image: 'me' }, d, f),
    (s) => s.foundationFinder.foudationData,
  ],
  [
    'saved shade',
    (d, f) => FoundationFinderActions.postFoudationResultSave({}, d, f),
    (s) => s.foundationFinder.foudationResultData?.resultId,
  ],

  ['videos', (d, f) => LiveStreamActions.getVideoList('0', '0', 0, '0', '0', d, f)],
  [
    'video categories',
    (d, f) => LiveStreamActions.getVideoCats({}, d, f),
    (s) => s.liveStream.liveStreamGetVideoCatsResponse?.data?.[0],
  ],
  [
    'live identity',
    (d, f) => LiveStreamActions.getSubClub({ type: 'LIVESTREAM' }, d, f),
    (s) => s.liveStream.liveStreamGetFollowUserResponse?.hashedId,
  ],
  ['hosts', (d, f) => LiveStreamActions.getLiveInfo({ query: 'mire' }, d, f)],

  ['selfie check', (d, f) => SkinAnalysisActions.postGlowscanImage({ image: picture }, d, f)],
  [
    'skin analysis',
    (d, f) => SkinAnalysisActions.postSkinAnalyst(30, 'F', 2, 0, picture, d, f),
    (s) => s.glowscan.skinAnalystData?.concerns?.[0],
  ],
  [
    'skin routine',
    (d, f) => SkinAnalysisActions.postGlowscanRoutine(['age:21-30'], 'a', d, f),
    (s) => s.glowscan.glowscanRoutine?.[1],
  ],
  ['skin questions', (d) => SkinAnalysisActions.getGlowscanQuestionList(d)],
  ['skin offers', (d, f) => SkinAnalysisActions.getGlowscanProductPromotion('ACNE', d, f)],
  ['skin history', (d, f) => SkinAnalysisActions.getGlowscanBeautyProfilepage({ key: 'glowscan/history' }, d, f)],
  [
    'concerns',
    (d, f) => SkinAnalysisActions.getGlowscanBeautyProfileMyConcern({ key: 'myConcern' }, d, f),
    (s) => s.glowscan.myConcern?.['0'],
  ],
  ['profile products', (d, f) => SkinAnalysisActions.getGlowscanBeautyProfileProduct({ memberNumber: '1' }, d, f)],

  ['try-on pictures', ModifaceActions.getModifaceConfig, (s) => s.modiface.bannerImage],
  [
    'make-up to try on',
    (d) => ModifaceActions.getModifaceProduct({ lookId: 1 }, d),
    (s) => s.modiface.products[0]?.color,
  ],
  ['looks', ModifaceActions.getModifaceHotlook, (s) => s.modiface.hotLooks[0]],
  ['hair colours', ModifaceActions.getHairArProductsList, (s) => s.modiface.hairProducts[0]?.colorHexCode],
  ['try-on filters', () => ModifaceActions.getModifaceFilterList(), (s) => s.modiface.fileterList?.[0]],
];

/** These keep what they had when a load fails, and tell nobody. */
const quiet = ['try-on pictures', 'hair colours', 'try-on filters'];

/** Slices that would show a load without end. CMS components never lower theirs, and nobody shows it. */
const busySlices = (state: RootState) =>
  Object.entries(state)
    .filter(([name, slice]) => name !== 'appDecorate' && (slice as { loading?: unknown }).loading === true)
    .map(([name]) => name);

/** What the asker heard and what the store was told, once the backend has answered. */
async function ask({ store, actions }: Awaited<ReturnType<typeof testShop.enter>>, request: Request) {
  actions.length = 0;
  const heard: string[] = [];
  store.dispatch(
    request(
      () => heard.push('ok'),
      () => heard.push('failed'),
    ),
  );
  const type = actions[0]?.type ?? '';
  const outcome = () => actions.find((action) => action.type !== type && /_(SUCCESS|FAILURE)(_|$)/.test(action.type));
  for (let tries = 0; tries < 100 && heard.length === 0 && !outcome(); tries += 1) await pause(5);
  await pause(5);
  return { heard, told: outcome()?.type.match(/SUCCESS|FAILURE/)?.[0] };
}
const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

test('every call is answered', async () => {
  const app = await testShop.enter({ member: true });
  for (const [name, request, kept] of requests) {
    const { heard, told } = await ask(app, request);
    expect([name, heard.at(-1) ?? 'ok', told ?? 'SUCCESS']).toEqual([name, 'ok', 'SUCCESS']);
    if (kept) expect([name, kept(app.store.getState())]).toEqual([name, expect.anything()]);
    expect([name, busySlices(app.store.getState())]).toEqual([name, []]);
  }
});

test.each([
  // A refusal that no handler takes for a lost token, a crash or the waiting room.
  ['a refusal', { status: 400, body: { errors: [{ msgCode: 'E1' }] } }],
  ['a lost connection', { drop: true }],
])('after %s the asker knows, nothing stays busy, and the next try works', async (_, fault) => {
  const app = await testShop.enter({ member: true });
  for (const [name, request] of requests) {
    await testShop.failing({ match: '*', ...fault });
    const { heard, told } = await ask(app, request);
    const knows = !heard.includes('ok') && (heard.length > 0 || told !== undefined);
    expect([name, knows || quiet.includes(name)]).toEqual([name, true]);
    expect([name, busySlices(app.store.getState())]).toEqual([name, []]);
    await testShop.failing();
  }
  const { heard } = await ask(app, (done, failed) => OrderHistoryActions.getOnlineOrderHistory({}, done, failed));
  expect(heard).toEqual(['ok']);
});

test('an answer without data leaves nothing busy', async () => {
  const app = await testShop.enter({ member: true });
  await testShop.failing({ match: '*', body: { status: { code: 1000 } } });
  for (const [name, request] of requests) {
    await ask(app, request);
    expect([name, busySlices(app.store.getState())]).toEqual([name, []]);
  }
});
