import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { BeautyProfileHelper } from '@/features/skin-analysis';
import { NavigationService } from '@/navigation/navigation-service';
import type { GlowscanTaggingData } from '@/records/beauty-profile';
import { Button } from '@/ui/buttons/Button';
import { CustomText } from '@/ui/text/CustomText';
import { ProfileCard } from '../cards/ProfileCard';
import { analyse, LastAnalysis } from '../cards/parts/LastAnalysis';
import { BoldPhrase } from '../page/BoldPhrase';
import { messageOrCode, say } from '../page/catalogue';
import { StepCircles } from '../steps/StepCircles';

/** Cleanser, toner and cream: the member's own after an analysis. */
export function SkincareSteps({
  routine,
}: {
  routine: NonNullable<GlowscanTaggingData['routine']>['glowscanRoutine'];
}) {
  const steps = BeautyProfileHelper.getGlowscanRoutineProudcts(routine);
  return (
    <ProfileCard title={say('BP_SKINCARE_STEPS', I18n.translate('beautyProfile_steps_basic'))}>
      <StepCircles steps={steps} isOwn={!!routine} />
      <CustomText variant={routine ? 'body' : 'bodyStrong'} color="textSecondary" style={styles.centred}>
        {routine ? (
          <BoldPhrase text={say('BP_SKINCARE_DESC')} phrase={messageOrCode('BP_SKINCARE_DESC_BOLD')} />
        ) : (
          say('BP_SKINCARE_DESC_BEFORE_QUIZE')
        )}
      </CustomText>
      {routine ? (
        <Button
          label={say('BP_VIEW_MY_ROUTINE')}
          onPress={() => NavigationService.push('GlowscanBeautyProfileGlowscanRoutinePage', { glowscanRoutine: steps })}
        />
      ) : (
        <Button label={say('BP_START_GLOWSCAN_LAB')} onPress={() => analyse({ firstTime: true })} />
      )}
      {!!routine?.lastUpdated && <LastAnalysis date={routine.lastUpdated} />}
    </ProfileCard>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
