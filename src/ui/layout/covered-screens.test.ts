import { ignoreCoveredScreens } from './covered-screens';

test('a view reports its size while its screen is displayed, and not when another one covers it', () => {
  let resize: ResizeObserverCallback = jest.fn();
  class Observer {
    constructor(callback: ResizeObserverCallback) {
      resize = callback;
    }
  }
  const view = (boxes: number) => ({ target: { getClientRects: () => ({ length: boxes }) } });
  Object.assign(window, { ResizeObserver: Observer });
  ignoreCoveredScreens();
  const report = jest.fn();
  const observer = new ResizeObserver(report);
  const [displayed, covered] = [view(1), view(0)];
  resize([displayed, covered] as never, observer);
  resize([covered] as never, observer);
  expect(report.mock.calls).toEqual([[[displayed], observer]]);
});
