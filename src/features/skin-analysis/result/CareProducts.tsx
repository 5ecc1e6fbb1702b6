import { StyleSheet, View } from 'react-native';
import { EnvConstants } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import type { ProductWsDTO } from '@/records/product';
import type { SkinConcern } from '@/records/skin-analysis';
import { getPDPMarkDownPrice } from '@/rules/product/prices';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { getLabelByConcernCode, getLearnMoreLabel } from '../helper/catalogue';
import { getAnalysisEventName } from '../helper/concern-kinds';
import { openProduct } from './result-events';
import { TwoToneTitle } from './TwoToneTitle';
import { messageOr } from './words';

function CareProduct({ product, eventLabel }: { product: ProductWsDTO & { tags?: string[] }; eventLabel: string }) {
  const { name, masterBrand, defaultVariantCode, code = '', tags } = product;
  const picture = product.images?.[0]?.url;
  const price = product.ovraMarkDownPrice?.value || product.ovraPrice?.value;
  const facts = { eventLabel, item_name: name, item_brand: masterBrand?.name, price: String(price ?? '') };
  return (
    <CustomTouchableOpacity
      role="link"
      testID="careProduct"
      onPress={() => openProduct(defaultVariantCode ?? code, facts)}
      style={styles.card}
    >
      <AppImage
        source={picture ? { uri: EnvConstants.TOLVARY_IMAGE() + picture } : Images.icon_default_square()}
        resizeMode="contain"
        style={styles.picture}
      />
      <CustomText variant="caption" numberOfLines={3} style={styles.name}>
        <CustomText variant="captionStrong">{masterBrand?.name}</CustomText> {name}
      </CustomText>
      {!!tags?.length && (
        <View style={styles.tags}>
          {tags.map((tag) => (
            <Tag key={tag} text={tag} tone="outline" />
          ))}
        </View>
      )}
      <CustomText variant="heading" color={getPDPMarkDownPrice(product) ? 'price' : 'text'}>
        {`${product.ovraPrice?.currencyIso ?? ''}${price ?? ''}`}
      </CustomText>
      <CustomText variant="captionStrong" color="accent">
        {getLearnMoreLabel()}
      </CustomText>
    </CustomTouchableOpacity>
  );
}

export function CareProducts({ concern, products }: { concern: SkinConcern; products: ProductWsDTO[] }) {
  if (products.length === 0) return null;
  return (
    <>
      <TwoToneTitle
        plain={messageOr('glowscan_care_products_for', I18n.translate('skinResult_products_title'))}
        marked={getLabelByConcernCode(concern.concernCode)}
      />
      <SideScroll style={styles.strip} contentContainerStyle={styles.row}>
        {products.map((product, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a promotion may name a product twice
          <CareProduct key={at} product={product} eventLabel={getAnalysisEventName(concern.concernCode)} />
        ))}
      </SideScroll>
    </>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -Spacing.base },
  row: { paddingHorizontal: Spacing.base, gap: Spacing.smaller },
  card: {
    width: 148,
    gap: Spacing.smallest,
    padding: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  picture: { width: '100%', aspectRatio: 1, borderRadius: Spacing.rounded.tiny },
  name: { flexGrow: 1 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smallest },
});
