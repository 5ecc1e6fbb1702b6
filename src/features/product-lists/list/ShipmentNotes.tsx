import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { DeliveryBatchType, OrderEntryWsDTO } from '@/records/cart';
import { PlpUtils } from '@/rules/product-list/list-helpers';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

const colours: Partial<Record<number, { box: string; icon: string }>> = {
  1: { box: Colors.aqua, icon: Colors.tolvarGreen },
  2: { box: Colors.lightKhaki, icon: Colors.gold },
  3: { box: Colors.pink, icon: Colors.strongPink },
};

/** In which of several shipments from abroad a line of a bag or an order travels. */
export function BatchDeliverView({ entry, shipment }: { entry: OrderEntryWsDTO; shipment?: number | null }) {
  const text = PlpUtils.getBatchDeliverMessage(shipment, entry.deliveryBatchType);
  if (text === undefined) return null;
  const { box, icon } = colours[shipment ?? 0] ?? {};
  return (
    <View style={styles.line}>
      <View style={[styles.icon, { backgroundColor: icon }]} />
      <CustomText style={[styles.text, { backgroundColor: box }]}>{text}</CustomText>
    </View>
  );
}

/**
 * Says that a line ships from Macau.
 * @public
 */
export function ProductShipFromMacauView({ batchType }: { batchType?: DeliveryBatchType }) {
  if (batchType !== 'MO_SHIPMENT') return null;
  const text = MessageCatalogue.getMessage('mybag.batchDelivery.productShipFromMacau');
  return (
    <View style={styles.line}>
      <CustomText style={styles.note}>
        {text || I18n.translate('pdp_label_crossBorder_delivery_macau_china')}
      </CustomText>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', marginTop: zeplinSize(5) },
  icon: { width: zeplinSize(8), height: zeplinSize(8), marginRight: zeplinSize(6), borderRadius: zeplinSize(4) },
  text: {
    flexShrink: 1,
    paddingVertical: zeplinSize(2),
    paddingHorizontal: zeplinSize(8),
    borderRadius: zeplinSize(8),
    overflow: 'hidden',
    fontSize: Typography.zeplin.font12,
  },
  note: { fontSize: Typography.zeplin.font12, color: Colors.brownishGrey },
});
