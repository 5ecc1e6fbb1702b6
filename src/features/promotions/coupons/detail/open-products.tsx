import { StyleSheet, View } from 'react-native';
import { DeepLink } from '@/navigation/deep-link';
import { NavigationService } from '@/navigation/navigation-service';
import type { GrabCouponVoucher } from '@/records/coupon';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { Coupon } from '../card/Coupon';
import type { CouponProducts } from './coupon-products';

/** Opens the products of a coupon, with its card above them. */
export function openProducts(voucher: GrabCouponVoucher, products: CouponProducts): void {
  const couponHeader = (
    <View style={styles.header}>
      <Coupon voucher={voucher} fromPage="CouponPLP" isDisplayGrabButton />
    </View>
  );
  if ('list' in products) NavigationService.push('GeneralProductListPage', { ...products.list, couponHeader });
  else DeepLink.follow(products.link, { options: { couponHeader } });
}

const styles = StyleSheet.create({ header: { padding: Spacing.base, backgroundColor: Palette.page } });
