import { StyleSheet, View } from 'react-native';
import { asList } from '@/basics/as-list';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { UXCam } from '@/platform/uxcam';
import type { OrderRecord } from '@/records/order';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Divider } from '@/ui/layout/Divider';
import { AppImage } from '@/ui/media/AppImage';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useLoad } from '@/ui/states/page-load';
import { Skeleton, SkeletonBox } from '@/ui/states/Skeleton';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';

async function loadPictures(orderId: string): Promise<{ url: string }[]> {
  const answer = await ask((getOrderPrescriptionSuccess, getOrderPrescriptionFailure) =>
    CartActions.getOrderPrescription({ orderId, getOrderPrescriptionSuccess, getOrderPrescriptionFailure }),
  );
  return asList(answer?.prescription).map(({ type, data }) => ({ url: `data:${type};base64,${data}` }));
}

/** The pictures of the prescription that came with an order. */
export function PrescriptionDataModule({ order }: { order: OrderRecord }) {
  const orderId = Order.getOrderCodeWithDisplayCode(order) ?? '';
  const { status, data: pictures, reload } = useLoad(() => loadPictures(orderId), orderId);
  if (pictures?.length === 0) return null;
  return (
    <>
      <Divider />
      <CustomText variant="bodyStrong">{I18n.translate('orderHistory_detail_label_prescriptionImages')}</CustomText>
      {status === 'failed' && <LoadFailed onRetry={reload} />}
      <View ref={UXCam.occludeSensitiveView} collapsable={false} style={styles.row}>
        {status === 'loading' && (
          <Skeleton>
            <SkeletonBox width={SIDE} height={SIDE} />
          </Skeleton>
        )}
        {pictures?.map(({ url }, currentPage) => (
          <CustomTouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: the pictures have no ids, and their order never changes
            key={currentPage}
            aria-label={I18n.translate('orderHistory_detail_button_prescriptionImage', { R1: currentPage + 1 })}
            onPress={() => NavigationService.navigate('ImageEnlargePage', { productImageData: pictures, currentPage })}
          >
            <AppImage source={{ uri: url }} webp={false} style={styles.picture} />
          </CustomTouchableOpacity>
        ))}
      </View>
    </>
  );
}

const SIDE = Theme.deviceWidth / 5;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smaller },
  picture: {
    width: SIDE,
    height: SIDE,
    borderWidth: 1,
    borderColor: Palette.divider,
    borderRadius: Spacing.rounded.tiny,
  },
});
