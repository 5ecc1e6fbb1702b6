import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { linkedSignIn } from '../biometric/biometric-sign-in';
import { faceIcon } from '../pictures';

/** Repeats the biometric prompt, after the one that opened with the page was closed. */
export function BiometricButton({ onPress }: { onPress(): void }) {
  const signInAs = useAppSelector(linkedSignIn);
  return (
    <View style={styles.box}>
      {signInAs && (
        <CustomText variant="body" style={styles.member}>
          {signInAs}
        </CustomText>
      )}
      <Button kind="secondary" icon={faceIcon} label={I18n.translate('biometric_button_sign_in')} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { gap: Spacing.smaller }, member: { textAlign: 'center' } });
