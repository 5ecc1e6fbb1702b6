import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { BarcodeCamera, type BarcodeType } from '@/platform/barcode-camera';
import { Button } from '@/ui/buttons/Button';
import { KeyboardAvoider } from '@/ui/layout/KeyboardAvoider';
import { useTopInset } from '@/ui/layout/use-insets';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { Spacing } from '@/ui/tokens/design-tokens';
import { BarcodeMask } from './BarcodeMask';
import { TypedCode } from './TypedCode';
import type { CameraState } from './use-camera';

/** The camera counts Code 39 mod 43 as Code 39, and Interleaved 2 of 5 as ITF-14. */
const productScanBarcodeTypes: BarcodeType[] = ['code128', 'code39', 'code93', 'ean13', 'ean8', 'itf14'];
const storeScanBarcodeTypes: BarcodeType[] = [...productScanBarcodeTypes, 'qr', 'datamatrix', 'aztec', 'pdf417'];

interface Props {
  camera: CameraState;
  isFlash: boolean;
  isScanStore: boolean;
  orderQty: number;
  /** An alert is open. */
  isCovered: boolean;
  onBarcodeScan: (code: string, type: string) => void;
  onTyped: (code: string, type: string) => void;
  onCameraError: () => void;
  onPressReciept: () => void;
}

/** The camera's preview with its window, and a button for the receipts. */
export function Scanner({ camera, isFlash, isScanStore, orderQty, onBarcodeScan, ...props }: Props) {
  const isReading = useIsInFront() && camera === 'allowed';
  return (
    <KeyboardAvoider style={[styles.area, { paddingTop: useTopInset() }]}>
      {isReading && (
        <>
          <BarcodeCamera
            types={isScanStore ? storeScanBarcodeTypes : productScanBarcodeTypes}
            isTorchOn={isFlash}
            isPaused={false}
            onRead={({ data, type }) => onBarcodeScan(data, type)}
            onError={props.onCameraError}
          />
          <BarcodeMask
            height={isScanStore ? undefined : 150}
            caption={I18n.translate(isScanStore ? 'scanAndGo_label_scanStore' : 'scanAndGo_label_scanProduct')}
          />
        </>
      )}
      {camera === 'missing' && (
        // The card looks like a dialog itself: behind an alert there would seem to be two.
        <View style={props.isCovered && styles.unseen}>
          <TypedCode isScanStore={isScanStore} onCode={props.onTyped} />
        </View>
      )}
      {orderQty > 0 && (
        <Button
          isSmall
          kind="secondary"
          label={I18n.translate('scanAndGo_button_receipts', { count: orderQty })}
          onPress={props.onPressReciept}
          style={[styles.receipts, camera !== 'missing' && styles.overPicture]}
        />
      )}
    </KeyboardAvoider>
  );
}

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  area: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  receipts: { alignSelf: 'center', marginBottom: Spacing.small },
  overPicture: { position: 'absolute', bottom: 0 },
});
