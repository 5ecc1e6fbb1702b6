import { StyleSheet } from 'react-native';
import type { CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import { getZarnel2DeliveryProduct } from '@/rules/bag/delivery-groups';
import { useAppSelector } from '@/store/use-app-selector';
import { Card } from '@/ui/layout/Card';
import type { BagSection } from '../scene/sections';
import { SectionHeader } from './SectionHeader';
import { type LineOptions, SectionLines } from './SectionLines';
import {
  type Heading,
  ownHeading,
  payAndPickHeading,
  type Shop,
  supplierHeading,
  virtualHeading,
} from './section-heading';

interface Props extends LineOptions {
  section: BagSection;
  cart: CartWsDTO;
}

/** The chain's own section is split in two when some of its lines are paid for in a store. */
function cardsOf({ type, group, entries }: BagSection, cart: CartWsDTO, shop: Shop): [Heading, OrderEntryWsDTO[]][] {
  if (type === 'TYPE_SUPPLIER_DIRECT_DELIVERY') return [[supplierHeading(group), entries]];
  if (type === 'TYPE_VIRTUAL_PRODUCT_DELIVERY') return [[virtualHeading(entries), entries]];
  const paidInStore = getZarnel2DeliveryProduct(entries);
  return [
    [ownHeading(cart, group, shop), entries.filter((entry) => !paidInStore.includes(entry))],
    [payAndPickHeading(), paidInStore],
  ];
}

/** The lines that one party delivers, under its name and its terms. Place it in a column with a gap. */
export function DeliveryProductsListModule({ section, cart, ...options }: Props) {
  const market = useAppSelector((state) => state.store.region);
  const language = useAppSelector((state) => state.store.language ?? '');
  return cardsOf(section, cart, { market, language })
    .filter(([, entries]) => entries.length > 0)
    .map(([heading, entries]) => (
      <Card key={heading.title} testID="bag-section" style={styles.card}>
        <SectionHeader heading={heading} canLeave={Boolean(options.actions)} />
        <SectionLines entries={entries} {...options} />
      </Card>
    ));
}

const styles = StyleSheet.create({
  card: { padding: 0, gap: 0, overflow: 'hidden' },
});
