import { act, render, screen } from '@testing-library/react-native';
import { ScanSession } from '../session/scan-session';
import { H5Webview } from './H5Webview';

test('after the phone has ended the page, a scanned product waits until it has loaded again', async () => {
  const session = new ScanSession({ memberType: 'guest', memberName: '', memberNumber: '' }, '', jest.fn());
  session.page.show('index');
  const { webviewUri = '' } = session.state;
  render(<H5Webview webviewUri={webviewUri} bridge={session.page} onError={jest.fn()} />);
  const scripts = jest.fn();
  session.page.view = { injectJavaScript: scripts } as never;
  const finishLoading = () =>
    screen.getByTestId('scan-and-go-page').props.onLoadEnd({ nativeEvent: { url: webviewUri } });
  finishLoading();
  await act(async () => screen.getByTestId('scan-and-go-page').props.onRenderProcessGone({}));
  session.page.view = { injectJavaScript: scripts } as never;
  session.page.call('addItem', '4891', 'ean13');
  expect(scripts).not.toHaveBeenCalled();
  finishLoading();
  expect(scripts).toHaveBeenCalledWith("javascript:addItem('4891','ean13');");
});
