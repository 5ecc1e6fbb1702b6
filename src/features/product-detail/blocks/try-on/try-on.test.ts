import { inMarket } from '@test/in-market';
import { NavigationService } from '@/navigation/navigation-service';
import { canTryOn, tryOnMakeUp } from './try-on';

const lipstick = { code: '1', classifications: [{}, { features: [{ name: 'MakeupShadeArray' }] }] };

test.each([
  ['true', true, 'makeUp', true],
  ['true', true, 'hair', false],
  ['true', undefined, 'makeUp', false],
  ['false', true, 'makeUp', false],
] as const)('with the kit %s and the button %s, a lipstick as %s: %s', (value, isOn, kind, can) => {
  inMarket('tvyhk', {
    config: { PDP: { ENABLE_TRY_IT_ON_BTN: isOn } },
    app: { appConfigList: [{ key: 'IS_MODIFACE_ENABLED', value }] },
  });
  expect(canTryOn(lipstick, kind)).toBe(can);
});

test.each([
  [false, 'modiface_ar_main_page'],
  [true, 'modiface_ar_main_page_v3'],
])('with the new layout %s the try-on is %s', (isNew, route) => {
  inMarket('tvyhk', { config: { BP: { ENABLE_TRY_ON_NEW_LAYOUT: isNew } } });
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  tryOnMakeUp(lipstick);
  expect(navigate).toHaveBeenLastCalledWith(route, { productCode: '1', isFromTryThis: true, isComeFromPdp: true });
});
