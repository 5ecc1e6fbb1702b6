import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { shareTypes } from '@/config/share-links';
import { features } from '@/features';
import { allOverlays, type Feature, findLink, hasScreen, registerFeatures, type Screens } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';

/** Screens of the frame, which no feature may take. */
const frame = ['SplashPage', 'SplashFailPage', 'Main'];

const load = async () => ({ default: () => null });

test('no two features declare the same route, or one of the app itself', () => {
  registerFeatures(features);
  expect(hasScreen('Home')).toBe(true);
  expect(frame.filter(hasScreen)).toEqual([]);
  expect(allOverlays().filter((name) => !hasScreen(name))).toEqual([]);
});

test('every declared route has a screen', () => {
  registerFeatures(features);
  const src = join(__dirname, '../..');
  const files = readdirSync(src, { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('routes.ts'));
  const declared = files.flatMap((file) => {
    const body = /\n {2}interface Routes \{\n(.*?)\n {2}\}\n/s.exec(readFileSync(join(src, file), 'utf8'))?.[1] ?? '';
    return [...body.matchAll(/^ {4}'?([^'\s*]+?)'?:/gm)].map(([, name]) => name ?? '');
  });
  expect(declared.length).toBeGreaterThan(features.length);
  expect(declared.filter((name) => !frame.includes(name) && !hasScreen(name))).toEqual([]);
});

test('all links that shoppers share and that banners and messages contain open a screen', () => {
  registerFeatures(features);
  const shared = Object.values(shareTypes).filter((type) => !type.startsWith('TOLVARY_GO'));
  const pages = ['HOME', 'CATEGORY', 'DISCOVER', 'CART', 'ACCOUNT', 'SETTING', 'C', 'SEARCH', 'PMC', 'PMLAND', 'INBOX'];
  const services = ['SCANSTORE', 'STORELOCATOR', 'LIVECHAT', 'SKIN_ANALYZER', 'TINTLY', 'BEAUTY_PROFILE', 'VAZ2UZ'];
  const offers = ['GRABCOUPON', 'REMCOUP', 'REDEMPTIONMAIN', 'REDEMPTIONREWARDS', 'GO_GREEN_WEBVIEW', 'HBA'];
  const others = ['INAPPURL', 'EXURL', 'TESSACARDLANDING', 'LOGIN', 'SIGNUP', 'LINKCARD', 'PAYMENTRETURN'];
  const tokens = [...shared, ...pages, ...services, ...offers, ...others];
  expect(tokens.filter((token) => !findLink(token))).toEqual([]);
});

test.each<[string, Omit<Feature, 'name'>]>([
  ['route Home', { routes: { Home: load } }],
  ['link HOME', { links: [linkTo('HOME', 'Home')] }],
  ['bag module Samples', { modules: { bag: { Samples: load } } }],
])('the %s cannot be registered twice', (claim, offer) => {
  const both = ['one', 'other'].map((name) => ({ name, ...offer }));
  expect(() => registerFeatures(both)).toThrow(`The ${claim} is registered twice: by one and by other`);
});

test('a name from outside opens a registered screen and nothing else', () => {
  registerFeatures([{ name: 'test', routes: { Gallery: load } }]);
  const dispatch = jest.fn();
  Object.assign(NavigationService.navigationRef, { current: { dispatch } });
  NavigationService.isMountedRef.current = true;
  const answers = ['Galery', 'constructor', 'Webview', 'Gallery'].map((name) => NavigationService.pushNamed(name));
  expect(answers).toEqual([false, false, false, true]);
  expect(dispatch.mock.calls).toMatchObject([[{ type: 'PUSH', payload: { name: 'Gallery' } }]]);
});

/** Never run: `npm run typecheck` fails as soon as one of these slips compiles. */
function _slips(webview: (props: ScreenProps<'Webview'>) => null): Screens[] {
  // @ts-expect-error a misspelt route
  NavigationService.navigate('Webviw', { url: '' });
  // @ts-expect-error no parameters
  NavigationService.navigate('Webview');
  // @ts-expect-error neither an address nor a text
  NavigationService.push('Webview', { title: '' });
  // @ts-expect-error a misspelt parameter
  NavigationService.replace('Category', { indx: 1 });
  // @ts-expect-error no parameters
  NavigationService.reset({ index: 0, routes: [{ name: 'Webview' }] });
  // @ts-expect-error a link that gives its screen no parameters
  linkTo('PAGE', 'Webview');
  return [
    { Webview: async () => ({ default: webview }) },
    // @ts-expect-error a screen under a route that gives it other parameters
    { Category: async () => ({ default: webview }) },
    // @ts-expect-error the same with a connected class
    { Webview: () => import('@/features/market/screens/SelectLanguage') },
    // @ts-expect-error a route that nobody has declared
    { Webviw: load },
  ];
}
