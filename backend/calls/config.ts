/*
 * Gives the app its settings, message texts, markets and languages. Most answers are constants or
 * are put together from other modules, and what depends on the market, the language or the time is
 * worked out within the call, so the constants at the top serve all callers alike. Times are taken
 * from the shop's own clock, shop.now(). Several calls merely need an answer to be there and get a
 * fixed one.
 */
import { staffPromotion } from '../bag/staff-discount';
import { Bare, type Calls } from '../call';
import { sceneOf } from '../layouts/landing-banners';
import { productMessages } from '../layouts/product-content';
import { whatsNew } from '../layouts/whats-new';
import { rewardConfiguration } from '../reviews/reward';
import { languageNames, languagesOf, type Text } from '../shop/languages';
import { markets, price } from '../shop/markets';
import { isoTime } from '../shop/prices';
import { storeAreas } from '../shop/store-areas';
import { skinMessages } from '../skin/messages';
import { buConfigList } from './bu-config';
import { messages } from './messages';
import { balanceLimit } from './wallet/cards';

/**
 * Entries that are the same in every market. Each value is a string, even for switches and
 * numbers, and the map at the end gives all of them the matching valueType. The recommendation
 * keys are numbered by their position, from "1" for the first to "12" for the last, so a key
 * inserted in the middle shifts the numbers of those after it; add new ones at the end.
 */
const appConfig = [
  { key: 'IS_CDC_EANBLED', value: 'true' },
  { key: 'AOS_DOWNLOAD_URL', value: 'https://example.com/app/android' },
  { key: 'IOS_DOWNLOAD_URL', value: 'https://example.com/app/ios' },
  { key: 'AOS_HARD_VERSION', value: '1.0.0' },
  { key: 'IOS_HARD_VERSION', value: '1.0.0' },
  { key: 'AOS_SOFT_VERSION', value: '1.0.0' },
  { key: 'IOS_SOFT_VERSION', value: '1.0.0' },
  { key: 'AVAILABLE_DOMAIN', value: '127.0.0.1,localhost,example.com' },
  { key: 'csServiceDeeplink', value: 'tolvary://LIVECHAT' },
  { key: 'COOKIE_VALIDITY_MINUTE', value: '15' },
  { key: 'EXTEND_COOKIE_VALIDITY', value: 'true' },
  { key: 'CHECKOUT_EXPRESS_FD_NEWTAG', value: 'true' },
  { key: 'FLASH_SALE', value: 'false' },
  { key: 'QUEUE_IT_ENABLED', value: 'false' },
  { key: 'myBagYouMayAlsoLike', value: 'method2' },
  { key: 'IS_FGF_ENABLED', value: 'true' },
  { key: 'IS_MODIFACE_ENABLED', value: 'true' },
  { key: 'PDP_SUBSCRIPTION_HTML_TEMPLATE', value: '<style>li { margin-bottom: 12px }</style><div>{{ value }}</div>' },
  // Recommendations of the CRM service, one for each place that shows them
  ...[
    'home_insiderRecommendationKey',
    'home_insiderTopSellersKey',
    'home_insiderTolvaryBrandProductsKey',
    'mybag_insiderRecommendationKey',
    'pdp_insiderRecommendationKey',
    'searchzero_insiderRecommendationKey',
    'searchPage_insiderSearchZeroRecommendKey',
    'productDetailsPage_insiderPdpSimilarProductsKey',
    'productDetailsPage_insiderPdpPurchasedKey',
    'categoryPage_insiderTopSellersKey',
    'cartPage_insiderCartRecommendKey',
    'cartPage_insiderCartPurchasedKey',
  ].map((key, at) => ({ key, value: String(at + 1) })),
].map((entry) => ({ ...entry, valueType: 'String' }));

export const terms: Text = [
  'By shopping here you agree to our terms of use and our privacy policy.',
  '在此購物即表示你同意我們的使用條款及私隱政策。',
  'การช้อปที่นี่ถือว่าคุณยอมรับข้อกำหนดการใช้งานและนโยบายความเป็นส่วนตัวของเรา',
  'Dengan berbelanja di sini Anda menyetujui Ketentuan Penggunaan dan Kebijakan Privasi kami.',
  'Khi mua sắm tại đây, bạn đồng ý với điều khoản sử dụng và chính sách bảo mật của chúng tôi.',
];

/**
 * getBaseSites replaces {amount} with the sum from which a market delivers free of charge, so each
 * language needs the marker exactly once.
 */
const promise: Text = [
  'Free delivery from {amount}',
  '購物滿{amount}免運費',
  'ส่งฟรีเมื่อซื้อครบ {amount}',
  'Gratis ongkir mulai {amount}',
  'Miễn phí giao hàng từ {amount}',
];

/**
 * The parameter type is taken from languagesOf, so a change of its result shows up here at compile
 * time. getBaseSites and getLanguages share this form, which keeps their default languages alike.
 */
const languageRecord = ({ isocode, plain }: ReturnType<typeof languagesOf>[number]) => ({
  isocode,
  name: languageNames[plain],
  active: true,
});

