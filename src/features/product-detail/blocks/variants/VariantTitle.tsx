import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  titleKey: string;
  /** The name of the current variant. */
  name?: string;
  /** Another variant is loading. */
  isBusy: boolean;
}

export const VariantTitle = ({ titleKey, name, isBusy }: Props) => (
  <View style={styles.line}>
    <CustomText variant="bodyStrong">{I18n.translate(titleKey)}</CustomText>
    <CustomText variant="body" color="accent" numberOfLines={1} style={styles.name}>
      {name}
    </CustomText>
    {isBusy && <ActivityIndicator aria-label={I18n.translate('ui_label_loading')} color={Palette.accent} />}
  </View>
);

const styles = StyleSheet.create({
  line: {
    minHeight: 24,
    marginBottom: Spacing.smaller,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
  },
  name: { flexShrink: 1 },
});
