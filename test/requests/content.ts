/*
 * Supplies requests for page content, forms, stores, orders and the inbox, grouped in three lists
 * that run separately. A request gets its callbacks and the member's data when it is built, so
 * codes of products and orders come from the live test shop while the other arguments are fixed
 * here. Where a pair carries `kept`, the selector points at the place in the store that the answer
 * should fill. Within a list the order counts wherever one request changes what a later one works
 * on.
 */
import { AdvertisementActions } from '@/store/advertisement/actions';
import { AppDecorateActions as Layout } from '@/store/app-decorate/actions';
import { ContactUsActions } from '@/store/contact-us/actions';
import { CountryActions } from '@/store/country/actions';
import { DigitalReceiptActions as Receipts } from '@/store/digital-receipt/actions';
import { DiscoverActions } from '@/store/discover/actions';
import { FormActions as Forms } from '@/store/form/actions';
import { HomeActions } from '@/store/home/actions';
import { InboxActions } from '@/store/inbox/actions';
import { LiveChatActions } from '@/store/live-chat/actions';
import { OrderHistoryActions as Orders } from '@/store/order-history/actions';
import { PageComponentActions } from '@/store/page-component/actions';
import { StaticContentActions as StaticContent } from '@/store/static-content/actions';
import { StoreActions } from '@/store/store/actions';
import { StoreListActions as Stores } from '@/store/store-list/actions';
import { StoreRegionActions } from '@/store/store-region/actions';
import { StoreServiceActions } from '@/store/store-service/actions';
import { VideoShareActions } from '@/store/video-share/actions';
import type { Sample } from './sample';

/**
 * The form samples share this id, both as an argument and inside a path: the validate sample asks
 * for `forms/mobileEshopperRegistrationForm/steps/mobile/validate`.
 */
const formId = 'mobileEshopperRegistrationForm';
const person = { firstName: 'Lin', lastName: 'Ho', mobileNumber: '61234567', email: 'lin@example.com' };
/**
 * Spread into both tracking samples, so they report the same device; one adds an action, the other
 * an app id and version.
 */
const device = { region: 'tvysg', advertisingId: 'ad-1' };
/**
 * Subscribing and unsubscribing must name the same store, or the deletion would have no
 * subscription of this list's making to remove.
 */
const store = { storeName: 'Tolvary Central' };

/**
 * Entries such as `LiveChatActions.getChatroomConfig` are handed over as they are, without a
 * wrapper. They are then called apart from their object and with three arguments, the member's
 * data last, so a call that relies on `this` or gives its third parameter another meaning needs a
 * wrapper. Selectors such as `blogInfo[0]` pick the first entry because an empty list is still a
 * value, while its first entry is undefined. In 'banner-glow%2Cbanner-sun' the `%2C` is an encoded
 * comma, so that sample asks for two components.
 */
