import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { failedChangeText } from '@/flows/failed-change-text';
import { change } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { Button } from '@/ui/buttons/Button';
import { useBusy } from '@/ui/buttons/use-busy';
import { Chip } from '@/ui/inputs/Chip';
import { Input } from '@/ui/inputs/Input';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { BlockProps } from '../scene/types';

/** The number of a partner's card, which earns points with the order. */
export function SmacModule({ bag }: BlockProps) {
  const saved = bag.cart.externalMemberNumber;
  const [number, setNumber] = useState('');
  const isCorrect = /^\d{16}$/.test(number);

  const [save, isBusy] = useBusy(async () => {
    const outcome = await change((done, failed) =>
      saved
        ? CartActions.deleteExternalMemberNumber({}, done, failed)
        : CartActions.saveExternalMemberNumber({ externalMemberNumber: number }, done, failed),
    );
    if (outcome.kind !== 'done') return Dialogs.showApiError(failedChangeText(outcome.error, ''));
    await bag.actions.reloadMyBagMain();
    // Not before: the saved number arrives with the bag.
    setNumber('');
  });

  return (
    <Card>
      <View style={styles.row}>
        <AppImage source={Images.smacCardIcon()} resizeMode="contain" style={styles.card} />
        <CustomText role="heading" variant="bodyStrong" style={styles.grows}>
          {I18n.translate('checkout_smac_earn_points_in_your_smac_card')}
        </CustomText>
      </View>
      <View style={styles.row}>
        {saved ? (
          <Chip isRemovable isSelected label={saved.replace(/(.{4})(?=.)/g, '$1 ')} onPress={save} />
        ) : (
          <>
            <View style={styles.grows}>
              <Input
                label={I18n.translate('mybag_smac_label_number')}
                keyboardType="number-pad"
                value={number}
                onChange={setNumber}
                error={number && !isCorrect ? I18n.translate('cart_smac_check_fail') : ''}
              />
            </View>
            <Button
              isSmall
              label={I18n.translate('mybag_promotioncentre_button_use')}
              disabled={!isCorrect}
              isBusy={isBusy}
              onPress={save}
            />
          </>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  card: { width: 48, height: 30 },
  grows: { flex: 1 },
});
