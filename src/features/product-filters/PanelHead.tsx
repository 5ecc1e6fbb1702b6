/*
 * Draws the top row of a filter panel, with its title on the left and a closing cross on the
 * right. It holds no state: a press on the cross just calls onClose.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { IconButton } from '@/ui/buttons/IconButton';
import { useTopInset } from '@/ui/layout/use-insets';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

/** A filter panel's title and its cross, below the phone's status bar. */
export function PanelHead({ title, onClose }: { title: string; onClose: () => void }) {
  // The inset comes from a hook called inside the style, so this element must be rendered
  // unconditionally.
  return (
    <View style={[styles.head, { paddingTop: useTopInset() + Spacing.smallest }]}>
      <CustomText role="heading" variant="heading" numberOfLines={1} style={styles.title}>
        {title}
      </CustomText>
      <IconButton icon={Images.icon_close()} label={I18n.translate('ui_button_close')} onPress={onClose} />
    </View>
  );
}

/**
 * The more specific paddings win over the general one. The title takes all the free width, which
 * keeps the cross at the edge and cuts a long title to one line.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: Spacing.smallest,
    paddingLeft: Spacing.base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.divider,
  },
  title: { flex: 1 },
});
