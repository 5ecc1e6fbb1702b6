import { fakeStore } from '@test/fake-store';
import type { BuConfig } from '@/records/app-config';
import { currentStore } from '@/store/current-store';
import { BuConfigFlags } from './bu-config-flags';

/** Puts the shopper into a market with this configuration. */
function inMarket(config: BuConfig | undefined, region = 'tvyhk') {
  const store = fakeStore({ app: { buConfigList: { [region]: config } }, store: { region }, cart: { cart: {} } });
  BuConfigFlags.init(store);
  return store.state;
}

describe('without a store', () => {
  beforeEach(() => currentStore.keep(undefined));

  test('essential features default to on, all others to off', () => {
    expect(BuConfigFlags.isAccountDeletion()).toBe(true);
    expect(BuConfigFlags.isEnableImageSearch()).toBe(true);
    expect(BuConfigFlags.smartAddressEnabled()).toBe(false);
    expect(BuConfigFlags.isKeyEnabled('ANY')).toBeUndefined();
    expect(BuConfigFlags.getEGfitLimitList()).toBe(0);
    expect(BuConfigFlags.getRedemptionShowSimilarPointRate()).toBe(0.1);
    expect(BuConfigFlags._getBuConfigList()).toEqual({});
  });
});

test.each([
  // getter, market without a record, without the section, without the key, key is null
  ['isShowFD', false, false, false, false],
  ['shouldShowDeliveryFeeHurdleReminder', undefined, undefined, undefined, undefined],
  ['isEnableStockReserved', undefined, false, undefined, undefined],
] as const)('%s shows what is missing', (getter, noRecord, noSection, noKey, isNull) => {
  const ask = (config?: BuConfig) => {
    inMarket(config);
    return BuConfigFlags[getter]();
  };
  expect(ask(undefined)).toBe(noRecord);
  expect(ask({})).toBe(noSection);
  expect(ask({ CARTS: {} })).toBe(noKey);
  const key = { isShowFD: 'SHOW_FD', isEnableStockReserved: 'ENABLE_STOCK_RESERVED' };
  expect(ask({ CARTS: { [key[getter as keyof typeof key] ?? 'SHOW_DELIVERY_FEE_HURDLE_REMINDER']: null } })).toBe(
    isNull,
  );
});

describe('every getter', () => {
  const others = ['init', 'UserAgent', '_getBuConfigList'];
  const getters = Object.entries(BuConfigFlags).filter(
    ([name, getter]) => typeof getter === 'function' && !others.includes(name),
  );
  const values = () =>
    Object.fromEntries(getters.map(([name, getter]) => [name, (getter as (value: string) => unknown)('x')]));

  test('treats sections of the wrong type as missing or empty', () => {
    const valuesWith = (section: unknown) => {
      inMarket(new Proxy({}, { get: () => section }));
      return values();
    };
    expect(valuesWith(null)).toEqual(valuesWith(undefined));
    expect(valuesWith('text')).toEqual(valuesWith({}));
  });

  test('has the same value without a store as before a market is chosen', () => {
    currentStore.keep(undefined);
    const withoutStore = values();
    inMarket({}, '');
    expect(values()).toEqual({ ...withoutStore, isKeyEnabled: false, getCriteoPartnerId: '104927' });
  });
});

test('a missing section switches off the flags that require it', () => {
  inMarket({});
  expect(BuConfigFlags.shouldSendCartReminderInsiderEvent()).toBe(false);
  expect(BuConfigFlags.getSkinAnalyzerCategoryCode()).toBe('');
  inMarket({ INSIDER: {}, SKIN_ANALYZER: {} });
  expect(BuConfigFlags.shouldSendCartReminderInsiderEvent()).toBeUndefined();
  expect(BuConfigFlags.getSkinAnalyzerCategoryCode()).toBeUndefined();
});

test('lockers are available in Hong Kong only, and every flag follows the store', () => {
  const config = { CARTS: { SF_LOCKER_DELIVERY_ENABLE: true } };
  inMarket(config, 'tvysg');
  expect(BuConfigFlags.isSFLockerEnable()).toBe(false);
  const state = inMarket(config);
  expect(BuConfigFlags.isSFLockerEnable()).toBe(true);
  expect(BuConfigFlags.isSetSFLockerDeliveryMode()).toBe(false);
  state.cart = { cart: { tvyhk: { standard: { deliveryZone: { code: 'sf' } } } } };
  expect(BuConfigFlags.isSetSFLockerDeliveryMode()).toBe(true);
});

test.each([
  [true, true],
  [1, true],
  ['1', true],
  ['true', false],
  [undefined, false],
])('the express layout with %p: %p', (value, on) => {
  inMarket({ EXPRESS_MODE: { NEW_LAYOUT_ENABLE: value } });
  expect(BuConfigFlags.isEnableHKExpressLayout()).toBe(on);
});

