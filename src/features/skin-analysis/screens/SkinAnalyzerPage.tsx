import { useEffect, useState } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ScreenProps } from '@/navigation/routes';
import { AppConfigActions } from '@/store/app-config/actions';
import { currentStore, dispatch } from '@/store/current-store';
import { Guidelines } from '../landing/Guidelines';
import { Introduction } from '../landing/Introduction';
import { sendOpeningEvent } from '../landing/opening-event';
import { WebAnalyser } from '../web-analyser/WebAnalyser';

/** The app starts without the message catalogue when that fails to load, but a result needs its texts. */
function fetchMissingCatalogue(): void {
  if (!currentStore.state()?.app.appMsgList.length) dispatch(AppConfigActions.getAppMsgList());
}

/** The entry to every skin analysis. A market without a scan page may have a web analyser instead. */
export default function SkinAnalyzerPage({ route: { params } }: ScreenProps<'SkinAnalyzerPage'>) {
  const [hasAgreed, setAgreed] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => sendOpeningEvent(params), []);
  useEffect(fetchMissingCatalogue, []);

  const webAnalyser = BuConfigFlags.getGlowscanWebViewUrl() ? undefined : BuConfigFlags.getSkinAnalyzerLandingUrl();
  if (webAnalyser) return <WebAnalyser url={webAnalyser} />;
  return hasAgreed ? <Guidelines params={params} /> : <Introduction onAgreed={() => setAgreed(true)} />;
}