export const contentSamples: Sample[] = [
  [(d, f) => HomeActions.getAppDecorateListHome(d, f), { mayStaySilent: true }],
  [(d, f) => HomeActions.getAppDecorateListExpress(d, f), { mayStaySilent: true }],
  [() => Layout.getAppDecorateTypeList(), { kept: (s) => s.appDecorate.appDecorateList }],
  (d, f) => Layout.getLanding('FULL', 'ContentPage', 'makeup', d, f),
  [
    (d, f) => Layout.getCmsPages({ fields: 'FULL', pageType: 'ContentPage', pageLabelOrId: 'homepage' }, d, f),
    { kept: (s) => s.appDecorate.pageAdaptedData?.title },
  ],
  (d, f) => Layout.getCmsComponents('DEFAULT', 'banner-glow%2Cbanner-sun', d, f),
  (d, f) => Layout.getCmsStoreServiceComponents('banner-glow', 1, d, f),
  (d, f) => Layout.getCmsPromotionBarTabComponent(d, f),
  () => Layout.getComponentsComponentId('banner-glow'),
  (d, f) => PageComponentActions.getPageComponentList('HotPromotion', '', d, f),
  [(d, f) => DiscoverActions.getDiscoverComponentList(d, f), { kept: (s) => s.discover.blogInfo[0] }],
  [(d, f) => AdvertisementActions.getAdvertisementList({}, d, f), { kept: (s) => s.splash.advertisementList }],
  [LiveChatActions.getChatroomConfig, { kept: (s) => s.chat.chatroomConfigList[0] }],
  (d) => StaticContent.getStaticContentListCategory({ category: 'followUs' }, d),
  [StaticContent.getContactUsList, { kept: (s) => s.staticContent.contactList?.[0] }],
  ContactUsActions.getContactUsList,
  [() => StaticContent.getFaq('FULL'), { kept: (s) => s.staticContent.faqSearchPageWsDTO }],
  [() => VideoShareActions.getVideoShareList(), { kept: (s) => s.videoShare.videoShareList?.[0] }],

  // Forms, and the small calls beside them
  [(d, f) => Forms.postFormsFormId(formId, d, f), { kept: (s) => s.appData.formWsDTO }],
  (d, f) => Forms.postFormFieldByFormId(formId, d, f),
  (d, f) =>
    Forms.postFormStepIdValidateAndPrepareNextStep(`forms/${formId}/steps/mobile/validate`, d, f, {
      mobileNumber: person.mobileNumber,
      mobileNumberCountryCode: '852',
    }),
  () => Forms.postFormStepIdValidation(formId, 'mobile'),
  [(d, f) => Forms.getOptionList(['TITLE'], d, f), { neverFails: true }],
  (d, f) => Forms.getCaptcha(d, f),
  (d, f) => Forms.pointroveAccountValidate({ uid: 'new@example.com' }, d, f),
  (d, f) => Forms.pointroveAccountValidate({ uid: person.email }, d, f, { formId, lang: 'en_HK', curr: 'HKD' }),
  () => Forms.submitContactUsForm('tvyhk', { message: 'Hello' }),
  () => Forms.getXborderSupportedcountries(),
  [() => Forms.getConfigParam(), { kept: (s) => s.appData.configurationListWsDTO }],
  () => Forms.getAppIconList('android'),
  () => Forms.postGoodOpenRate(),
  (onSuccess, onFailure) => Forms.getIPAddress({ region: 'tvyhk', onSuccess, onFailure }),
  () => Forms.submitTrackOmguk({ ...device, action: 'Home' }),
  (d, f) => Forms.submitFirstTrackOmguk({ ...device, appID: 'app-1', AppVersion: '1.0.0' }, d, f),
  (d, f) => Forms.postTrackingEvents({ records: [] }, d, f),
];

/**
 * The harness passes success first and failure second, whatever a sample calls them. Where a
 * sample uses shorthand properties, though, the parameter's name becomes the property's name: the
 * postal code calls take `onError`, so renaming that parameter to `onFailure` would send a
 * different property. The subscription is added, read and then deleted, and that order lets the
 * read and the deletion find it. Samples that need only the product code still declare `_d` and
 * `_f`, since the member's data is the third argument.
 */
