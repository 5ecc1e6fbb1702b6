import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { HorizontalProductList, type StripConfig } from '@/features/content';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { BlockProps } from '../../page/types';

const titleKeys = {
  InsiderPdpPurchased: 'productDetailPage_section_title_purchasedTogether',
  InsiderPdpSimilarProducts: 'productDetailPage_section_title_similarProduct',
};

/** A strip of the CRM service's recommendations for the current variant. It loads independently. */
export function CrmStrip({ page, insiderKeyType }: BlockProps & { insiderKeyType: keyof typeof titleKeys }) {
  const config: StripConfig = {
    tvyComponentId: 'InsiderProductModule',
    insiderKeyType,
    insiderTitle: I18n.translate(titleKeys[insiderKeyType]),
    isWithProduct: true,
    productDetail: page.variant,
    isHiddenSeparator: true,
    marginUpDown: 10,
  };
  return (
    <View style={styles.apart}>
      <HorizontalProductList config={config} />
    </View>
  );
}

const styles = StyleSheet.create({ apart: { marginTop: Spacing.smaller } });
