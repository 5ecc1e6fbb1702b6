import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { copyText } from '@/platform/clipboard';
import { Button } from '@/ui/buttons/Button';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  label: string;
  value: string;
  /** Shown before the value, but not copied. */
  sign?: string;
}

/** A number or a code under its name, with a button that copies it. */
export function CopyRow({ label, value, sign = '' }: Props) {
  async function copy(): Promise<void> {
    const isDone = await copyText(value);
    Toast.show(I18n.translate(isDone ? 'myAccount_info_message_copied' : 'general_default_error_message'), { isDone });
  }
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <CustomText variant="caption" color="textMuted">
          {label}
        </CustomText>
        <CustomText variant="title" selectable shouldUxcamBlur>
          {sign + value}
        </CustomText>
      </View>
      <Button
        kind="secondary"
        isSmall
        icon={Images.icon_member_num_copy()}
        label={I18n.translate('general_copy')}
        onPress={copy}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  texts: { flex: 1 },
});
