import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Tag } from '@/ui/text/Tag';
import type { BlockProps } from '../../page/types';
import { openStoreStock } from './CheckStockBtnModule';
import { hasStoreStock, stockWarning } from './price-rules';

/** Shows low or no stock. Where the stores' stock can be checked, it is a link to it. */
export function StockLabel({ page: { variant, variantCode, stock } }: BlockProps) {
  const warning = stockWarning(stock?.stockLevelStatus);
  if (!warning) return null;
  const tag = { text: warning.label, tone: warning.isOut ? 'error' : 'warning' } as const;
  if (!hasStoreStock(variant)) return <Tag {...tag} />;
  return (
    <CustomTouchableOpacity
      role="link"
      aria-label={`${warning.label}, ${I18n.translate('pdp_label_checkStock')}`}
      hitSlop={11}
      onPress={() => openStoreStock(variantCode)}
    >
      <Tag {...tag} style={styles.link} />
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
