import { fakeStore } from '@test/fake-store';
import { Dialogs } from '@/alerts/dialogs';
import { DeepLink } from '@/navigation/deep-link';
import { registerFeatures } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import * as address from '@/platform/open-address';
import { webPage } from './feature';

const own = 'https://www.shop.example/blog';
const other = 'https://www.shop.example@partner.example/in';

test.each([
  ['INAPPURL', own, true, 'app'],
  ['INAPPURL', other, true, 'question'],
  ['TESSACARDLANDING', other, true, 'question'],
  ['EXURL', own, true, 'question'],
  // What the shopper pressed in the app was written by the chain.
  ['INAPPURL', other, false, 'app'],
  ['EXURL', other, false, 'browser'],
])('%s/%s from outside (%s) opens first: %s', async (token, url, isFromOutside, expected) => {
  const opened: string[] = [];
  jest.spyOn(NavigationService, 'push').mockImplementation(() => void opened.push('app'));
  jest.spyOn(address, 'openAddress').mockImplementation(async () => opened.push('browser') > 0);
  const ask = jest.spyOn(Dialogs, 'showLocal').mockImplementation(() => void opened.push('question'));
  registerFeatures([webPage]);
  const appConfigList = [{ key: 'AVAILABLE_DOMAIN', value: 'www.shop.example' }];
  DeepLink.deepLinkInitStore(fakeStore({ store: { region: 'tvyhk' }, app: { appConfigList } }));

  const { isDeeplink } = await DeepLink.follow(`tolvary://tvyhk/${token}/?url=${url}`, { isFromOutside });
  expect([isDeeplink, opened]).toEqual([true, [expected]]);
  if (expected !== 'question') return;
  ask.mock.lastCall?.[1]?.onRightBtnPress?.();
  expect(opened).toEqual(['question', 'browser']);
});
