import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { Spacing } from '@/ui/tokens/design-tokens';
import { ProductList } from '../list/ProductList';
import type { ProductListProps } from '../list/product-list-props';

export interface SupplierLink {
  category?: string;
  linkName?: string;
  /** The part after "q=" is the link's query. */
  url?: string;
}

interface Props {
  shop: SupplierLink & { childList?: SupplierLink[] };
  list: ProductListProps;
}

/** A supplier's products: all of them, and by its categories. */
export function SupplierTabs({ shop, list }: Props) {
  const [selected, setSelected] = useState(0);
  const [opened, setOpened] = useState([0]);
  const tabs = [{ linkName: I18n.translate('pdp_reviews_button_all'), url: shop.url }, ...(shop.childList ?? [])];
  const select = (index: number) => {
    setSelected(index);
    if (!opened.includes(index)) setOpened([...opened, index]);
  };
  return (
    <>
      <TabsStrip
        titles={tabs.map(({ linkName = '' }) => linkName)}
        selected={selected}
        onSelect={select}
        style={styles.strip}
      />
      <View style={styles.lists}>
        {opened.map((index) => (
          <View
            key={index}
            aria-hidden={index !== selected}
            style={[StyleSheet.absoluteFill, index !== selected && styles.hidden]}
          >
            <ProductList {...list} fullQuery={tabs[index]?.url?.split('q=')[1]} isDisableFilterCategory />
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  strip: { borderTopLeftRadius: Spacing.rounded.base, borderTopRightRadius: Spacing.rounded.base },
  lists: { flex: 1 },
  // It keeps its size, and therefore its scroll position. In a browser the keyboard must skip it.
  hidden: { opacity: 0, pointerEvents: 'none', ...Platform.select({ web: { visibility: 'hidden' } }) },
});
