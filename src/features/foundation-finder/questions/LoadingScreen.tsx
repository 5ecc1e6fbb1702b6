/*
 * Presents the waiting page: a picture, translated lines of text and loading dots, centred in the
 * finder's screen frame. It holds no state and starts no work; the caller decides when it appears
 * and supplies the back action. The lines share one polite live region, so a screen reader does
 * not interrupt itself for them.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { AppImage } from '@/ui/media/AppImage';
import { LoadingDots } from '@/ui/states/LoadingDots';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { FinderColors } from '../look/colors';
import { FinderScreen } from '../look/FinderScreen';
import { FinderImages } from '../look/pictures';

/**
 * Each entry is both the translation key and the React key of its line, so the entries must stay
 * distinct.
 */
const lines = [
  'foundationFinder_loadingScreen_text_1',
  'foundationFinder_loadingScreen_text_2',
  'foundationFinder_loadingScreen_text_3',
];

/** Shown while the shades are determined. */
export const LoadingScreen = ({ onBack }: { onBack: () => void }) => (
  <FinderScreen color={FinderColors.landing} onBack={onBack} isPadded contentStyle={styles.middle}>
    <AppImage source={FinderImages.landing()} resizeMode="contain" style={styles.picture} />
    <View aria-live="polite" style={styles.lines}>
      {lines.map((key) => (
        <CustomText key={key} variant="title" style={styles.line}>
          {I18n.translate(key)}
        </CustomText>
      ))}
    </View>
    <LoadingDots style={styles.dots} />
  </FinderScreen>
);

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: 260, height: 200 },
  lines: { gap: Spacing.smallest },
  line: { textAlign: 'center' },
  dots: { width: 64, height: 40 },
});
