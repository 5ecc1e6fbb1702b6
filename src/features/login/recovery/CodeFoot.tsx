import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { ResendCode } from '@/ui/one-time-code/ResendCode';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { CodeEntry } from './use-code-entry';
import type { RecoveryCode } from './use-recovery-code';

interface Props {
  code: Pick<RecoveryCode, 'canRequest' | 'secondsLeft'>;
  entry: CodeEntry;
  remark: string;
  onResend(): void;
}

/** What is under the boxes of a one-time code. */
export const CodeFoot = ({ code, entry, remark, onResend }: Props) => (
  <View style={styles.foot}>
    {entry.outcome === 'unanswered' && (
      <Button label={I18n.translate('forgetPassword_check_again')} onPress={entry.send} />
    )}
    <ResendCode canResend={code.canRequest} secondsLeft={code.secondsLeft} onResend={onResend} />
    <CustomText variant="caption" color="textMuted" style={styles.remark}>
      {remark}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  foot: { gap: Spacing.base, paddingHorizontal: Spacing.base },
  remark: { textAlign: 'center' },
});
