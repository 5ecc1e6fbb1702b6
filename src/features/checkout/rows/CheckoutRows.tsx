import { type ReactNode, Suspense, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { storeState } from '@/store/current-store';
import { SilentErrorBoundary } from '@/ui/states/SilentErrorBoundary';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { CheckoutPage } from '../page/types';
import { type RowId, shownRows } from './row-order';
import { rows } from './rows';

interface Props {
  page: CheckoutPage;
  /** The row's offset from the top of the list. */
  onRowLayout(id: RowId, y: number): void;
}

/** An empty row leaves no gap. */
function Slot({ id, onRowLayout, children }: Pick<Props, 'onRowLayout'> & { id: RowId; children: ReactNode }) {
  const [isEmpty, setIsEmpty] = useState(false);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A covered screen has no size in a browser.
    if (layout.width === 0) return;
    setIsEmpty(layout.height === 0);
    onRowLayout(id, layout.y);
  };
  return (
    <View testID={`checkout-row-${id}`} onLayout={measure} style={[styles.slot, isEmpty && styles.empty]}>
      <SilentErrorBoundary>
        <Suspense>{children}</Suspense>
      </SilentErrorBoundary>
    </View>
  );
}

export const CheckoutRows = ({ page, onRowLayout }: Props) => (
  <View testID="checkout-rows" aria-busy={page.isBusy || !page.cartLoad} style={styles.rows}>
    {shownRows(page.cart, storeState()).map(({ id, extra }) => {
      const Row = rows[id];
      return (
        Row && (
          <Slot key={`${id} ${extra?.name}`} id={id} onRowLayout={onRowLayout}>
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
