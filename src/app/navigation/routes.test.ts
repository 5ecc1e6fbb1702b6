import { features } from '@/features';
import { allOverlays, type Feature, hasScreen, registerFeatures, type Screens } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';

const load = async () => ({ default: () => null });

test('the features of the app take no name twice, and none of the frame', () => {
  registerFeatures(features);
  expect(hasScreen('Home')).toBe(true);
  expect(['SplashPage', 'SplashFailPage', 'Main', 'NotAvailable'].filter(hasScreen)).toEqual([]);
  expect(allOverlays().filter((name) => !hasScreen(name))).toEqual([]);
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
