import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import type { DeliveryEstimate } from '@/records/cart';
import type { PaymentDeliveryOption } from '@/records/product';
import { getEstimatedDeliverySubTitle, shownDeliveryMethod } from '@/rules/bag/delivery-names';
import { formattedEstimatedDeliveryTime } from '@/rules/bag/delivery-times';
import { ProductUtils } from '@/rules/product/product-utils';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Spacing } from '@/ui/tokens/design-tokens';
import { estimateFor, sortBySequence } from '../blocks/delivery/delivery-rules';

async function loadEstimates(): Promise<DeliveryEstimate[]> {
  if (!BuConfigFlags.isEnableDisplayEstimatedDelivery()) return [];
  const answer = await ask((done, failed) => CartActions.getEstimatedDeliveryTime({ isList: true }, done, failed));
  return Array.isArray(answer) ? answer.filter(Boolean) : [];
}

interface MethodProps {
  method: PaymentDeliveryOption;
  estimate?: DeliveryEstimate;
  preOrderDeliveryDate?: string;
}

function Method({ method, estimate, preOrderDeliveryDate }: MethodProps) {
  const { region, language } = useAppSelector((state) => state.store);
  const dates = formattedEstimatedDeliveryTime(
    estimate?.startDate,
    estimate?.endDate,
    { preOrderDeliveryDate },
    region,
    language,
  ).trim();
  return (
    <View role="listitem" style={styles.method}>
      <AppImage source={{ uri: method.image }} resizeMode="contain" style={styles.icon} />
      <View style={styles.texts}>
        <View style={styles.name}>
          <CustomText variant="bodyStrong">{shownDeliveryMethod(method.title)}</CustomText>
          {method.mapToKey === 'SF_LOCKER' && (
            <Tag text={I18n.translate('pdp_deliveryTime_newTag_title')} tone="offer" />
          )}
        </View>
        <CustomText variant="body" color="textSecondary">
          {method.displayText}
        </CustomText>
        {!!dates && (
          <CustomText variant="caption" color="accent">
            {getEstimatedDeliverySubTitle(ProductUtils.getCurrentDeliveryMode(method))}
            {I18n.translate('pdp_delivery_detail_estimated_time_symbol')}
            {dates}
          </CustomText>
        )}
      </View>
    </View>
  );
}

/** The delivery methods of a product. The estimated dates are optional. */
export default function PdpDeliveryTimePage({ route }: ScreenProps<'PdpDeliveryTimePage'>) {
  const { paymentDeliveryData, product, preOrderDeliveryDate } = route.params ?? {};
  const region = useAppSelector((state) => state.store.region);
  const isExpressMode = useAppSelector((state) => state.cart.isExpressMode);
  // The product page below goes on loading.
  const { paymentDeliveryList, pdpInitDone } = useAppSelector((state) => state.pdp);
  const isWaiting = product && !paymentDeliveryList && !pdpInitDone;
  const found = paymentDeliveryData ?? ProductUtils.getProductDeliveryMethod(product, paymentDeliveryList, region);
  const methods = sortBySequence(Object.values(found));
  const { data: estimates = [], reload } = useLoad(loadEstimates);
  return (
    <Screen
      title={I18n.translate('pdp_deliveryTime_title')}
      isPadded
      load={{ status: isWaiting ? 'loading' : 'ready', reload }}
      isEmpty={methods.length === 0}
      empty={{ title: I18n.translate('pdp_details_empty') }}
    >
      <View role="list" style={styles.list}>
        {methods.map((method, at) => (
          <Method
            // biome-ignore lint/suspicious/noArrayIndexKey: a method is listed once for each of its zones
            key={at}
            method={method}
            estimate={isExpressMode ? undefined : estimateFor(method, estimates)}
            preOrderDeliveryDate={preOrderDeliveryDate}
          />
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { gap: Spacing.larger },
  method: { flexDirection: 'row', gap: Spacing.small },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacing.smaller },
});
