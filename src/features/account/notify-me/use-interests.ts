import { useState } from 'react';
import { changeInterest, pendingListChangesSent, removeFromList } from '@/flows/member-lists';
import { showFailure } from '@/flows/show-failure';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { ask } from '@/store/ask';
import { ProductInterestActions } from '@/store/product-interest/actions';
import { useOnReturn } from '@/ui/layout/use-on-return';
import { useLoad } from '@/ui/states/page-load';

async function loadInterests(): Promise<ProductWsDTO[]> {
  await pendingListChangesSent();
  const { results = [] } = await ask((done, failed) => ProductInterestActions.getIntrestsList({}, done, failed));
  return results.flatMap(({ product }) => product ?? []);
}

const without = (codes: string[], products: ProductWsDTO[]) =>
  products.filter((product) => !codes.includes(ProductUtils.getProductVariantCode(product)));

/**
 * The products that the member waits for. A removed one disappears at once, and returns to its position if the backend
 * refuses.
 */
export function useInterests() {
  const load = useLoad(loadInterests);
  // The member may have asked for another product on the page that covered this one.
  useOnReturn(load.refresh);
  /** Their requests are in flight. */
  const [removed, setRemoved] = useState<string[]>([]);

  async function remove(codes: string[]): Promise<void> {
    setRemoved((now) => [...now, ...codes]);
    const outcomes = await Promise.allSettled(codes.map((code) => removeFromList(changeInterest, code)));
    const gone = codes.filter((_, at) => outcomes[at]?.status === 'fulfilled');
    if (load.data) load.replace(without(gone, load.data));
    setRemoved((now) => now.filter((code) => !codes.includes(code)));
    const refusal = outcomes.find((outcome) => outcome.status === 'rejected');
    if (refusal) showFailure(refusal.reason);
  }

  return { load, remove, products: without(removed, load.data ?? []) };
}
