import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import GoGreenWebView from '../screens/GoGreenWebView';

jest.mock('@/platform/web-view', () => ({ WebView: 'WebView' }));
jest.mock('./permission-prompts', () => ({ promptForPermissions: jest.fn() }));

test("the campaign shows the app's title bar until its page has loaded, and again after a failure", () => {
  jest.spyOn(BuConfigFlags, 'getGoGreenWebViewUrl').mockReturnValue('https://green.example.com');
  render(
    <Provider store={recordingStore()}>
      <GoGreenWebView {...screenProps('GoGreenWebView', undefined)} />
    </Provider>,
  );
  const back = () => screen.queryByLabelText(I18n.translate('ui_button_back'));
  const tell = (event: string) =>
    act(() => fireEvent(screen.getByLabelText(I18n.translate('gg_campaign_name')), event));
  expect(back()).toBeTruthy();
  tell('load');
  expect(back()).toBeNull();
  tell('httpError');
  expect(back()).toBeTruthy();
});