test.each([
  [['DISABLE'], false, false],
  ['FROM_PRODUCT_SET', true, true],
  [[], true, false],
])('image search of type %p', (type, enabled, google) => {
  inMarket({ IMAGE_SEARCH: { SEARCH_TYPE: type } });
  expect(BuConfigFlags.isEnableImageSearch()).toBe(enabled);
  expect(BuConfigFlags.isGoogleImageSearch()).toBe(google);
});

test('the hosted search index is chosen separately for the express bag', () => {
  const state = inMarket({ PLP: { PLP_SEARCH_DATA_SOURCE: ['Algoria'] } });
  expect(BuConfigFlags.isAlgoliaPLPSearchDataSource()).toBe(true);
  state.cart = { isExpressMode: true };
  expect(BuConfigFlags.isAlgoliaPLPSearchDataSource()).toBe(false);
});

test('address forms: the first key that is set is used, with or without suggestions', () => {
  inMarket({ DYNAMIC_FORM: { ADDRESS_EDIT_FORM_ID: 'plain', ADDRESS_CREATE_FORM_WITH_SUGGESTION_ID: '' } });
  expect(BuConfigFlags.getCheckoutHomeAddressEditFormWithSuggestionId()).toBe('plain');
  inMarket({ ADDRESS: { ENABLE_SMART_ADDRESS: true }, DYNAMIC_FORM: { ADDRESS_CREATE_FORM_WITH_SUGGESTION_ID: '' } });
  expect(BuConfigFlags.getAddressCreateFormWithSuggestionId()).toBe('mobileCreateDeliveryAddressWithSuggestionForm');
  expect(BuConfigFlags.getPointroveFormIdByLoginResultType('/register/linkcard/verify')).toBe(
    'upgradeMemberCardForm_m',
  );
  expect(BuConfigFlags.getPointroveFormIdByLoginResultType('OTHER')).toBe('');
});

test('values of the wrong type are treated as missing', () => {
  inMarket({
    TINTLY: { TINTLY_EVENT_MAX_STORED_SIZE: '10', TINTLY_LOGGER_ENABLED: 'true' },
    CARTS: { CVS_URL: false },
    EXPRESS_MODE: { EXPRESS_REFRESH_TIME: '5' },
    config: { WEBVIEW_WHITELIST: 'https://a.example, https://b.example' },
    DYNAMIC_FORM: { ADDRESS_CREATE_FORM_ID: true },
    OOC: { TOP_TEN_SEARCH_API: true },
  });
  expect(BuConfigFlags.getAddressCreateFormId()).toBe('mobileAccountCreateDeliveryAddressForm');
  expect(BuConfigFlags.getTopTenSearchApi('/own')).toBe('/own');
  expect(BuConfigFlags.tintlyLoggerEventBufferCapacity()).toBe(5);
  expect(BuConfigFlags.tintlyLoggerEnabled()).toBe(false);
  expect(BuConfigFlags.getCVSURL()).toBeUndefined();
  expect(BuConfigFlags.getExpressRefreshTime()).toBe(300);
  expect(BuConfigFlags.webviewWhiteListDomain()).toEqual(['https://a.example', ' https://b.example']);
  expect(BuConfigFlags.webviewSchemaWhitelist()).toEqual([]);
});

test('a call uses its default path until the market configures another', () => {
  inMarket({ OOC: { TOP_TEN_SEARCH_API: '/other/{lang}' } });
  expect(BuConfigFlags.getTopTenSearchApi('/own')).toBe('/other/{lang}');
  expect(BuConfigFlags.getRelatedTagsApi('/own')).toBe('/own');
});

test('the advertising partner gets the language in every format', () => {
  const state = inMarket({});
  for (const [language, id] of [
    ['zh-CN', '104927'],
    ['zh-CN-HK', '104928'],
    ['en_HK-HK', '104929'],
    ['th-TH', '104927'],
  ] as const) {
    state.store = { region: 'tvyhk', language };
    expect(BuConfigFlags.getCriteoPartnerId()).toBe(id);
  }
});

test.each([
  ['BRD', 'b1', '', '/tvyhk/app/share?type=BRD&refVal=b1'],
  ['TOLVARY_GO_V2', 's1', '', '/tvyhk/app/share?type=scanstore&refVal=s1'],
  ['TOLVARY_GO_V1', 's1', '', '/tvyhk/appShare?type=scanstore&rid=s1'],
  ['FLASHSALEPD', 'p1', '99', '/tvyhk/app/share?type=FLASHSALEPD&refVal=p1&otherRefVal=99'],
  ['FLASHSALEPD', 'p1', '', '/tvyhk/app/share?type=FLASHSALEPD&refVal=p1'],
  ['', '', '', '/tvyhk'],
])('share link of type "%s"', (type, id, secondId, path) => {
  inMarket({});
  expect(BuConfigFlags.getMShareDomain(type, id, secondId)).toBe(`http://127.0.0.1:8080${path}`);
});

test('products are shared on the separate share domain, if there is one', () => {
  inMarket({}).app = { mShareDomain: 'https://shop.example/' };
  expect(BuConfigFlags.getMShareDomain('PDP', 'BP_1')).toBe('https://shop.example/p/BP_1');
});
