import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { openAddress } from '@/platform/open-address';
import type { WebViewProps } from '@/platform/web-view';
import { AppWebView } from './AppWebView';

// The height is that of the content, not of the page, which is never lower than its frame.
const watch = `(function () {
  var send = function (message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); };
  var content = document.getElementById('content');
  var tell = function () { send({ height: Math.ceil(content.getBoundingClientRect().height) }); };
  new ResizeObserver(tell).observe(content);
  tell();
  document.addEventListener('click', function (event) {
    var link = event.target.closest && event.target.closest('a[href]');
    if (!link) return;
    event.preventDefault();
    send({ link: link.href });
  });
})();`;

/** Scripts and players in the text may post things of their own. */
function readMessage(text: string): { height?: number; link?: string } {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

interface Props {
  /** A piece of HTML, as catalogues and backends send it. */
  html: string;
  /** Style sheet text, such as that of WebviewWhiteList.getCustomStyle. */
  customStyle?: string;
  viewportContent?: string;
  /** A link was pressed. Without it the link opens outside the app. */
  onLinkPress?: (url: string) => void;
  'aria-label'?: string;
  style?: StyleProp<ViewStyle>;
}

/** Formatted text as high as its content, to stand among other things on a page that scrolls. */
export function AutoHeightWebView({
  html,
  customStyle = '',
  viewportContent = 'width=device-width, user-scalable=no',
  onLinkPress = openAddress,
  style,
  ...others
}: Props) {
  const [height, setHeight] = useState(1);
  const page = `<!DOCTYPE html><meta charset="utf-8"><meta name="viewport" content="${viewportContent}">
<style>html,body{margin:0;overflow:hidden}#content{display:flow-root}${customStyle}</style><div id="content">${html}</div>`;
  const hear: WebViewProps['onMessage'] = ({ nativeEvent }) => {
    const message = readMessage(nativeEvent.data);
    if (message.height) setHeight(message.height);
    if (message.link && /^(https?|tel|mailto):/i.test(message.link)) onLinkPress(message.link);
  };
  return (
    <View style={[{ width: '100%', height }, style]}>
      <AppWebView
        {...others}
        source={{ html: page }}
        originWhitelist={['*']}
        injectedJavaScript={watch}
        onMessage={hear}
        scrollEnabled={false}
        style={{ height, backgroundColor: 'transparent' }}
      />
    </View>
  );
}
