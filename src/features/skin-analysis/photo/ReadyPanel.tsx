/*
 * Confirms that a photo was accepted and offers to continue or to take another. It holds no state:
 * the words, both actions and the busy state come from the parent.
 */
import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { RunImages } from '../stage/pictures';
import { StageButton } from '../stage/Stage';

interface Props {
  /** From the content record "GLOWSCAN_PHOTO_MODULE". */
  text: (field: string) => string;
  /**
   * Not available during isRetaking: the button then gets no handler, so the shopper can't go on
   * with a photo that is being replaced.
   */
  onContinue: () => void;
  onRetake: () => void;
  /** Another photo is loading. */
  isRetaking?: boolean;
}

/** Under an accepted photo: buttons for the questions and for another photo. */
export const ReadyPanel = ({ text, onContinue, onRetake, isRetaking }: Props) => (
  <>
    <View role="status" style={styles.ready}>
      <AppImage source={RunImages.passed} style={styles.tick} />
      <CustomText variant="title" color="textOnDark">
        {text('photoConfirmOk')}
      </CustomText>
    </View>
    <StageButton
      isMain
      label={text('photoConfirmContinueButton')}
      icon={RunImages.onward}
      onPress={isRetaking ? undefined : onContinue}
    />
    <StageButton label={text('photoConfirmRetake')} icon={RunImages.again} isBusy={isRetaking} onPress={onRetake} />
  </>
);

/**
 * Centres the tick and the words together, as one group above the buttons.
 */
const styles = StyleSheet.create({
  ready: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.smaller,
    marginBottom: Spacing.smallest,
  },
  tick: { width: 26, height: 26 },
});
