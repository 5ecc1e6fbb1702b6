import { useRef, useState } from 'react';
import { FaEventLog } from '@/analytics/fa-event-log';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { CameraPage } from '@/flows/CameraPage';
import type { ScreenProps } from '@/navigation/routes';
import type { ProductWsDTO } from '@/records/product';
import { useBusy } from '@/ui/buttons/use-busy';
import { Loading } from '@/ui/states/Loading';
import { CameraView } from '../camera/CameraView';
import { type Opener, searchByCode, searchByPhoto } from '../camera/camera-search';
import { WithoutCamera } from '../camera/WithoutCamera';
import { ScanView } from '../scan/ScanView';

/** Finds products by a photo or by their barcode. */
export default function SearchCamera({ route, navigation }: ScreenProps<'search_camera'>) {
  const [takesPhotos, setTakesPhotos] = useState(BuConfigFlags.isEnableImageSearch);
  /** The product of the last code, while its sheet is open. */
  const [product, setProduct] = useState<ProductWsDTO>();
  // A photo and a code are never searched at the same time.
  const [search, isLoading] = useBusy((lookUp: () => Promise<void>) => lookUp());
  /** While its alert is open: the code stays in view, and would open another one every few seconds. */
  const missedCode = useRef<string>(undefined);
  const page: Opener = { isOpen: () => navigation.isFocused(), onAlgoSearch: route.params?.onAlgoSearch };

  const gotPicture = (base64String: string) =>
    search(() => {
      FaEventLog.sendCameraSearchEventLog();
      return searchByPhoto(base64String, page);
    });
  const lookUp = (code: string) =>
    search(async () => {
      const found = await searchByCode(code, page, () => {
        missedCode.current = undefined;
      });
      missedCode.current = found || !page.isOpen() ? undefined : code;
      setProduct(found);
    });
  const gotBarcode = (code: string) => code !== missedCode.current && lookUp(code);
  const closeProduct = () => setProduct(undefined);
  const changeCameraMode = () => {
    closeProduct();
    setTakesPhotos(!takesPhotos);
  };

  return (
    <>
      <CameraPage
        withoutCamera={
          <WithoutCamera gotPicture={gotPicture} gotBarcode={lookUp} product={product} onProductClosed={closeProduct} />
        }
      >
        {(camera) =>
          takesPhotos ? (
            <CameraView {...camera} gotPicture={gotPicture} changeCameraMode={changeCameraMode} />
          ) : (
            <ScanView
              {...camera}
              gotBarcode={gotBarcode}
              isSearching={isLoading}
              changeCameraMode={changeCameraMode}
              scanViewProductData={product}
              isShowScanViewProduct={product !== undefined}
              pannelClosed={closeProduct}
            />
          )
        }
      </CameraPage>
      <Loading isLoading={isLoading} />
    </>
  );
}
