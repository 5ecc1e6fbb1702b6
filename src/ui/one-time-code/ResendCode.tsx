import { StyleSheet, View } from 'react-native';
import { formatMinutes } from '@/basics/countdown';
import { I18n } from '@/config/language/i18n';
import { Button } from '../buttons/Button';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { TestIds } from '../test-ids';
import { CustomText } from '../text/CustomText';
import { Palette, Spacing } from '../tokens/design-tokens';

/** What a countdown shows while a new code can't be requested: in its last second 00:00. */
export const waitText = (secondsLeft: number): string => formatMinutes(Math.max(0, secondsLeft - 1));

/** The time until a new code can be requested. */
export function ResendWait({ secondsLeft }: { secondsLeft: number }) {
  const time = waitText(secondsLeft);
  return (
    <View
      accessible
      role="timer"
      aria-label={I18n.translate('oneTimeCode_label_wait', { R1: time })}
      style={styles.pill}
    >
      <AppImage source={Images.icon_time()} tintColor={Palette.textMuted} style={styles.icon} />
      <CustomText variant="bodyStrong" color="textSecondary" style={styles.time}>
        {time}
      </CustomText>
    </View>
  );
}

interface Props {
  /** Off while a request is in progress. */
  canResend: boolean;
  secondsLeft: number;
  onResend: () => void;
}

/** The countdown to a new code, and then the button that requests it. Made for the values of `useOneTimeCode`. */
export function ResendCode({ canResend, secondsLeft, onResend }: Props) {
  if (secondsLeft > 0) return <ResendWait secondsLeft={secondsLeft} />;
  return (
    <View style={styles.centred}>
      <Button
        kind="secondary"
        isSmall
        icon={Images.icon_refresh()}
        label={I18n.translate('sign_up_button_resen_otpcode')}
        isBusy={!canResend}
        testId={TestIds.resendOtp}
        onPress={() => onResend()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignSelf: 'center', minHeight: Spacing.touch, justifyContent: 'center' },
  pill: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smaller,
    minHeight: Spacing.touch,
    paddingHorizontal: Spacing.large,
    borderWidth: 1,
    borderColor: Palette.border,
    borderRadius: Spacing.touch / 2,
  },
  icon: { width: 18, height: 18 },
  time: { minWidth: 42, fontVariant: ['tabular-nums'] },
});
