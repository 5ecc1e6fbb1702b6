import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { mobileNumberOf } from '@/config/mobile-number';
import { Button } from '@/ui/buttons/Button';
import { useBusy } from '@/ui/buttons/use-busy';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { Input } from '@/ui/inputs/Input';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, TextStyles } from '@/ui/tokens/design-tokens';
import type { Sheet } from '../types';

const tagsStyles = { p: TextStyles.body, font: { color: Palette.error } };

/** OVO sends its request to the app on a phone, and needs that phone's number. */
export function OvoBanner({ onApply }: { onApply: Sheet['checkOvoNumber'] }) {
  const [number, setNumber] = useState('');
  const [error, setError] = useState<string>();
  const [apply, isBusy] = useBusy(async () => {
    if (number) setError(await onApply(number));
  });

  return (
    <View style={styles.banner}>
      <CustomText variant="bodyStrong">{I18n.translate('checkout_main_ovoPayment_enterMobileNumber_label')}</CustomText>
      <Input
        label={I18n.translate('checkout_main_ovoPayment_enterMobileNumber_placeholder_label')}
        // On a small screen the field would be out of view.
        autoFocus
        clean={(typed) => mobileNumberOf(typed, '+62')}
        inputMode="numeric"
        returnKeyType="done"
        value={number}
        error={error}
        onChange={(text) => {
          setNumber(text);
          setError(undefined);
        }}
        onSubmitEditing={apply}
        rightButton={
          <Button
            isSmall
            label={I18n.translate('checkout_main_ovoPayment_enterMobileNumber_apply_label')}
            disabled={!number}
            isBusy={isBusy}
            onPress={apply}
          />
        }
      />
      <CustomText variant="bodyStrong">
        {I18n.translate('checkout_main_ovoPayment_how_to_make_payment_title_label')}
      </CustomText>
      <HtmlContentView
        source={I18n.translate('checkout_main_ovoPayment_how_to_make_payment_desc_label')}
        tagsStyles={tagsStyles}
        isRedemptionCentre
      />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { paddingHorizontal: Spacing.base, paddingBottom: Spacing.base, gap: Spacing.smaller },
});
