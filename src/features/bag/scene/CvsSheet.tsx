import { type ComponentType, useMemo } from 'react';
import { modulesOf } from '@/navigation/features';
import type { CartWsDTO } from '@/records/cart';
import { lazyComponent } from '@/ui/states/lazy-component';

/** The props of the sheet of convenience stores. The delivery feature contributes it as a module of the bag. */
export interface CvsSheetProps {
  cart: CartWsDTO;
  /** `followUp` opens the chain's own page for choosing a store. */
  onCloseEnd(mode?: unknown, followUp?: () => void): void;
}

/** A phone cannot open a page while a sheet is still closing. */
const CLOSING_TIME = 1000;

export function CvsSheet({ cart, onClose }: { cart: CartWsDTO; onClose: () => void }) {
  const Sheet = useMemo((): ComponentType<CvsSheetProps> | undefined => {
    const load = modulesOf('bag').CheckoutCVSBottomSheet;
    return load && lazyComponent(load);
  }, []);
  const close: CvsSheetProps['onCloseEnd'] = (_mode, followUp) => {
    onClose();
    if (followUp) setTimeout(followUp, CLOSING_TIME);
  };
  return Sheet && <Sheet cart={cart} onCloseEnd={close} />;
}
