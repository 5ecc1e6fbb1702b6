import { recordingStore } from '@test/recording-store';
import { act, renderHook } from '@testing-library/react-native';
import { useStorePages } from './use-store-pages';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const page = (...names: string[]) => ({ stores: names.map((name) => ({ name })), pagination: { totalPages: 2 } });

async function searching() {
  const store = recordingStore();
  const hook = renderHook((keyword: string) => useStorePages({ keyword }), { initialProps: '' });
  const request = () => store.last('GET_STORE_LIST_FILTER');
  const more = () => act(async () => void hook.result.current.loadMore());
  await act(async () => request().onSuccess(page('A', 'B')));
  return { hook, request, more, names: () => hook.result.current.stores.map(({ name }) => name) };
}

test('pages are appended once each, a failed one is reloaded, and the last one ends the list', async () => {
  const { hook, request, more, names } = await searching();
  await more();
  const second = request();
  await more();
  expect(request()).toBe(second);
  await act(async () => second.onError(new Error('offline')));
  expect(hook.result.current.hasMoreFailed).toBe(true);

  await more();
  const again = request();
  expect(again.params.currentPage).toBe(1);
  await act(async () => again.onSuccess(page('B', 'C')));
  await more();
  expect([names(), request(), hook.result.current.isLoadingMore]).toEqual([['A', 'B', 'C'], again, false]);
});

test('a page of the previous search is ignored', async () => {
  const { hook, request, more, names } = await searching();
  await more();
  const late = request();
  hook.rerender('x');
  await act(async () => request().onSuccess(page('X')));
  await act(async () => late.onSuccess(page('C')));
  expect(names()).toEqual(['X']);
});
