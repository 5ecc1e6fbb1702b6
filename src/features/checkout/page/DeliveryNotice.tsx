import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { RowProps } from './types';

/** Says above the total why it has changed, until the shopper closes it. */
export const DeliveryNotice = ({ page: { deliveryNotice, actions } }: RowProps) =>
  deliveryNotice ? (
    <View style={styles.notice} testID="delivery-notice">
      <CustomText role="status" variant="caption" style={styles.text}>
        {deliveryNotice}
      </CustomText>
      <Button
        isSmall
        kind="secondary"
        label={I18n.translate('general_ok')}
        onPress={() => actions.mark({ deliveryNotice: undefined })}
      />
    </View>
  ) : null;

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    padding: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.warningTint,
  },
  text: { flex: 1 },
});
