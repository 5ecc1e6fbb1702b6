import { StyleSheet } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Tag } from '@/ui/text/Tag';
import { openStoreStock } from './CheckStockBtnModule';
import { stockWarning } from './price-rules';

/** Shows low or no stock. Where the stores' stock can be checked, it is a link to it. */
export function StockLabel({ status, productCode }: { status: string | undefined; productCode: string }) {
  const warning = stockWarning(status);
  if (!warning) return null;
  const tag = { text: warning.label, tone: warning.isOut ? 'error' : 'warning' } as const;
  if (!BuConfigFlags.isStoreStockAvailabilityEnabled()) return <Tag {...tag} />;
  return (
    <CustomTouchableOpacity
      role="link"
      aria-label={`${warning.label}, ${I18n.translate('pdp_label_checkStock')}`}
      hitSlop={11}
      onPress={() => openStoreStock(productCode)}
    >
      <Tag {...tag} style={styles.link} />
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
