import { StyleSheet, View } from 'react-native';
import { EnvConstants } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { labelled } from '@/config/language/punctuation';
import type { GwpPrintMessage } from '@/records/cart';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CheckMark } from '@/ui/inputs/Checkbox';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

/** A gift to choose or remove. A sold-out one can be neither. */
export function GiftTile({ gift, onPress }: { gift: GwpPrintMessage; onPress: () => void }) {
  const { product, haveStock, selected = false, quantity = 1 } = gift.gwpMessageEntity ?? {};
  const url = product?.images?.[0]?.url;
  const brand = product?.masterBrand?.name;
  const state = selected ? 'checkout_gwpMessage_added_button_text' : 'checkout_gwpMessage_add_button_text';
  return (
    <CustomTouchableOpacity
      role="checkbox"
      aria-checked={selected}
      disabled={!haveStock}
      onPress={onPress}
      style={[styles.tile, selected && styles.chosen]}
    >
      <AppImage
        source={url ? { uri: EnvConstants.TOLVARY_IMAGE() + url } : Images.icon_default_square()}
        resizeMode="contain"
        style={[styles.picture, !haveStock && styles.out]}
      />
      <View style={styles.texts}>
        {!!brand && (
          <CustomText variant="captionStrong" numberOfLines={3}>
            {brand}
          </CustomText>
        )}
        <CustomText variant="caption" numberOfLines={3}>
          {product?.name}
        </CustomText>
        <CustomText variant="caption" color={haveStock ? 'textSecondary' : 'error'}>
          {haveStock
            ? labelled(MessageCatalogue.getMessage('cart.checkout.gwpMessage.qty'), String(quantity))
            : I18n.translate('freegift_oos_hint_plus')}
        </CustomText>
      </View>
      {haveStock && (
        <View style={styles.state}>
          <CheckMark isChecked={selected} />
          <CustomText variant="tag" color="accent">
            {I18n.translate(state)}
          </CustomText>
        </View>
      )}
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    padding: Spacing.smaller,
    borderWidth: 1,
    borderColor: Palette.divider,
    borderRadius: Spacing.rounded.small,
  },
  chosen: { borderColor: Palette.accent, backgroundColor: Palette.accentTint },
  picture: { width: 56, height: 56, borderRadius: 8 },
  out: { opacity: 0.4 },
  texts: { flex: 1 },
  state: { minWidth: Spacing.touch, alignItems: 'center', gap: 2 },
});
