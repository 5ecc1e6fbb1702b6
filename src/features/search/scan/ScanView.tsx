import { useRef } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ProductWsDTO } from '@/records/product';
import { CodeReader } from './CodeReader';
import { ModeBar } from './ModeBar';
import { useProductSheet } from './use-product-sheet';

interface Props {
  /** The torch is on. */
  flash?: boolean;
  onCameraError?: () => void;
  gotBarcode: (code: string) => void;
  /** The page is still searching for the last code. */
  isSearching?: boolean;
  /** Switches to taking photos. */
  changeCameraMode: () => void;
  /** The page's result for the code. */
  scanViewProductData?: ProductWsDTO;
  isShowScanViewProduct: boolean;
  /** The shopper closed the product's sheet, or opened the product. */
  pannelClosed: () => void;
}

/** Finds products by their barcodes: each code is passed to the page, and the page's result is shown in a sheet. */
export function ScanView(props: Props) {
  const { scanViewProductData: product, isShowScanViewProduct: isShown, pannelClosed } = props;
  const lastCode = useRef<string>(undefined);
  useProductSheet(isShown ? product : undefined, pannelClosed);

  return (
    <CodeReader
      flash={props.flash}
      onCameraError={props.onCameraError}
      // The product in the sheet needs no second search while its code stays in view.
      accepts={(code) => !props.isSearching && !(isShown && code === lastCode.current)}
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
