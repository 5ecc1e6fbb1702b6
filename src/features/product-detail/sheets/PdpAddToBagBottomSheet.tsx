import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import type { ButtonProps } from '@/ui/buttons/Button';
import { Divider } from '@/ui/layout/Divider';
import { AppImage } from '@/ui/media/AppImage';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { VariantPrice } from '../blocks/price/VariantPrice';
import { SizeChips } from '../blocks/variants/SizeChips';
import { Swatch } from '../blocks/variants/Swatch';
import { VariantTitle } from '../blocks/variants/VariantTitle';
import type { BlockProps } from '../page/types';
import { choicesOf, variantKindOf } from '../page/variants';

interface Props extends BlockProps {
  isOpen: boolean;
  button: ButtonProps;
  onClose: () => void;
}

/** Asks for the size or colour before the product is added to the bag. The page behind it follows the choice. */
export function PdpAddToBagBottomSheet({ page, isOpen, button, onClose }: Props) {
  const isNewLayout = Boolean(BuConfigFlags.isColourVariantOptionSelectionEnabled());
  const title = ProductUtils.getPDPProductName(page.variant);
  return (
    <ModalSheet isOpen={isOpen} title={title} button={button} onClose={onClose}>
      {isNewLayout && <PriceRow variant={page.variant} />}
      {isNewLayout && <Divider />}
      {variantKindOf(page) === 'COLOR' ? (
        <Colours page={page} isNewLayout={isNewLayout} />
      ) : (
        <View>
          <VariantTitle titleKey="pdp_label_size" isBusy={Boolean(page.pendingVariantCode)} />
          <SizeChips page={page} />
        </View>
      )}
    </ModalSheet>
  );
}

function PriceRow({ variant }: { variant: ProductWsDTO }) {
  return (
    <View style={styles.priceRow}>
      <AppImage source={{ uri: ProductUtils.getPDPProductCoverImage(variant) }} style={styles.picture} />
      <View style={styles.fills}>
        <CustomText variant="caption" color="textSecondary">
          {I18n.translate('pdp_bottomsheet_price')}
        </CustomText>
        <VariantPrice variant={variant} />
      </View>
    </View>
  );
}

/** Unlike on the page, a sold-out colour can be selected here, to be notified about it. */
function Colours({ page, isNewLayout }: BlockProps & { isNewLayout: boolean }) {
  const choices = choicesOf(page);
  const shown = choices.find(({ code }) => code === page.variantCode);
  const name = isNewLayout ? shown?.name : undefined;
  return (
    <View>
      <VariantTitle titleKey="pdp_label_color" name={name} isBusy={Boolean(page.pendingVariantCode)} />
      <View role="radiogroup" aria-label={I18n.translate('pdp_label_color')} style={styles.swatches}>
        {choices.map((choice) => (
          <Swatch
            key={choice.code}
            choice={choice}
            isSelected={choice === shown}
            isCrossedOut={isNewLayout && choice.isSoldOut}
            onPress={page.actions.chooseVariant}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fills: { flex: 1 },
  priceRow: { flexDirection: 'row', alignItems: 'center', gap: Spacing.base },
  picture: { width: 72, height: 72, borderRadius: Spacing.rounded.tiny },
  swatches: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.small },
});
