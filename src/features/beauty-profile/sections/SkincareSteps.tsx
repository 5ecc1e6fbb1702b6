import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { BeautyProfileHelper } from '@/features/skin-analysis';
import { NavigationService } from '@/navigation/navigation-service';
import type { GlowscanTaggingData } from '@/records/beauty-profile';
import { Button } from '@/ui/buttons/Button';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { ProfileCard } from '../cards/ProfileCard';
import { BoldPhrase } from '../page/BoldPhrase';
import { say, sayOrCode } from '../page/catalogue';
import { CircleBox } from './CircleBox';

const CIRCLE = Theme.zeplinSize(82);

const dayFirst = (date: string) => date.replace(/^(\d+)\/(\d+)/, '$2/$1');

const analyse = (visit: { firstTime: true } | { revisit: true }) =>
  NavigationService.push('SkinAnalyzerPage', { ...visit, fromBeautyProfile: true });

/** Cleanser, toner and cream: the member's own after an analysis. */
export function SkincareSteps({
  routine,
}: {
  routine: NonNullable<GlowscanTaggingData['routine']>['glowscanRoutine'];
}) {
  const steps = BeautyProfileHelper.getGlowscanRoutineProudcts(routine);
  return (
    <ProfileCard title={say('BP_SKINCARE_STEPS', 'Basic Skincare Steps')}>
      <View style={styles.steps}>
        {steps.map(({ label, product: { image } }, at) => (
          <Fragment key={label}>
            {at > 0 && <AppImage source={Images.glowscan_beautyProfil_skincare_right_blue()} style={styles.arrow} />}
            <View style={styles.step}>
              <CircleBox
                source={typeof image === 'string' ? { uri: image } : image}
                size={CIRCLE}
                shrink={routine ? 0.3 : 0.1}
              />
              <View style={styles.number}>
                <CustomText variant="captionStrong" color="textOnDark">
                  {at + 1}
                </CustomText>
              </View>
              <CustomText variant="captionStrong" style={styles.centred}>
                {label}
              </CustomText>
            </View>
          </Fragment>
        ))}
      </View>
      <CustomText variant={routine ? 'body' : 'bodyStrong'} color="textSecondary" style={styles.centred}>
        {routine ? (
          <BoldPhrase text={say('BP_SKINCARE_DESC')} phrase={sayOrCode('BP_SKINCARE_DESC_BOLD')} />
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
      {!!routine?.lastUpdated && (
        <View style={styles.foot}>
          <CustomText variant="caption" color="textMuted">
            {say('BP_GLOWSCAN_LAB_LAST_UPDATED', 'Last Update')} {dayFirst(routine.lastUpdated)}
          </CustomText>
          <Button
            kind="plain"
            isSmall
            label={say('BP_DO_GLOWSCAN_LAB_AGAIN', 'Do Glowscan Lab again')}
            onPress={() => analyse({ revisit: true })}
          />
        </View>
      )}
    </ProfileCard>
  );
}

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: Spacing.smallest },
  step: { width: CIRCLE, gap: Spacing.smaller },
  arrow: { width: 16, height: 16, marginTop: CIRCLE / 2 - 8 },
  number: {
    position: 'absolute',
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: Palette.accent,
  },
  centred: { textAlign: 'center' },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
});
