import { StyleSheet, View } from 'react-native';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import type { ProductWsDTO } from '@/records/product';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { IconButton } from '@/ui/buttons/IconButton';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { ProductPrice } from '../parts/ProductPrice';
import { openProduct, productPicture, profileList } from '../parts/product-link';

interface Props {
  /** Missing while they load. */
  products: (ProductWsDTO | undefined)[] | undefined;
  selected: number;
  onSelect: (index: number) => void;
}

const mod = (a: number, n: number) => ((a % n) + n) % n;

/** The product of the chosen colour, between arrows that loop. */
export function TintlyCarousel({ products = [], selected, onSelect }: Props) {
  const product = products[selected];
  const arrow = (step: -1 | 1) =>
    products.length > 1 && (
      <IconButton
        icon={step < 0 ? Images.icon_left() : Images.icon_right()}
        label={I18n.translate(step < 0 ? 'profileCards_previousColour' : 'profileCards_nextColour')}
        onPress={() => onSelect(mod(selected + step, products.length))}
        style={styles.arrow}
      />
    );
  return (
    <View style={styles.row}>
      {arrow(-1)}
      <View style={styles.slot}>
        {product && (
          <CustomTouchableOpacity
            role="link"
            onPress={() => openProduct(product, selected, profileList(FaEventName.BEAUTY_PROFILE_TINTLY))}
            style={styles.product}
          >
            <AppImage
              source={productPicture(product)}
              aria-label={product.name}
              resizeMode="contain"
              style={styles.picture}
            />
            <ProductPrice product={product} showsFormer />
          </CustomTouchableOpacity>
        )}
      </View>
      {arrow(1)}
    </View>
  );
}

const WIDTH = Theme.zeplinSize(104);
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  arrow: { width: Theme.zeplinSize(26) },
  slot: { width: WIDTH, minHeight: WIDTH + 48, justifyContent: 'center' },
  product: {
    alignItems: 'center',
    gap: Spacing.smallest,
    padding: Spacing.smaller,
    borderRadius: Spacing.base,
    backgroundColor: Palette.surface,
    boxShadow: '0 4px 12px rgba(120, 20, 60, 0.12)',
  },
  picture: { width: '100%', aspectRatio: 1, borderRadius: Spacing.rounded.smaller },
});
