import { useMemo, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { WebViewHandle } from '@/platform/web-view';
import { AppWebView } from '@/ui/media/AppWebView';
import { CameraFrame } from '@/ui/media/CameraFrame';
import { inFinderFolder } from '../addresses';
import { AnimatedProgressCircle } from './AnimatedProgressCircle';
import { CAPTURE, captureListener, readScan, type Selfie } from './scan-rules';
import { testPage } from './test-page';

interface Props {
  isEmulator?: boolean;
  onScanned: (selfie: Selfie) => void;
}

/** The scan page under its ring. The page reports when it sees a face; the app counts down and triggers the capture. */
export function Scanner({ isEmulator, onScanned }: Props) {
  const page = useRef<WebViewHandle>(null);
  const [isCounting, setCounting] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const played = useMemo(() => ({ html: testPage() }), []);

  function handleMessage(text: string): void {
    const message = readScan(text);
    if (message === 'SCANNING') setCounting(true);
    else if (message === 'UNLOAD') setAttempt((count) => count + 1);
    else if (message) onScanned(message);
  }

  const frame = { ref: page, injectedJavaScript: captureListener(Platform.OS) };
  const capture = () => page.current?.postMessage(CAPTURE);
  return (
    <>
      {isEmulator ? (
        <AppWebView
          {...frame}
          source={played}
          originWhitelist={['*']}
          onMessage={(event) => handleMessage(event.nativeEvent.data)}
        />
      ) : (
        <CameraFrame
          {...frame}
          url={inFinderFolder('scanmobile')}
          label={I18n.translate('foundation_scan_label')}
          onText={handleMessage}
        />
      )}
      <AnimatedProgressCircle key={attempt} onComplete={isCounting ? capture : undefined} />
    </>
  );
}
