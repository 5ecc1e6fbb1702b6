import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

/** The cart could not be loaded again: what the page shows may be outdated. */
export const OutdatedBand = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.band}>
    <CustomText role="alert" variant="caption" style={styles.text}>
      {I18n.translate('checkout_main_label_outdated')}
    </CustomText>
    <Button isSmall kind="secondary" label={I18n.translate('checkout_main_button_reload')} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    paddingHorizontal: Spacing.base,
    paddingVertical: Spacing.smaller,
    backgroundColor: Palette.warningTint,
  },
  text: { flex: 1 },
});
