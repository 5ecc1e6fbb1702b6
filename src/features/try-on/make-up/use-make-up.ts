import { useEffect, useRef, useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import type { HotLookRecord, TryOnProduct } from '@/records/try-on';
import { findByCode, loadMakeUp } from '../requests';
import type { MakeUpTryOnParams } from '../routes';
import { type SlotType, slotOf, slotTypes } from './effects';
import { reportCategory, reportHotLook, reportShade } from './reports';

export interface Range {
  products: TryOnProduct[];
  hotLooks: HotLookRecord[];
}

type Tab = SlotType | 'hotLooks';

/** The selection on the make-up page and its open tab, beginning with the opener's. */
export function useMakeUp({ products, hotLooks }: Range, params: MakeUpTryOnParams) {
  const { productCode, isColorPickerMode = false } = params;
  const given = typeof productCode === 'object' ? productCode : findByCode(products, productCode);
  const tabs: Tab[] = [
    ...(hotLooks.length > 0 ? ['hotLooks' as const] : []),
    ...slotTypes.filter((type) => products.some((product) => slotOf(product) === type)),
  ];
  const wanted = slotOf(given) ?? (params.fromBP ? 'hotLooks' : (params.currentMakeupType ?? 'lipstick'));
  const [tab, setTab] = useState(tabs.includes(wanted) ? wanted : tabs[0]);
  const [worn, setWorn] = useState(given ? [given] : []);
  const [hotLook, setHotLook] = useState<HotLookRecord>();
  /** Counts the shopper's choices, so that late products of an earlier hot look are dropped. */
  const turn = useRef(0);

  function turnTo(next: Tab): void {
    setTab(next);
    reportCategory(next);
  }

  function wear(product?: TryOnProduct): void {
    turn.current += 1;
    setHotLook(undefined);
    setWorn([...(product ? [product] : []), ...worn.filter((other) => slotOf(other) !== tab)]);
    if (product) reportShade(product, isColorPickerMode);
  }

  async function wearHotLook(look?: HotLookRecord): Promise<void> {
    const mine = ++turn.current;
    setHotLook(look);
    if (!look) return setWorn([]);
    reportHotLook(look, isColorPickerMode);
    const found = await loadMakeUp(look.lookId).catch(() => undefined);
    if (mine !== turn.current) return;
    if (found) return setWorn(found);
    setHotLook(undefined);
    Dialogs.showLocal('modiface_api_error');
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the opener asks for is done once
  useEffect(() => {
    const picked = hotLooks[params.clickIndex ?? -1];
    if (picked) wearHotLook(picked);
    if (given) reportShade(given, isColorPickerMode);
    return () => void turn.current++;
  }, []);

  return { tabs, tab, turnTo, worn, wear, hotLook, wearHotLook };
}
