import { useEffect, useRef, useState } from 'react';
import type { OrderEntryWsDTO } from '@/records/cart';
import { reportStepDown, reportStepUp } from '../changes/line-events';
import type { LineActions } from './line-props';
import { quantityLimit } from './line-rules';
import { pendingQuantities } from './pending-quantities';

/** Presses right after a quantity was sent are ignored: the overlay is not visible yet. */
const LOCK_MS = 100;

interface Options extends Pick<LineActions, 'onChangeQtyAction' | 'onPressDelete'> {
  /** The shopper asked for more than a line may hold. */
  onLimit(): void;
}

/**
 * The stepper of a line. It shows the shopper's number until the backend has answered, and the entry's quantity from
 * then on, so that a refused change is reverted automatically.
 */
export function useLineQuantity(entry: OrderEntryWsDTO, { onChangeQtyAction, onPressDelete, onLimit }: Options) {
  const [draft, showDraft] = useState<string>();
  // Handlers read this instead of the state: two presses may come before the next render.
  const line = useRef({ draft, edits: 0, isPending: false, isTyped: false, lockedUntil: 0 }).current;
  const { max } = quantityLimit(entry.product);
  const held = entry.quantity ?? 0;
  /** An emptied field counts as the held quantity: on a phone a press on the stepper leaves the field open. */
  const shown = () => Number(line.draft || held);

  function edit(text: string | undefined): void {
    pendingQuantities.drop(line);
    Object.assign(line, { draft: text, edits: line.edits + 1, isPending: false, isTyped: false });
    showDraft(text);
  }

  /** The change of the bag to what the stepper shows now. */
  function changeToShown(): () => Promise<boolean> {
    const { edits } = line;
    const quantity = shown();
    return async () => {
      Object.assign(line, { isPending: true, isTyped: false, lockedUntil: Date.now() + LOCK_MS });
      const isAccepted = quantity === held || (await onChangeQtyAction?.(entry, quantity)) !== false;
      if (edits === line.edits) edit(undefined);
      return isAccepted;
    };
  }

  function submit(quantity: number): void {
    edit(String(quantity));
    if (quantity > max) return;
    line.isPending = true;
    pendingQuantities.put(line, changeToShown());
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new quantity from the backend ends a draft
  useEffect(() => {
    if (line.draft !== undefined && !line.isPending) edit(undefined);
  }, [held]);
  useEffect(() => () => void (line.isTyped && pendingQuantities.drop(line)), [line]);

  return {
    value: draft ?? String(held),

    onMinus(): void {
      if (Date.now() < line.lockedUntil) return;
      if (shown() <= 1) {
        onPressDelete?.(entry);
        return;
      }
      submit(shown() - 1);
      reportStepDown(entry);
    },

    onPlus(): void {
      if (Date.now() < line.lockedUntil) return;
      const quantity = shown() + 1;
      if (quantity > max) {
        onLimit();
        return;
      }
      submit(quantity);
      reportStepUp(entry, quantity);
    },

    onChangeText(text: string): void {
      const isTooMany = Number(text) > max;
      if (isTooMany) onLimit();
      // The limit of a sold-out product is 0, which would remove the line.
      edit(isTooMany ? String(max || held) : text);
      line.isTyped = true;
      // On a phone a press on the main button leaves the field open, too.
      if (text) pendingQuantities.putTyped(line, changeToShown());
    },

    onEndEditing(): void {
      if (!line.isTyped) return;
      if (line.draft) submit(shown());
      else edit(undefined);
    },
  };
}
