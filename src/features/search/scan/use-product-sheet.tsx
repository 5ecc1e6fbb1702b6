import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Product } from '@/features/product-lists';
import type { ProductWsDTO } from '@/records/product';
import { BottomSheetActions } from '@/store/bottom-sheet/actions';
import { dispatch } from '@/store/current-store';
import { useBottomInset } from '@/ui/layout/use-insets';
import { SheetGrip } from '@/ui/overlays/SheetGrip';
import { Colors, Spacing, Theme } from '@/ui/tokens/design-tokens';

const styles = StyleSheet.create({
  header: { paddingBottom: Spacing.smaller },
  sheet: { height: '80%', paddingHorizontal: Spacing.base, backgroundColor: Colors.white },
});

const sheetHeader = (
  <View style={styles.header}>
    <SheetGrip />
  </View>
);

function close(): void {
  dispatch(BottomSheetActions.setBottomSheet({ showSheet: false }));
}

/** Shows a barcode's product in the app's bottom sheet. `onClosed`: the shopper closed it, or opened the product. */
export function useProductSheet(product: ProductWsDTO | undefined, onClosed: () => void): void {
  const latest = useRef(onClosed);
  latest.current = onClosed;
  const height = Theme.zeplinSize(215) + Math.max(15, useBottomInset());

  useEffect(() => {
    if (!product) return;
    const sheetContent = (
      <View style={styles.sheet}>
        <Product
          isRowMode
          productData={product}
          index={0}
          leftRightPadding={0}
          disableHighLight
          isEnableShadow={false}
          isDisableHeartIcon
          isDisableNotifyIcon
          isDisableRatingView
          onPressItem={() => {
            close();
            latest.current();
          }}
        />
      </View>
    );
    const onChange = (index: number) => {
      if (index < 0) latest.current();
    };
    dispatch(
      BottomSheetActions.setBottomSheet({ showSheet: true, sheetHeader, sheetContent, snapPoints: [height], onChange }),
    );
    return close;
  }, [product, height]);
}
