import { useState } from 'react';
import { changeInterest, pendingListChangesSent } from '@/flows/member-lists';
import { showFailure } from '@/flows/show-failure';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { ask } from '@/store/ask';
import { ProductInterestActions } from '@/store/product-interest/actions';
import { useLoad } from '@/ui/states/page-load';

async function loadInterests(): Promise<ProductWsDTO[]> {
  await pendingListChangesSent();
  const { results = [] } = await ask((done, failed) => ProductInterestActions.getIntrestsList({}, done, failed));
  return results.flatMap(({ product }) => product ?? []);
}

/**
 * The products that the member waits for. A removed one disappears at once, and returns to its position if the backend
 * refuses.
 */
export function useInterests() {
  const load = useLoad(loadInterests);
  const [removed, setRemoved] = useState<string[]>([]);

  async function remove(codes: string[]): Promise<void> {
    setRemoved((now) => [...now, ...codes]);
    const outcomes = await Promise.allSettled(codes.map((code) => changeInterest(code, false)));
    const kept = codes.filter((_, at) => outcomes[at]?.status === 'rejected');
    if (kept.length === 0) return;
    setRemoved((now) => now.filter((code) => !kept.includes(code)));
    showFailure(outcomes.find((outcome) => outcome.status === 'rejected')?.reason);
  }

  const isKept = (product: ProductWsDTO) => !removed.includes(ProductUtils.getProductVariantCode(product));
  return { load, remove, products: (load.data ?? []).filter(isKept) };
}