export const storeSamples: Sample[] = [
  (onSuccess, onFailure) => StoreActions.fetchBaseSites({ onSuccess, onFailure }),
  [() => StoreActions.fetchBaseStores(), { kept: (s) => s.store.baseStores }],
  (onSuccess, onFailure) => StoreActions.fetchLanguages({ onSuccess, onFailure }),
  [
    (d, f) => Stores.getStoreListFilter({ keyword: 'mong', latitude: 9999, longitude: 9999 }, d, f),
    { kept: (s) => s.storeList.storeListResponse?.stores?.[0] },
  ],
  (d, f) =>
    Stores.getStoreList({ accuracy: 0, currentPage: 0, fields: 'FULL', pageSize: 20, radius: 1000, sort: 'asc' }, d, f),
  (d, f) => Stores.getStoreDetail({ storeName: 'Tolvary Mong Kok', storeCode: '0' }, d, f),
  [
    (_d, _f, { code }) => Stores.getStoreListWithEntriesAvailability({ productCode: code }),
    { kept: (s) => s.storeList.storeListWithEntriesAvailablityResponse },
  ],
  (d, f) => Stores.getStoreByAddressLevel({ addresslevel2: 'Mong Kok' }, d, f),
  (onSuccess, onError) => Stores.getStoreByPostalcode({ postalCode: '999077', onSuccess, onError }),
  (onSuccess, onError) => Stores.getFieldOptionPostalcode({ payload: { region: 'Kowloon' }, onSuccess, onError }),
  (d, f) => Stores.postStoreSubscriptionAdd(store, d, f),
  (d, f) => Stores.postStoreSubscriptionRead({}, d, f),
  (d, f) => Stores.deleteStoreSubscription(store, d, f),
  [
    () => StoreRegionActions.getStoreRegionList({}),
    { kept: (s) => s.storeRegionList.storeListRegionResponse?.data?.Kowloon },
  ],
  () => StoreRegionActions.getStoreDistrictList('tvyhk', 'Kowloon', false, false, 'CC'),
  [() => StoreServiceActions.getServiceList('DEFAULT'), { kept: (s) => s.service.featureListWsDTO?.data?.[0] }],
  (d, f) => StoreServiceActions.getServiceDetail('P', d, f),
  [CountryActions.getCountryList, { kept: (s) => s.country.countryList[0] }],
  [() => CountryActions.getCountryRegionList('HK'), { kept: (s) => s.country.regionList[0] }],
];

/**
 * Three samples work on the same open order: its details are read before it is cancelled, and the
 * enquiry after that still names it. A sample that needs an order that is still open therefore
 * belongs above the cancellation. The return has a code of its own, taken from another order. The
 * search delay is 0, so that sample adds no wait of its own, and it is marked as local because no
 * backend takes part. The inbox is listed and counted before message 5001 is marked as read.
 */
export const orderSamples: Sample[] = [
  [(d) => Orders.handleSearchTextInputDelay(0, d), { isLocal: true, neverFails: true }],
  (d, f) => Orders.getOnlineOrderHistory({}, d, f),
  (d, f) => Orders.getStoreOrderHistory({ startDate: '01/01/2020', endDate: '01/01/2040' }, d, f),
  [(d, f) => Orders.getSubscriptionHistory({}, d, f), { kept: (s) => s.orderHistory.subscriptionHistoryList }],
  (d, f, { openOrder }) => Orders.getOrderHistoryDetails({ code: openOrder }, d, f),
  (d, f, { openOrder }) => Orders.cancelOrder({ code: openOrder, reason: 'OTHER' }, d, f),
  (onSuccess, onFailure, { returnCode }) =>
    Orders.getOnlineReturnOrderReview({ code: returnCode, onSuccess, onFailure }),
  (d, f, { openOrder }) => Orders.submitOrderEnquiry({ orderNumber: openOrder, message: 'Where is it?' }, d, f),
  (d, f) => Orders.getFieldOptionEnquirySubject(d, f),
  [
    (d, f) => Receipts.getDigitalReceiptList({}, d, f),
    { kept: (s) => s.digitalReceiptList.DigitalReceiptList?.DRInfos?.[0] },
  ],
  (d, f) => Receipts.patchDigitalReceiptFlag({ preferencesInformation: { digitalReceiptFlag: true } }, d, f),
  [(d) => InboxActions.postInboxList(0, d, 10), { kept: (s) => s.inbox.inboxInfoList?.[0] }],
  [() => InboxActions.postInboxCount(), { kept: (s) => s.inbox.inboxCountInfoList?.[0] }],
  [() => InboxActions.postInboxUpdate(['5001'], 'READ'), { kept: (s) => s.inbox.data }],
];
