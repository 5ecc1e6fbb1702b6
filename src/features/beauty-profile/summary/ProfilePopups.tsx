import { useState } from 'react';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { BeautyProfileHelper } from '@/features/skin-analysis';
import { NavigationService } from '@/navigation/navigation-service';
import type { GlowscanTaggingData } from '@/records/beauty-profile';
import type { GlowscanHistoryItem } from '@/records/skin-analysis';
import { dispatch } from '@/store/current-store';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { SilentErrorBoundary } from '@/ui/states/SilentErrorBoundary';
import type { Profile } from '../page/load-profile';
import { decideProfileAction, type ProfileAction, type ProfileEntryComponent } from '../service/profile-actions';
import { SkinTonePopup } from './SkinTonePopup';
import { SkinTypePopup } from './SkinTypePopup';
import { SummaryPopup } from './SummaryPopup';

const UNLOCK = 'BeautyProfile_first_unlock';
/** The time that the pop-up needs to close before the next screen opens. */
const CLOSING_TIME = 1000;

function openResult(latest: GlowscanHistoryItem | null | undefined) {
  if (!latest) return;
  dispatch(SkinAnalysisActions.postSkinAnalystSuccess({ data: BeautyProfileHelper.analysisOfHistoryItem(latest) }));
  NavigationService.push('GlowscanResultPage', { fromBeautyProfile: true });
}

/**
 * The action of a press on an entry of the summary; undefined where entries only inform. At most one pop-up is open.
 */
export function useProfilePopups({ tagging, history }: Profile = {}) {
  const [popup, setPopup] = useState<ProfileAction>();
  const close = () => setPopup(undefined);
  if (!tagging || !BuConfigFlags.phaseTwoProfileActionEnabled()) return { popup, pressEntry: undefined, close };

  const { isGlowscan, isFoundation, analytic } = tagging;
  function pressEntry(entry: ProfileEntryComponent) {
    const status = { didGlowscan: !!isGlowscan, didFoundationFinder: !!isFoundation };
    const action = decideProfileAction({ for: entry, status });
    // The history may have failed to load; the summary has the latest analysis too.
    if (action.type === 'GoToGlowscanResult') openResult(history?.[0] ?? analytic?.glowscanAnalytic);
    else setPopup(action);
  }
  return { popup, pressEntry, close };
}

interface Props {
  tagging: GlowscanTaggingData | undefined;
  popup: ProfileAction | undefined;
  onClose: () => void;
}

export function ProfilePopups({ tagging, popup, onClose }: Props) {
  if (!tagging) return null;

  function closeThen(open: () => void) {
    onClose();
    setTimeout(() => {
      // The shopper may have gone on in the meantime.
      if (NavigationService.currentRouteName() === 'GlowscanBeautyProfilePage') open();
    }, CLOSING_TIME);
  }
  function goToGlowscan() {
    FaEventLog.sendModifaceTotalCountFAEvent(UNLOCK);
    closeThen(() => NavigationService.push('SkinAnalyzerPage', { pushFromCapsule: false, fromBeautyProfile: true }));
  }
  function goToFoundationFinder() {
    FaEventLog.sendFAEventLog(FaEventName.FOUNDATION_LANDING, { eventLabel: UNLOCK });
    const params = { foundation: true, pushFromCapsule: false, eventLabel: 'BeautyProfile_first' };
    closeThen(() => NavigationService.push('ModifaceLandingPage', params));
  }
  function goToTintly() {
    FaEventLog.sendFAEventLog(FaEventName.EVENT_AR_LANDING, { eventLabel: UNLOCK });
    const params = { tintly: true, pushFromCapsule: false, fromBeautyProfile: true };
    closeThen(() => NavigationService.push('ModifaceLandingPage', params));
  }

  return (
    <SilentErrorBoundary>
      <SummaryPopup
        data={popup?.type === 'ShowSummaryPopup' ? popup : null}
        shouldClose={onClose}
        shouldGoToGlowscan={goToGlowscan}
        shouldGoToFoundationFinder={tagging.isFoundation ? null : goToFoundationFinder}
        shouldGoToTintly={tagging.tintly ? null : goToTintly}
      />

      <SkinTonePopup
        isVisible={popup?.type === 'ShowSkinTonePopup'}
        skinTone={tagging.profile?.skinTone?.toUpperCase()}
        skinToneLevel={tagging.profile?.level ?? ''}
        weatherTheme={tagging.weather?.theme}
        shouldClose={onClose}
      />

      <SkinTypePopup
        isVisible={popup?.type === 'ShowSkinTypePopup'}
        skinType={tagging.answer?.glowscanAnswer?.skinType?.toLowerCase()}
        shouldClose={onClose}
      />
    </SilentErrorBoundary>
  );
}
