import { useAppSelector } from '@/store/use-app-selector';
import { SheetPortal } from '@/ui/overlays/SheetPortal';
import { lazyComponent } from '@/ui/states/lazy-component';

const BottomSheetView = lazyComponent(() =>
  import('@/ui/overlays/BottomSheetView').then((file) => ({ default: file.BottomSheetView })),
);

/** The app-wide sheet. It and its gesture and animation libraries are fetched when a screen first asks for it. */
export const AppSheet = () =>
  useAppSelector((state) => state.bottomSheet.showSheet) ? (
    <SheetPortal isSheet>
      <BottomSheetView />
    </SheetPortal>
  ) : null;
