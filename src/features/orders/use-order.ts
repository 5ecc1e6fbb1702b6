import { loadOrder } from '@/flows/load-order';
import type { OrderRecord } from '@/records/order';
import { useOnReturn } from '@/ui/layout/use-on-return';
import { type PageLoad, useLoad } from '@/ui/states/page-load';

/** The order of a page. `known` is the record that the opener has already loaded. */
export function useOrder(code: string | undefined, known?: OrderRecord): PageLoad<OrderRecord> {
  const load = useLoad(() => loadOrder(code), code, known);
  // A return or a review may have been sent from the page that covered this one.
  useOnReturn(load.refresh);
  return load;
}