/** What every start of the app asks for. */
export const configCalls = {
  getMaintenanceInfo: () => ({ isMaintenance: false, heading: '', message: '', buttonText: '', landing: '' }),
  // Adds the entries that differ by market to the common ones, then picks the keys asked for. Keys
  // are separated by commas and compared exactly, without trimming: "FLASH_SALE,IS_FGF_ENABLED"
  // gives two entries, but a space after the comma loses the second. Unknown keys are left out
  // silently.
  getAppConfigList({ query, market }) {
    const method = market.id === 'tvysg' ? 'method2' : 'method1';
    // These three are built here and not in appConfig because they need the caller's market. They
    // therefore state their valueType themselves, as the map over appConfig does not reach them.
    const all = [
      ...appConfig,
      { key: 'searchZeroYouMayAlsoLike', value: market.id === 'tvyvn' ? 'method2' : 'method1', valueType: 'String' },
      { key: 'pdpYouMayAlsoLike', value: method, valueType: 'String' },
      { key: 'tolvaryPay_topUp_max_limit', value: String(balanceLimit({ market })), valueType: 'String' },
    ];
    // Only a missing key asks for everything. An empty one splits into a list with one empty name,
    // which matches no entry, so the answer is empty.
    const wanted = query.key?.split(',');
    return wanted ? all.filter(({ key }) => wanted.includes(key)) : all;
  },
  getBuConfigList: ({ origin }) => buConfigList(origin),
  // Joins the general messages with those of products and skin, translated for the caller. A
  // message without a heading keeps it unset, since the check stops before text is called.
  getAppMsgList: (call) => [
    ...messages.map(({ messageCode, heading, message }) => ({
      messageCode,
      heading: heading && call.text(heading),
      message: call.text(message),
    })),
    ...productMessages(call),
    ...skinMessages(call),
    // Hong Kong's express shop writes on this picture.
    { messageCode: 'EXPRESS_CATEGORY_BANNER', message: `${call.origin}${sceneOf('express', 'strip')}&title=` },
  ],
  // The app's own texts are used; this call only changes some of them between two versions.
  getAppTranslation: () => ({}),
  // Uses the shop's clock rather than the system's, so that the app agrees with the other times
  // worked out from shop.now().
  getServerTime: ({ shop }) => ({ date: isoTime(shop.now()) }),
  appIconListAPI: () => [],
  postGoodOpenRate: () => ({ isTriggerAction: true }),
  getIPAddressApi: () => ({ ipAddress: '127.0.0.1' }),
  getTessacardRegionList: ({ market }) => storeAreas(market.id),
  getwhatsNewPage: whatsNew,
  // Someone who is not signed in still gets an answer, with an empty hashedId and the current
  // time.
  getSubClubInfo: ({ member, shop }) =>
    new Bare({ hashedId: member ? `hash-${member.uid}` : '', hashedTimeStamp: isoTime(shop.now()) }),
  // This and the calls below for tracking and CRM data are answered with an empty object; nothing
  // is recorded or deleted here.
  getTrackOmgukApi: () => ({}),
  getFirstTrackOmgukApi: () => ({}),
  postTrackingEventsAPI: () => ({}),
  deleteCrmIdentity: () => ({}),
  deleteCrmUser: () => ({}),
  deleteCrmAttributes: () => ({}),
  // The rewards are worked out for the current moment on each call, so they must not be moved into
  // a constant. The staff promotion's id is imported from the discount module, which keeps the two
  // from drifting apart.
  configParamAPI: ({ shop }) => ({
    configuration: [
      ...rewardConfiguration(shop.now()),
      { key: 'frontend.beauty.profile.makeupHotPicks.crownCategories', value: '1,3' },
      { key: 'staff.discount.promotion.id', value: staffPromotion },
      { key: 'vop.4x.points.earned.promotion.id', value: '90002' },
      { key: 'vop.6x.points.earned.promotion.id', value: '90003' },
    ],
  }),

  // Lists all markets, not just the caller's. The amount is formatted for the market listed, while
  // name and promise go through the caller's text. Decimals are set to 0 on a copy, so the shared
  // market object keeps its own for other prices.
  getBaseSites: ({ text }) => ({
    baseSites: Object.values(markets).map((market) => ({
      uid: market.id,
      name: text(market.name),
      promotionalMessage: text(promise).replace(
        '{amount}',
        price({ ...market, decimals: 0 }, market.freeDeliveryFrom).formattedValue,
      ),
      defaultLanguage: languagesOf(market.id).map(languageRecord)[0],
    })),
  }),
  getBaseStores: ({ market, text }) => ({
    country: { isocode: market.country, name: text(market.name) },
    UserGroups: [],
    loyaltyCardProductCode: 'MEMBERCARD',
  }),
  // The order of languagesOf matters: its first language is the default.
  getLanguages({ market }) {
    const languages = languagesOf(market.id).map(languageRecord);
    return { languages, defaultLanguage: languages[0] };
  },
} satisfies Calls;
