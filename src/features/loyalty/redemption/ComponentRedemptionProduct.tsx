import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { useServerNow } from '@/config/use-server-now';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { Points, pointsLabel } from '../points/Points';
import { deadlineOf, pointsOf, statusOf } from './reward-rules';
import { StatusTag, statusText } from './StatusTag';

interface Props {
  item: ProductWsDTO;
  width: number;
}

/** The tile of a product that can be redeemed for points. */
export const ComponentRedemptionProduct = memo(function ComponentRedemptionProduct({ item, width }: Props) {
  const topTen = useAppSelector(({ cart }) => cart.top10OrderedMemberRedemptionProducts);
  const status = statusOf(item, topTen);
  const points = pointsOf(item);
  const deadline = deadlineOf(item, new Date(useServerNow()));
  const [brand, name] = [ProductUtils.getPDPBrandName(item), ProductUtils.getPDPProductName(item)];
  const open = () =>
    NavigationService.push('RedemptionCentreDetail', {
      productCode: item.code ?? '',
      variantCode: item.defaultVariantCode,
    });
  return (
    <CustomTouchableOpacity
      role="link"
      aria-label={[`${brand} ${name}`, points && pointsLabel(points), statusText(status)].filter(Boolean).join(', ')}
      onPress={open}
      style={[styles.tile, { width }]}
    >
      <AppImage
        source={{ uri: ProductUtils.getPDPProductCoverImage(item) }}
        resizeMode="contain"
        style={[styles.picture, status === 'outOfStock' && styles.soldOut]}
      />
      <StatusTag status={status} style={styles.tag} />
      <View style={styles.names}>
        <CustomText variant="captionStrong" numberOfLines={1}>
          {brand}
        </CustomText>
        <CustomText variant="caption" color="textSecondary" numberOfLines={2}>
          {name}
        </CustomText>
        {deadline && (
          <CustomText variant="tag" color="textMuted">
            {I18n.translate('redemptionProduct_label_redemptionTill', { R1: deadline.date })}
          </CustomText>
        )}
      </View>
      {!!points && <Points points={points} variant="heading" color={status === 'outOfStock' ? 'textMuted' : 'price'} />}
    </CustomTouchableOpacity>
  );
});

const styles = StyleSheet.create({
  tile: {
    padding: Spacing.smaller,
    gap: Spacing.smaller,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  picture: { width: '100%', aspectRatio: 1, borderRadius: Spacing.rounded.tiny },
  soldOut: { opacity: 0.5 },
  tag: { position: 'absolute', top: Spacing.smaller, left: Spacing.smaller },
  names: { flexGrow: 1 },
});
