import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { WeatherRing } from '../animations/WeatherRing';
import { say } from '../page/catalogue';

interface Props {
  isVisible: boolean;
  /** A colour, in capitals. */
  skinTone: string | undefined;
  skinToneLevel: string;
  weatherTheme: number | undefined;
  shouldClose: () => void;
}

/** The levels, from 1. */
const scale = ['#F8E0CC', '#EFCBAB', '#DFB38E', '#C48E63', '#96623F', '#5F3D28'];

/** The member's skin tone, and where it lies between fair and deep. */
export function SkinTonePopup({ isVisible, skinTone, skinToneLevel, weatherTheme, shouldClose }: Props) {
  const level = Number(skinToneLevel) || 0;
  return (
    <ModalSheet isOpen={isVisible} title={I18n.translate('beautyProfile_tone_title')} onClose={shouldClose}>
      <View style={[styles.panel, { backgroundColor: skinTone || Palette.fill }]}>
        <WeatherRing weatherTheme={weatherTheme} value={level / scale.length} label={skinToneLevel || '- -'} />
      </View>
      <View style={styles.words}>
        <CustomText variant="headline">{say(`BP_SKIN_LEVEL_${skinToneLevel}`, '- -')}</CustomText>
        <View aria-hidden style={styles.scale}>
          {scale.map((backgroundColor, at) => (
            <View key={backgroundColor} style={[styles.tone, { backgroundColor }, at + 1 === level && styles.own]} />
          ))}
        </View>
        <CustomText variant="body" color="textSecondary" style={styles.centred}>
          {I18n.translate('beautyProfile_tone_text')}
        </CustomText>
      </View>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  panel: { padding: Spacing.base, alignItems: 'center', borderRadius: Spacing.rounded.base },
  words: { alignItems: 'center', gap: Spacing.smaller },
  scale: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  tone: { width: 28, height: 28, borderRadius: 20 },
  own: {
    width: 40,
    height: 40,
    borderWidth: 3,
    borderColor: Palette.surface,
    boxShadow: `0 0 0 2px ${Palette.accent}`,
  },
  centred: { textAlign: 'center' },
});
