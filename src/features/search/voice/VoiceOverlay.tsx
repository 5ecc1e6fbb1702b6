import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { SPEECHMODE, type SpeechReport } from './speech-mode';

const texts = {
  [SPEECHMODE.PRESSIN_RECORD]: 'search_main_label_slide_up_to_cancel',
  [SPEECHMODE.RESULT_ERROR]: 'search_main_label_cannot_be_recognized',
  [SPEECHMODE.RESULT_CANCEL]: 'search_main_label_release_to_cancel',
};

const WAVE_HEIGHT = 40;
const LOUDEST = 10;

const Waves = ({ levels }: { levels: number[] }) => (
  <View style={styles.waves}>
    {levels.map((level, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the levels move through bars that stay
      <View key={at} style={[styles.wave, { height: Math.min(1, level / LOUDEST) * WAVE_HEIGHT }]} />
    ))}
  </View>
);

/** Shows that the app is listening, and what it has recognised. Touches pass through it. */
export function VoiceOverlay({ report, levels }: { report?: SpeechReport; levels: number[] }) {
  if (!report) return null;
  const { speechMode: mode, speechRecognizedText: phrase } = report;
  // Browsers report no volume.
  const hasWaves = mode === SPEECHMODE.PRESSIN_RECORD && levels.length > 0;
  const icon = mode === SPEECHMODE.RESULT_CANCEL ? Images.icon_return_btn() : Images.icon_speakrecord();
  return (
    <View style={styles.place}>
      <View role="status" style={styles.box}>
        {hasWaves ? (
          <Waves levels={levels} />
        ) : (
          <AppImage source={icon} tintColor={Palette.textOnDark} style={styles.icon} />
        )}
        <CustomText variant="bodyLarge" color="textOnDark" style={styles.text}>
          {mode === SPEECHMODE.RESULT_SUCC ? phrase : I18n.translate(texts[mode])}
        </CustomText>
      </View>
    </View>
  );
}

const side = 0.4 * Theme.deviceWidth;
const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  box: {
    minWidth: side,
    minHeight: side,
    maxWidth: '80%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.small,
    padding: Spacing.base,
    borderRadius: Spacing.rounded.base,
    backgroundColor: Palette.action,
  },
  waves: { height: WAVE_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 1 },
  wave: { width: 2, borderRadius: 1, backgroundColor: Palette.brand },
  icon: { width: WAVE_HEIGHT, height: WAVE_HEIGHT },
  text: { textAlign: 'center' },
});
