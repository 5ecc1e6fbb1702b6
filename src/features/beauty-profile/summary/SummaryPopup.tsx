import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { CataloguePicture } from '../page/CataloguePicture';
import { say } from '../page/catalogue';
import type { HighlightedButton } from '../service/profile-actions';
import { BeautyProfileBriefbox, type BriefData } from './BeautyProfileBriefbox';
import { StackTop } from './StackTop';

interface Props {
  /** Null while it is closed. */
  data: { highlightedButton: HighlightedButton } | null;
  shouldClose: () => void;
  shouldGoToGlowscan: () => void;
  /** Null for a test that is done. */
  shouldGoToFoundationFinder: (() => void) | null;
  shouldGoToTintly: (() => void) | null;
}

const brief = (test: string, ground: 'color' | 'briefBackgroundUri'): BriefData => ({
  briefTitle: say(`BP_mainpage_${test}_Title`),
  briefTitleColor: say(`BP_mainpage_${test}_Title_colour`),
  briefIconUri: say(`BP_mainpage_${test}_Icon`),
  [ground]: say(`BP_mainpage_${test}_Background`),
});

/** The three tests of the profile; the one that the pressed entry needs pulses. */
export function SummaryPopup({ data, shouldClose, ...goTo }: Props) {
  // Still shown while the pop-up closes.
  const [latest, setLatest] = useState(data);
  if (data && data !== latest) setLatest(data);
  const boxes = [
    { key: 'glowscan', briefData: brief('glowscan', 'color'), shouldGoTo: goTo.shouldGoToGlowscan },
    { key: 'foundationFinder', briefData: brief('FF', 'color'), shouldGoTo: goTo.shouldGoToFoundationFinder },
    { key: 'tintly', briefData: brief('tintly', 'briefBackgroundUri'), shouldGoTo: goTo.shouldGoToTintly },
  ];
  return (
    <ModalSheet isOpen={!!data} title={say('BP_mainpage_summary_Title')} onClose={shouldClose}>
      <View>
        <StackTop briefDataLength={boxes.length} style={styles.head}>
          <CataloguePicture code="BP_mainpage_summary_icon" style={styles.icon} />
          <CustomText variant="body" style={styles.words}>
            {say('BP_mainpage_summary_subTitle')}
          </CustomText>
        </StackTop>
        {boxes.map(({ key, ...box }, index) => (
          <BeautyProfileBriefbox
            key={key}
            {...box}
            index={index}
            briefDataLength={boxes.length}
            highlighted={key === latest?.highlightedButton}
          />
        ))}
      </View>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 70, flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  icon: { width: 42, height: 42 },
  words: { flex: 1 },
});
