import { homeStore } from '@test/home-store';
import { render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { StaticContentLookup } from '@/config/language/static-content-lookup';
import { DeepLink } from '@/navigation/deep-link';
import { registerFeatures } from '@/navigation/features';
import { Colors } from '@/ui/tokens/design-tokens';
import { pressBanner } from '../modules/banners/press-banner';
import { followPress } from './follow-press';
import { HomeModule } from './HomeModule';
import { HomeModel } from './home-model';

describe('a layout', () => {
  const model = new HomeModel([
    { templetName: 'home', configJson: '[{"id":"imageModule","config":{"height":null}}]' },
    { templetName: 'mum & baby', tabName: '', decorateBgColor: '#FFE3A3', configJson: '[{' },
    { templetName: 'offers', tabName: 'Offers', configJson: '{"id":"imageModule"}' },
  ]);

  test('adds defaults to its tabs, and an invalid tab does not affect the others', () => {
    expect(model.getTabInfoArr()).toMatchObject([
      { key: '0', title: 'home', bgColor: Colors.primary, configJson: [{ id: 'imageModule' }] },
      { key: '1', title: '', bgColor: '#FFE3A3', configJson: [] },
      { key: '2', title: 'Offers', configJson: [] },
    ]);
    expect(model.getTabInfoArr()[0]?.configJson[0]?.config).toEqual({});
  });

  test.each([
    ['mum%20%26%20baby', 1],
    ['Offers', 0],
    ['%E0%A4%A', 0],
  ])('opens the tab named "%s" at %i', (name, index) => expect(model.getSelectedTabIndex(name)).toBe(index));
});

function Broken(): never {
  throw new Error('No list');
}
const Sound = () => <Text>The rest</Text>;

test('a module that is unknown, throws or does not load is left out, and the rest shows', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const home = {
    broken: async () => ({ default: Broken }),
    lost: () => Promise.reject(new Error('No connection')),
    sound: async () => ({ default: Sound }),
  };
  registerFeatures([{ name: 'test', modules: { home } }]);
  const names = ['unknown', 'broken', 'lost', 'sound'];
  render(
    <View>
      {names.map((name) => (
        <HomeModule key={name} name={name} config={{}} waiting={<Text>Waiting</Text>} />
      ))}
    </View>,
  );
  await screen.findByText('The rest');
  expect(screen.queryByText('Waiting')).toBeNull();
});

describe('a press', () => {
  const opened = jest.spyOn(DeepLink, 'follow').mockResolvedValue({ isDeeplink: true });
  const logged = jest.spyOn(FaEventLog, 'sendFAEventLog').mockImplementation();
  const told = jest.spyOn(InsiderTracker, 'sendEvent').mockImplementation();
  const links = () => opened.mock.calls.map(([link]) => link);
  beforeEach(() => {
    jest.clearAllMocks();
    homeStore();
  });

  test('needs a path, and is reported only with a name', () => {
    followPress({ componentId: 4, eventName: 'text' }, true);
    followPress({ componentId: 4, bu: '', path: 'c', id: 'hair', eventName: '' }, true);
    expect(links()).toEqual(['tolvary://tvyhk/C/hair']);
    expect(logged).not.toHaveBeenCalled();
  });

  test('on the chat is also reported to the CRM service, one on the doctor under its own name', () => {
    const chat = 'tolvary://tvysg/LIVECHAT';
    jest
      .spyOn(StaticContentLookup, 'find')
      .mockImplementation((key) => (key === 'homepage_live_chat_icon' ? chat : ''));
    followPress({ componentId: 4, bu: 'tvysg', path: 'LIVECHAT', index: 2, eventName: 'text' }, true);
    followPress({ componentId: 4, path: 'Vaz2Uz', id: 'x', index: 0, eventName: 'text' }, true);
    expect(told.mock.calls).toEqual([[InsiderStringKey.homepageLiveChat]]);
    expect(logged.mock.calls).toMatchObject([
      ['text', { item_path: 'LIVECHAT', position: 2 }],
      ['vaz2uz_click_on_menu', { item_id: 'x', position: 0, eventAction: 'click_on_menu' }],
    ]);
  });

  test.each([
    ['PMLAND', 'summer promo', 'glow', '1_7'],
    ['pmland', 'Promo', '', 'not set'],
  ])('on a banner to %s in the list "%s" names its campaign and promotion', (path, item_list_name, code, promotion) => {
    jest.spyOn(FaEventLog, 'formatTimeEventLog').mockReturnValue('1');
    const onPress = jest.fn();
    const banner = { targetConfig: { path, id: 'glow', name: 'Glow' }, item_list_id: '7', item_list_name };
    pressBanner(banner, 3, { tvyComponentId: 'main', onPress });
    expect(logged.mock.calls[0]?.[1]).toMatchObject({
      campaignCode: code,
      promotion_id: promotion,
      items: [{ creative_name: '1_Glow', creative_slot: 'main_3' }],
    });
    expect(onPress).toHaveBeenCalledWith({ componentId: 0, path, id: 'glow', name: 'Glow', index: 3 });
  });
});
