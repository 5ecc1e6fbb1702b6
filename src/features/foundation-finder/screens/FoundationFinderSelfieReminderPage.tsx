import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuildConfig } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { withCameraOnPhones } from '@/flows/with-camera';
import type { ScreenProps } from '@/navigation/routes';
import { deviceName, isEmulator } from '@/platform/device';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { FinderScreen } from '../look/FinderScreen';
import { FinderImages } from '../look/pictures';
import { simulatesScan } from '../scan/scan-rules';

const tipKeys = [
  'foundationFinder_reminderPage_reminder1',
  'foundationFinder_reminderPage_reminder2',
  'foundationFinder_reminderPage_reminder3',
  'foundationFinder_reminderPage_reminder4',
];

type Props = ScreenProps<'FoundationFinderSelfieReminderPage'>;

/** How to take a selfie that shows the skin's true tone. */
export default function FoundationFinderSelfieReminderPage({ route: { params }, navigation }: Props) {
  const content = params.staticContent ?? {};
  const tips = tipKeys.map((key) => I18n.translate(key)).filter((tip) => tip.trim());
  useEffect(() => FaEventLog.sendFAEventLog(FaEventName.FOUNDATION_REMINDER), []);

  function openScan(): void {
    const isPlayed = simulatesScan({ isEmulator: isEmulator(), name: deviceName() }, BuildConfig.getStage());
    InsiderTracker.sendEvent(InsiderStringKey.foundationStartPage);
    // The system's dialog may be answered after the shopper has left.
    withCameraOnPhones(() => {
      if (navigation.isFocused())
        navigation.navigate('FoundationFinderCameraPage', { ...params, isEmulator: isPlayed });
    });
  }

  const label = I18n.translate('foundationFinder_reminderPage_continue');
  return (
    <FinderScreen isPadded button={{ label, testId: TestIds.foundationBtnContinue, onPress: openScan }}>
      {!!content.SELFIE_REMINDER_BG_IMAGE && (
        <AppImage source={{ uri: content.SELFIE_REMINDER_BG_IMAGE }} style={StyleSheet.absoluteFill} />
      )}
      <AppImage source={FinderImages.portrait()} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        {!!content.SELFIE_REMINDER_STR_1 && (
          <CustomText role="heading" variant="headline" style={styles.centred}>
            {content.SELFIE_REMINDER_STR_1}
          </CustomText>
        )}
        {!!content.SELFIE_REMINDER_STR_2 && (
          <CustomText variant="body" color="textSecondary" style={styles.centred}>
            {content.SELFIE_REMINDER_STR_2}
          </CustomText>
        )}
      </View>
      <Card {...TestIds.testID(TestIds.foundationViewSelfieTips)}>
        {tips.map((tip) => (
          <View key={tip} style={styles.tip}>
            <AppImage source={FinderImages.tipDone()} style={styles.tick} />
            <CustomText variant="body" style={styles.words}>
              {tip}
            </CustomText>
          </View>
        ))}
      </Card>
    </FinderScreen>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1, minHeight: 150 },
  texts: { gap: Spacing.smallest },
  tip: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  tick: { width: 20, height: 20 },
  words: { flex: 1 },
  centred: { textAlign: 'center' },
});
