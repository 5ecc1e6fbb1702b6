import { useEffect, useState } from 'react';
import { FaEventLog } from '@/analytics/fa-event-log';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ScreenProps } from '@/navigation/routes';
import { AppConfigActions } from '@/store/app-config/actions';
import { currentStore, dispatch } from '@/store/current-store';
import { Guidelines } from '../landing/Guidelines';
import { Introduction } from '../landing/Introduction';
import type { SkinAnalyzerParams } from '../routes';
import { WebAnalyser } from '../web-analyser/WebAnalyser';

/** The first that is set counts. */
const labels: [keyof SkinAnalyzerParams, string][] = [
  ['pushFromCapsule', 'BeautyProfile_first'],
  ['revisit', 'BeautyProfile_revisit'],
  ['firstTime', 'BeautyProfile_first'],
  ['fromBeautyProfileModule', 'BeautyProfile_first_HomeBanner'],
  ['isBpFloatingButton', 'Floating Button'],
];

/** Reports to analytics how the shopper opened the analysis. */
function sendOpeningEvent(params: SkinAnalyzerParams | undefined): void {
  const label = labels.find(([name]) => params?.[name])?.[1];
  if (label) FaEventLog.sendModifaceTotalCountFAEvent(label);
}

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
