import { type ReactNode, Suspense, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { storeState } from '@/store/current-store';
import { LeftOutWhenBroken } from '@/ui/states/LeftOutWhenBroken';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { CheckoutPage } from '../page/types';
import { type RowId, shownRows } from './row-order';
import { rows } from './rows';

interface Props {
  page: CheckoutPage;
  /** The row's offset from the top of the list. */
  onPlace(id: RowId, y: number): void;
}

/** An empty row leaves no gap. */
function Slot({ id, onPlace, children }: Pick<Props, 'onPlace'> & { id: RowId; children: ReactNode }) {
  const [isEmpty, setIsEmpty] = useState(false);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A covered screen has no size in a browser.
    if (layout.width === 0) return;
    setIsEmpty(layout.height === 0);
    onPlace(id, layout.y);
  };
  return (
    <View testID={`checkout-row-${id}`} onLayout={measure} style={[styles.slot, isEmpty && styles.empty]}>
      <LeftOutWhenBroken>
        <Suspense>{children}</Suspense>
      </LeftOutWhenBroken>
    </View>
  );
}

export const CheckoutRows = ({ page, onPlace }: Props) => (
  <View testID="checkout-rows" aria-busy={page.isBusy || !page.cartLoad} style={styles.rows}>
    {shownRows(page.cart, storeState()).map(({ id, extra }) => {
      const Row = rows[id];
      return (
        Row && (
          <Slot key={`${id} ${extra?.name}`} id={id} onPlace={onPlace}>
            <Row page={page} extra={extra} />
          </Slot>
        )
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  rows: { padding: Spacing.small, paddingBottom: 0 },
  slot: { marginBottom: Spacing.small, gap: Spacing.small },
  empty: { marginBottom: 0 },
});
