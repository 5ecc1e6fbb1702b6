import { screenProps } from '@test/screen-props';
import { act, render } from '@testing-library/react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';
import { openAddress } from '@/platform/open-address';
import FreshChatMessager from '../screens/FreshChatMessager';

jest.mock('@/config/language/i18n', () => ({ I18n: { translate: (key: string) => key } }));
jest.mock('@/platform/open-address', () => ({ openAddress: jest.fn() }));
jest.mock('@/ui/layout/Screen', () => ({ Screen: () => null }));

test.each([
  ['an allowed address stays in the app', 'https://chat.example/a', true, 0, 0],
  ['a refused one opens outside, once, and the page closes', 'https://other.example/a', true, 1, 1],
  ['the page stays when the phone cannot open it either', 'https://other.example/a', false, 1, 0],
  ['what is no address opens nowhere', 'nonsense', true, 0, 0],
])('%s', async (_, fcWebMessager, canOpen, openings, closings) => {
  jest.spyOn(BuConfigFlags, 'isEnableWebviewWhitelist').mockReturnValue(true);
  jest.spyOn(BuConfigFlags, 'webviewWhiteListDomain').mockReturnValue(['https://chat.example']);
  const goBack = jest.spyOn(NavigationService, 'goBack').mockReset().mockReturnValue(undefined);
  jest.mocked(openAddress).mockReset().mockResolvedValue(canOpen);

  const page = () => <FreshChatMessager {...screenProps('FreshChatMessager', { chatRoomConfig: {}, fcWebMessager })} />;
  const { rerender } = render(page());
  await act(async () => rerender(page()));
  expect(openAddress).toHaveBeenCalledTimes(openings);
  expect(goBack).toHaveBeenCalledTimes(closings);
});
