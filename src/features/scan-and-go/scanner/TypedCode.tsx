import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/inputs/Input';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { storeLink } from '../page/addresses';

const t = I18n.translate;

/** Replaces the camera if there is none: the number under the code is typed. */
export function TypedCode({
  isScanStore,
  onCode,
}: {
  isScanStore: boolean;
  onCode: (code: string, type: string) => void;
}) {
  const [text, setText] = useState('');
  const code = text.trim();
  const send = () => {
    if (!code) return;
    setText('');
    if (isScanStore) onCode(/^\d+$/.test(code) ? storeLink(code) : code, 'qr');
    else onCode(code, code.length === 13 ? 'ean13' : 'code128');
  };
  return (
    <View style={styles.card}>
      <CustomText variant="caption" color="textSecondary">
        {t('scanAndGo_label_noCamera')}
      </CustomText>
      <Input
        label={t(isScanStore ? 'scanAndGo_label_storeNumber' : 'search_camera_label_barcode_number')}
        value={text}
        inputMode="numeric"
        enterKeyHint="go"
        onChange={setText}
        onSubmitEditing={send}
      />
      <Button label={t(isScanStore ? 'general_continue' : 'scanAndGo_button_add')} disabled={!code} onPress={send} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: Spacing.small,
    margin: Spacing.base,
    marginTop: 72,
    padding: Spacing.base,
    borderRadius: 16,
    backgroundColor: Palette.surface,
  },
});
