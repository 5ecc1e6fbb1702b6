import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { ListRow } from '@/ui/layout/ListRow';
import { Images } from '@/ui/pictures/images';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';

const LIST_TAB = 1;

export const openStoreStock = (productCode: string) =>
  NavigationService.push('store_locator', { productCode, tabIdx: LIST_TAB });

/** Opens the stores, with their stock of the current variant. */
export const CheckStockBtnModule = ({ page }: BlockProps) => (
  <Block isFullWidth style={styles.block}>
    <ListRow
      icon={Images.icon_store_2()}
      title={I18n.translate('pdp_label_checkStock')}
      onPress={() => openStoreStock(page.variantCode)}
    />
  </Block>
);

const styles = StyleSheet.create({ block: { paddingTop: 0, paddingBottom: 0 } });
