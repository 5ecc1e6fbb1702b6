import { useRef, useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { GlowscanHistoryItem } from '@/records/skin-analysis';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { Screen } from '@/ui/layout/Screen';
import { BeautyImages } from '@/ui/pictures/beauty';
import { useLoad } from '@/ui/states/page-load';
import { analysisOfHistoryItem } from '../helper/history';
import { AnalyticForm } from '../history/AnalyticForm';
import { messageOr } from '../result/words';
import { loadConcernProducts } from '../run/concern-products';

async function loadHistory(): Promise<GlowscanHistoryItem[]> {
  const body = await ask<{ data?: unknown }>((done, failed) =>
    SkinAnalysisActions.getGlowscanBeautyProfilepage({ key: 'glowscan/history' }, done, failed),
  );
  return Array.isArray(body?.data) ? body.data.filter(Boolean) : [];
}

/** The member's past analyses, newest first. */
export default function GlowscanBeautyProfileHistroyPage({
  navigation,
}: ScreenProps<'GlowscanBeautyProfileHistroyPage'>) {
  const load = useLoad(loadHistory);
  const [opening, setOpening] = useState<GlowscanHistoryItem>();
  const hasStartedOver = useRef(false);

  const open = useOneAtATime(async (entry: GlowscanHistoryItem) => {
    const data = analysisOfHistoryItem(entry);
    setOpening(entry);
    const products = await loadConcernProducts(data.concerns, () => navigation.isFocused());
    setOpening(undefined);
    if (!navigation.isFocused()) return;
    dispatch(SkinAnalysisActions.postSkinAnalystSuccess({ data }));
    NavigationService.push('GlowscanResultPage', { ...products, fromBeautyProfile: true });
  });

  function startOver() {
    NavigationService.push('SkinAnalyzerPage', { revisit: true });
    hasStartedOver.current = true;
  }

  function leave() {
    if (hasStartedOver.current) NavigationService.push('GlowscanBeautyProfilePage', { isBackToMyAccount: true });
    else NavigationService.pop();
  }

  return (
    <Screen
      title={messageOr('BP_GLOWSCAN_LAB_TITLE', I18n.translate('glowscan_landing_header_label'))}
      onBack={leave}
      load={load}
      isEmpty={!load.data?.length}
      empty={{ picture: BeautyImages.glowscan_landing_header(), text: I18n.translate('skinResult_history_empty') }}
      button={{ label: messageOr('BP_START_OVER', I18n.translate('skinResult_startOver')), onPress: startOver }}
      keepsFootWhenEmpty
      ground="page"
      isPadded
    >
      {(entries) =>
        entries.map((entry, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id, and two may be of one day
          <AnalyticForm key={at} entry={entry} isOpening={entry === opening} onPress={() => open(entry)} />
        ))
      }
    </Screen>
  );
}
