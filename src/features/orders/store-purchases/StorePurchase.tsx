import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { asList } from '@/basics/as-list';
import { formatDate } from '@/config/language/format-date';
import type { StoreOrder } from '@/records/purchases';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Card } from '@/ui/layout/Card';
import { Divider } from '@/ui/layout/Divider';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonList } from '@/ui/states/Skeleton';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { lookUpProducts } from './requests';
import { SoldProduct } from './SoldProduct';

interface ProductsProps {
  order: StoreOrder;
  reviewedCodes: string[];
}

/** Each open purchase loads its own products, so a late answer cannot be shown for another. */
function Products({ order, reviewedCodes }: ProductsProps) {
  const load = useLoad(() => lookUpProducts(order));
  const lines = asList(order.orders);
  if (load.status === 'failed') return <LoadFailed isFault={load.isFault} onRetry={load.reload} />;
  if (!load.data) return <SkeletonList count={lines.length} />;
  return lines.map((line, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a till may list one product twice
    <Fragment key={index}>
      <Divider />
      <SoldProduct line={line} found={load.data?.[index]} reviewedCodes={reviewedCodes} />
    </Fragment>
  ));
}

/** The date and store of a purchase; pressing it shows the products. */
export function StorePurchase({ isOpen, onPress, ...own }: ProductsProps & { isOpen: boolean; onPress: () => void }) {
  const { salesDate, storeName, code } = own.order;
  return (
    <Card testID="store-purchase">
      <CustomTouchableOpacity aria-expanded={isOpen} onPress={onPress} style={styles.head}>
        <View style={styles.texts}>
          <CustomText variant="bodyStrong">{formatDate(salesDate)}</CustomText>
          <CustomText variant="caption" color="textSecondary">
            {[storeName, code].filter(Boolean).join(' · ')}
          </CustomText>
        </View>
        <AppImage source={isOpen ? Images.icon_arrow_up() : Images.icon_arrow_down()} style={styles.arrow} />
      </CustomTouchableOpacity>
      {isOpen && <Products {...own} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: Spacing.touch, flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  texts: { flex: 1, gap: 2 },
  arrow: { width: Spacing.large, height: Spacing.large },
});
