import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Theme } from '@/ui/tokens/design-tokens';
import { ProfileCard } from '../ProfileCard';
import { openProduct, productPicture, profileList } from '../parts/product-link';
import { Strip } from '../parts/Strip';
import type { CardProps } from '../types';

const list = profileList('BeautyProfile_Favourited');

/** One product of each of the member's favourite brands. Without any there is no card. */
export function RecentlyFavourited({ own: { favourites = [] } }: CardProps) {
  if (favourites.length === 0) return null;
  return (
    <ProfileCard testID="favourites-card" title={I18n.translate('profileCards_favourites')}>
      <Strip>
        {favourites.map((product, index) => (
          <CustomTouchableOpacity
            key={product.code}
            role="link"
            onPress={() => openProduct(product, index, list)}
            style={styles.brand}
          >
            <View style={styles.ring}>
              <AppImage source={productPicture(product)} resizeMode="cover" style={styles.picture} />
            </View>
            <CustomText variant="captionStrong" numberOfLines={1}>
              {ProductUtils.getPDPBrandName(product)}
            </CustomText>
            <CustomText variant="caption" color="textSecondary" numberOfLines={2} style={styles.name}>
              {product.name}
            </CustomText>
          </CustomTouchableOpacity>
        ))}
      </Strip>
    </ProfileCard>
  );
}

const SIDE = Theme.zeplinSize(76);
const styles = StyleSheet.create({
  // This width cuts off a brand at the end of the strip, as a hint that it scrolls.
  brand: { width: Theme.zeplinSize(116), alignItems: 'center' },
  ring: { marginBottom: 6, padding: 3, borderWidth: 2, borderColor: Palette.brand, borderRadius: SIDE },
  picture: { width: SIDE, height: SIDE, borderRadius: SIDE / 2 },
  name: { textAlign: 'center' },
});
