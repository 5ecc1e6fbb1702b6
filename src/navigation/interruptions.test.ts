import { registerFeatures } from './features';
import { Interruptions } from './interruptions';
import { NavigationService } from './navigation-service';

const load = async () => ({ default: () => null });

function show(...names: string[]): void {
  const current = { getRootState: () => ({ routes: names.map((name) => ({ name })) }) };
  Object.assign(NavigationService.navigationRef, { current });
  jest.spyOn(NavigationService, 'currentRouteName').mockReturnValue(names.at(-1) as 'Home');
}

beforeEach(() => {
  const routes = { CheckoutThankyou: load };
  registerFeatures([{ name: 'checkout', isUninterrupted: true, payments: ['CheckoutThankyou'], routes }]);
});

test.each([
  [['Main', 'LandingPage'], undefined, true],
  [['Main', 'CheckoutThankyou'], undefined, false],
  [['Main', 'CheckoutThankyou', 'LandingPage'], undefined, false],
  [['SplashFailPage'], undefined, false],
  // A form: in front, under another page, and in a tab that was left.
  [['Main', 'AddressDetailPage'], 'AddressDetailPage', false],
  [['Main', 'AddressDetailPage', 'LandingPage'], 'AddressDetailPage', false],
  [['Main', 'LandingPage'], 'Cart', true],
])('over %j, with something typed in %s: %s', (names, form, isWelcome) => {
  const emptied = form && Interruptions.keepOut(form);
  show(...names);
  expect(Interruptions.areWelcome()).toBe(isWelcome);
  if (!emptied) return;
  emptied();
  expect(Interruptions.areWelcome()).toBe(true);
});

test('what waits for the home opens there, once, and after what opened before it has closed', () => {
  const opened: string[] = [];
  const open = (name: string) => () => {
    opened.push(name);
    show('Main', name);
  };
  const first = open('one');
  show('Main', 'CheckoutThankyou');
  for (const wanted of [first, first, open('two')]) Interruptions.whenWelcome(wanted, 'Home');
  for (const front of ['LandingPage', 'Home', 'one', 'Home', 'Home']) {
    if (front !== 'one') show(front);
    Interruptions.proceed();
    opened.push(front);
  }
  expect(opened).toEqual(['LandingPage', 'one', 'Home', 'one', 'two', 'Home', 'Home']);
});

test('what follows a sign-out in another tab waits for a payment, but for no form', () => {
  const restart = jest.fn();
  const emptied = Interruptions.keepOut('AddressDetailPage');
  show('Main', 'CheckoutThankyou');
  Interruptions.whenPaid(restart);
  expect(restart).not.toHaveBeenCalled();
  show('Main', 'AddressDetailPage');
  Interruptions.proceed();
  expect(restart).toHaveBeenCalledTimes(1);
  emptied();
});

test.each(['whenPaid', 'whenWelcome'] as const)(
  'what comes %s waits for the answers of all orders and rewards',
  (when) => {
    const restart = jest.fn();
    show('Main', 'LandingPage');
    const [order, reward] = [Interruptions.awaitAnswer(), Interruptions.awaitAnswer()];
    Interruptions[when](restart);
    order();
    expect(restart).not.toHaveBeenCalled();
    reward();
    expect(restart).toHaveBeenCalledTimes(1);
  },
);
