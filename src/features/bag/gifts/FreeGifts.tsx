import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { BlockProps } from '../scene/types';
import { GiftTiles } from './GiftTiles';

const { getMessage } = MessageCatalogue;

/** The gifts that the cart has earned. They can be folded away below their number. */
export function FreeGifts({ bag }: BlockProps) {
  const [isOpen, setIsOpen] = useState(true);
  const gifts = bag.cart.gwpPrintMessages ?? [];
  const inStock = gifts.filter(({ gwpMessageEntity }) => gwpMessageEntity?.haveStock).length;
  const chosen = gifts.filter(({ gwpMessageEntity }) => gwpMessageEntity?.selected).length;

  const title =
    inStock > 0
      ? getMessage('cart.checkout.gwpMessage.title').replace('{productcount}', String(inStock))
      : getMessage('cart.checkout.gwpOOS.title');
  const subtitle = inStock > 0 && getMessage('cart.checkout.gwpMessage.subtitle');
  return (
    <Card isList testID="bag-gifts">
      <CustomTouchableOpacity
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={[styles.header, isOpen && styles.open]}
      >
        <AppImage source={Images.tick_white()} style={styles.icon} />
        <View style={styles.texts}>
          <CustomText variant="bodyStrong" color="textOnDark">
            {title}
          </CustomText>
          {!!subtitle && (
            <CustomText variant="caption" color="textOnDark">
              {subtitle}
            </CustomText>
          )}
          <CustomText variant="captionStrong" color="textOnDark">
            {I18n.translate('freegift_tooltips', { x1: chosen, x2: inStock })}
          </CustomText>
        </View>
        <AppImage
          source={isOpen ? Images.plp_arrow_up() : Images.plp_arrow_down()}
          tintColor={Palette.textOnDark}
          style={styles.icon}
        />
      </CustomTouchableOpacity>
      {isOpen && (
        <View style={styles.tiles}>
          <GiftTiles gifts={gifts} target={{ cartCode: bag.cart.code, reload: () => bag.actions.reloadMyBagMain() }} />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    paddingVertical: Spacing.small,
    paddingHorizontal: Spacing.base,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.accent,
  },
  open: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  icon: { width: 20, height: 20 },
  texts: { flex: 1, gap: 2 },
  tiles: { padding: Spacing.small },
});
