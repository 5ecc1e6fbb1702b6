import { useEffect, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ProductComponents } from '@/features/product-lists';
import type { ProductWsDTO } from '@/records/product';
import { BottomSheetActions } from '@/store/bottom-sheet/actions';
import { dispatch } from '@/store/current-store';
import { Colors, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { CodeReader } from './CodeReader';
import { ModeBar } from './ModeBar';

interface Props {
  /** The torch is on. */
  flash?: boolean;
  gotBarcode: (code: string) => void;
  /** To taking photos. */
  changeCameraMode: () => void;
  /** What the page found for the code. */
  scanViewProductData?: ProductWsDTO;
  isShowScanViewProduct: boolean;
  /** The shopper closed the product's sheet, or opened the product. */
  pannelClosed: () => void;
}

const { zeplinSize } = Theme;
const snapPoints = [zeplinSize(215 + (Platform.OS === 'ios' ? Theme.iPhoneXPaddingBottom : 15))];

const sheetHeader = (
  <View style={{ alignItems: 'center', padding: Spacing.smaller }}>
    <View style={{ width: 36, height: 4, borderRadius: 2, backgroundColor: Colors.coolGrey }} />
  </View>
);

/** Finds products by their barcodes: each code goes to the page, and what the page found shows in a sheet. */
export function ScanView(props: Props) {
  const { scanViewProductData: product, isShowScanViewProduct: isShown, pannelClosed } = props;
  const lastCode = useRef<string>(undefined);
  const onClosed = useRef(pannelClosed);
  onClosed.current = pannelClosed;

  useEffect(() => {
    if (!isShown) return;
    const close = () => {
      dispatch(BottomSheetActions.setBottomSheet({ showSheet: false }));
    };
    const sheetContent = (
      <View style={styles.sheet}>
        <ProductComponents.Product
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
            onClosed.current();
          }}
        />
      </View>
    );
    const onChange = (index: number) => {
      if (index < 0) onClosed.current();
    };
    dispatch(BottomSheetActions.setBottomSheet({ showSheet: true, sheetHeader, sheetContent, snapPoints, onChange }));
    return close;
  }, [isShown, product]);

  return (
    <CodeReader
      flash={props.flash}
      // The product in the sheet needs no second search while its code stays in view.
      accepts={(code) => !(isShown && code === lastCode.current)}
      onCode={(code) => {
        lastCode.current = code;
        props.gotBarcode(code);
      }}
      isHintHidden={isShown}
    >
      {BuConfigFlags.isEnableImageSearch() && <ModeBar mode="barcode" onPhoto={props.changeCameraMode} />}
    </CodeReader>
  );
}

const styles = StyleSheet.create({
  sheet: { height: '80%', paddingHorizontal: Spacing.base, backgroundColor: Colors.white },
});
