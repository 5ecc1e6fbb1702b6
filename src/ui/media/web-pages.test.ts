import { currentStore } from '@/store/current-store';
import { WebviewWhiteList } from './webview-white-list';

function configure(config: Record<string, unknown>): void {
  const state = { store: { region: 'tvyhk' }, app: { buConfigList: { tvyhk: { config } } } };
  currentStore.keep({ getState: () => state } as never);
}

test.each([
  ['https://SHOP.example/a?b=c', 'https://shop.example', true],
  ['https://shop.example/other', 'https://shop.example/path', true],
  ['https://shop.exam/', 'https://shop.example', false],
  ['https://shop.example.evil.example/', 'https://shop.example', false],
  ['https://shop.example/', '', false],
  ['no address', 'https://shop.example', undefined],
])('the page %s with the list "%s"', (url, list, expected) => {
  const onBlocked = jest.fn();
  configure({ IS_ENABLE_WEBVIEW_WHITELIST: true, WEBVIEW_WHITELIST: list });
  expect(WebviewWhiteList.checkIsIncludeWhiteList(url, onBlocked)).toBe(expected);
  expect(onBlocked).toHaveBeenCalledTimes(expected === false ? 1 : 0);
  configure({ IS_ENABLE_WEBVIEW_WHITELIST: false, WEBVIEW_WHITELIST: list });
  expect(WebviewWhiteList.checkIsIncludeWhiteList(url)).toBe(expected === undefined ? undefined : true);
});

test.each([
  ['tel:123', 'https://,tel:', false],
  ['HTTPS://a.example', 'https://,tel:', false],
  ['intent://scan', 'https://,tel:', true],
  // A surplus comma must not allow anything else.
  ['intent://scan', 'https://,', true],
  ['https://a.example', '', true],
  ['', 'https://', false],
  ['about:blank', 'https://', false],
])('whether going to "%s" is refused with "%s"', (url, list, expected) => {
  configure({ IS_ENABLE_WEBVIEW_SCHEMA_WHITELIST: true, WEBVIEW_SCHEMA_WHITELIST: list });
  expect(WebviewWhiteList.checkIsIncludeSchemaWhiteList(url)).toBe(expected);
});

test('the style has a height only when one is given', () => {
  expect(WebviewWhiteList.getCustomStyle(3, 120)).toContain('max-height: 120;');
  expect(WebviewWhiteList.getCustomStyle(3)).not.toContain('max-height');
});
