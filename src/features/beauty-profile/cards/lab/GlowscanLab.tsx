import { StyleSheet } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { measuredFace } from '@/features/skin-analysis';
import { NavigationService } from '@/navigation/navigation-service';
import { useAppSelector } from '@/store/use-app-selector';
import { AppImage } from '@/ui/media/AppImage';
import { BeautyImages } from '@/ui/pictures/beauty';
import { messageOrCode, say } from '../../page/catalogue';
import { ProfileCard } from '../ProfileCard';
import { Invitation } from '../parts/Invitation';
import { analyse, LastAnalysis } from '../parts/LastAnalysis';
import type { CardProps } from '../types';
import { Selfie } from './Selfie';
import { Similarconcerns } from './Similarconcerns';

function openHistory() {
  FaEventLog.sendFAEventLog(FaEventName.BP_GLOWSCAN_HISTORY, {});
  NavigationService.push('GlowscanBeautyProfileHistroyPage');
}

/** The member's latest skin analysis, or the invitation to a first one. */
export function GlowscanLab({ tagging }: CardProps) {
  const myConcern = useAppSelector(({ glowscan }) => glowscan.myConcern);
  const selectedConcern = Object.values(myConcern ?? {}).filter(({ type }) => type === 'SKIN_CONCERN');
  const isDone = !!tagging?.isGlowscan;
  const analysis = tagging?.analytic?.glowscanAnalytic;
  return (
    <ProfileCard
      title={say('BP_GLOWSCAN_LAB_TITLE', isDone ? 'GLOWSCAN LAB' : 'Glowscan Lab')}
      action={
        isDone
          ? { label: say('BP_CHECK_HISTORY', I18n.translate('beautyProfile_lab_history')), onPress: openHistory }
          : undefined
      }
    >
      {isDone ? (
        <>
          <Selfie analysis={analysis ?? {}} />
          {!!analysis?.lastUpdated && <LastAnalysis date={analysis.lastUpdated} />}
        </>
      ) : (
        <Invitation
          ground={BeautyImages.glowscan_beautyProfile_glowscanLabBlur()}
          text={messageOrCode('BP_BEFORE_LOGIN_GLOWSCAN_DESC')}
          label={messageOrCode('BP_BEFORE_LOGIN_START_QUIZ_BTN')}
          onPress={() => analyse({ firstTime: true })}
        >
          <AppImage source={measuredFace} style={styles.face} />
        </Invitation>
      )}
      {!!BuConfigFlags.isShowSimilarConcerns() && selectedConcern.length > 0 && (
        <Similarconcerns selectedConcern={selectedConcern} />
      )}
    </ProfileCard>
  );
}

const styles = StyleSheet.create({ face: { width: 105, height: 140, marginVertical: -16 } });
