import { useCallback, useState } from 'react';
import type { OrderEntryWsDTO } from '@/records/cart';
import { lineKey } from './line-rules';

/** The selection among some lines. Removed lines no longer count. */
export function useSelection(entries: OrderEntryWsDTO[]) {
  const [keys, setKeys] = useState<ReadonlySet<string>>(new Set());
  const toggle = useCallback((entry: OrderEntryWsDTO) => {
    setKeys((before) => {
      const after = new Set(before);
      if (!after.delete(lineKey(entry))) after.add(lineKey(entry));
      return after;
    });
  }, []);
  const chosen = entries.filter((entry) => keys.has(lineKey(entry)));
  return {
    keys,
    toggle,
    chosen,
    isAll: entries.length > 0 && chosen.length === entries.length,
    setAll: (isOn: boolean) => setKeys(new Set(isOn ? entries.map(lineKey) : [])),
  };
}
