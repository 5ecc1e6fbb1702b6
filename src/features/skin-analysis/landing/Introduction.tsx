/*
 * Introduces the skin analysis with a sample face in a scanning viewfinder, and asks for consent
 * before the shopper can go on. The start button reports to both analytics services and opens the
 * disclaimer. Agreeing there reports the consent and calls onAgreed, which is the way forward from
 * this step. The disclaimer is handed to the stage as an overlay, apart from the content that
 * waits for loading.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { catalogueText, useContent } from '../content';
import { measuredFace } from '../stage/face';
import { RunImages } from '../stage/pictures';
import { Stage, StageButton, StageColors, StageFoot, StageLoading } from '../stage/Stage';
import { Viewfinder } from '../stage/Viewfinder';
import { Disclaimer } from './Disclaimer';

/** The first step: an introduction, and the shopper's consent. */
export function Introduction({ onAgreed }: { onAgreed: () => void }) {
  const { isLoaded, text, picture } = useContent('GLOWSCAN_LANDING');
  const [isAsking, setAsking] = useState(false);

  // Reports the start on each press, so a shopper who closes the disclaimer and starts again is
  // counted twice.
  function start() {
    FaEventLog.sendFAEventLog(FaEventName.SL_START);
    InsiderTracker.sendEvent(InsiderStringKey.glowscan_landing, { action: 'N/A' });
    setAsking(true);
  }

  // Reports the consent before handing over to the parent. It leaves isAsking as it is, so the
  // disclaimer isn't closed from here.
  function agree() {
    FaEventLog.sendFAEventLog(FaEventName.SL_CONSENT);
    onAgreed();
  }

  return (
    <Stage
      title={catalogueText('glowscan_landing_header_label')}
      back="close"
      overlay={<Disclaimer isOpen={isAsking} onClose={() => setAsking(false)} onAgree={agree} />}
    >
      {isLoaded ? (
        <>
          <ScrollView contentContainerStyle={styles.grows}>
            <Viewfinder isScanning>
              <AppImage source={measuredFace} resizeMode="cover" style={StyleSheet.absoluteFill} />
            </Viewfinder>
            <View style={styles.words}>
              <AppImage source={picture('icon') ?? RunImages.lab} resizeMode="contain" style={styles.icon} />
              <CustomText role="heading" variant="headline" color="textOnDark" style={styles.centred}>
                {text('subtitle')}
              </CustomText>
              <CustomText variant="body" style={[styles.centred, styles.soft]}>
                {text('description')}
              </CustomText>
            </View>
          </ScrollView>
          <StageFoot>
            <StageButton isMain label={text('startButton')} icon={RunImages.onward} onPress={start} />
          </StageFoot>
        </>
      ) : (
        <StageLoading />
      )}
    </Stage>
  );
}

/**
 * `grows` makes the scrolled content at least as tall as its scroll view, and lets it become
 * longer on a small screen, where it scrolls above the fixed foot.
 */
const styles = StyleSheet.create({
  grows: { flexGrow: 1 },
  words: { alignItems: 'center', gap: Spacing.smaller, paddingHorizontal: Spacing.larger },
  icon: { width: 28, height: 28 },
  centred: { textAlign: 'center' },
  soft: { color: StageColors.softText },
});
