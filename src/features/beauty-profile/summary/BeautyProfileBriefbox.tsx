import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { AppImage } from '@/ui/media/AppImage';
import { LoopingView } from '@/ui/media/LoopingView';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { CataloguePicture } from '../page/CataloguePicture';
import { say } from '../page/catalogue';

export interface BriefData {
  briefTitle: string;
  briefTitleColor: string;
  briefIconUri: string;
  color?: string;
  briefBackgroundUri?: string;
}

interface Props {
  briefData: BriefData;
  /** Replaces the catalogue's text of the button. */
  label?: string;
  index: number;
  briefDataLength: number;
  highlighted: boolean;
  /** Null for a test that is done. */
  shouldGoTo: (() => void) | null;
}

/** How much of a box is covered by the one above. */
const OVERLAP = 30;

const growing = [
  [0, 0],
  [0.1, 0.6],
  [0.2, 0.9],
  [0.4, 1.12],
  [1, 1.2],
] as const;
const fading = [
  [0, 0.7],
  [0.6, 0.66],
  [0.8, 0.53],
  [1, 0],
] as const;

const PulsingRing = () => (
  <LoopingView property="opacity" frames={fading} duration={1010} testID="pulsingRing" style={StyleSheet.absoluteFill}>
    <LoopingView property="scale" frames={growing} duration={1010} style={[StyleSheet.absoluteFill, styles.ring]} />
  </LoopingView>
);

/** One test in a stack of tests, with its button or the mark that it is done. */
export function BeautyProfileBriefbox(props: Props) {
  const { briefData, index, briefDataLength, highlighted, shouldGoTo } = props;
  const { briefTitle, briefTitleColor, briefIconUri, color, briefBackgroundUri } = briefData;
  const label = props.label || say('BP_mainpage_button_Text');
  return (
    <View style={[styles.box, { backgroundColor: color || Palette.fill, zIndex: briefDataLength + 1 - index }]}>
      {!!briefBackgroundUri && <AppImage source={{ uri: briefBackgroundUri }} style={StyleSheet.absoluteFill} />}
      {!!briefIconUri && <AppImage source={{ uri: briefIconUri }} resizeMode="contain" style={styles.icon} />}
      <CustomText variant="bodyStrong" style={[styles.title, { color: briefTitleColor || Palette.text }]}>
        {briefTitle}
      </CustomText>
      <View style={styles.action}>
        {shouldGoTo && highlighted && <PulsingRing />}
        {shouldGoTo ? (
          <Button
            kind="secondary"
            isSmall
            label={label}
            aria-label={`${label}, ${briefTitle}`}
            onPress={shouldGoTo}
            style={[styles.button, highlighted && styles.highlighted]}
          />
        ) : (
          <CataloguePicture
            code="BP_mainpage_played_Icon"
            aria-label={I18n.translate('myAccount_control_label_testTaken')}
            style={styles.done}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 97,
    marginTop: -OVERLAP,
    paddingTop: OVERLAP,
    paddingHorizontal: Spacing.base,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    overflow: 'hidden',
    borderRadius: 15,
  },
  icon: { width: 42, height: 42 },
  title: { flex: 1 },
  action: { minWidth: 74 },
  button: { borderColor: Palette.surface, backgroundColor: Palette.surface },
  highlighted: { borderColor: 'rgba(143, 218, 255, 1)' },
  ring: { borderRadius: 17, backgroundColor: 'rgba(210, 239, 251, 1)' },
  done: { width: 28, height: 28, alignSelf: 'center' },
});
