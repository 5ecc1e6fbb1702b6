import { AppConfigActions } from './actions';
import { initialState, reducer } from './slice';

const entry = (key: string, value: string) => ({ key, value, valueType: 'text' });
const stored = [entry('A', '1'), entry('B', '2'), entry('C', '3')];
const pairs = (list: { key: string; value: string }[]) => list.map(({ key, value }) => `${key}${value}`).join(' ');

test.each([
  ['some keys', { key: 'B,D', data: [entry('B', '5'), entry('D', '7'), entry('E', '9')] }, 'A1 B5 C3 D7'],
  ['some keys, answered with nothing', { key: 'B,D', data: [] }, 'A1 B2 C3'],
  ['all keys', { data: [entry('C', '9'), entry('A', '8')] }, 'C9 A8'],
  ['all keys, answered without a list', {}, 'A1 B2 C3'],
])('the app-config list after a request for %s', (_, answer, expected) => {
  const state = reducer({ ...initialState, appConfigList: stored }, AppConfigActions.getAppConfigListSuccess(answer));
  expect(pairs(state.appConfigList)).toBe(expected);
});

test('entries of the app-config list set the fields of the same names', () => {
  const data = [entry('hybrisDomain', 'https://shop.example'), entry('apiGatewayOnOff', 'true'), entry('error', 'x')];
  const state = reducer(undefined, AppConfigActions.getAppConfigListSuccess({ data }));
  expect(state).toMatchObject({ hybrisDomain: 'https://shop.example', apiGatewayOnOff: true, error: null });
  expect(reducer(state, AppConfigActions.getAppConfigListSuccess({ data: stored })).hybrisDomain).toBeUndefined();
});

test('the business-unit configuration sets the languages of its market, which an answer without the market leaves', () => {
  const market = {
    lang: { en: { isEnable: true, name: 'English' }, id: { isEnable: false } },
    lang_default: { value: ['en'] },
  };
  const loaded = reducer(undefined, AppConfigActions.getBuConfigSuccess({ tvyid: market, baseSiteId: 'tvyid' }));
  expect(loaded).toMatchObject({ languages: [{ isocode: 'en', name: 'English' }], defaultLanguage: 'en' });
  expect(reducer(loaded, AppConfigActions.getBuConfigSuccess({ tvyid: null, baseSiteId: 'tvyid' }))).toEqual(loaded);
  const inNewMarket = reducer(loaded, AppConfigActions.getBuConfigSuccess({ baseSiteId: 'tvyvn' }));
  expect(inNewMarket).toMatchObject({ languages: [], defaultLanguage: undefined });
  const messages = reducer(loaded, AppConfigActions.getAppMsgListSuccess({ data: [{ messageCode: 'E1' }] }));
  expect(reducer(messages, AppConfigActions.getAppMsgListSuccess({})).appMsgList).toEqual([{ messageCode: 'E1' }]);
});

test('option lists are stored by type and postfix', () => {
  const fieldOptions = [{ type: 'STATE', id: '1', label: 'One' }];
  const state = reducer(undefined, AppConfigActions.getFieldOptionSuccess({ fieldOptions, postfix: '_billing' }));
  expect(state.optionsList).toEqual({ STATE_billing: fieldOptions });
  expect(reducer(state, AppConfigActions.getFieldOptionSuccess({ fieldOptions: [] }))).toBe(state);
});

test('translations get real line breaks and quotation marks at any depth', () => {
  const data = { data: { a: 'one\\ntwo', b: ['say \\"hi\\"', 3], c: { d: 'C:\\x' } } };
  const { translations } = reducer(undefined, AppConfigActions.getAppTranslationSuccess(data));
  expect(translations).toEqual({ a: 'one\ntwo', b: ['say "hi"', 3], c: { d: 'C:\\x' } });
});
