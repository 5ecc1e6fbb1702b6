import { Fragment } from 'react';
import type { OrderEntryWsDTO } from '@/records/cart';
import { Divider } from '@/ui/layout/Divider';
import { DeliveryProductModule } from '../lines/DeliveryProductModule';
import type { LineActions } from '../lines/line-props';
import { isFreeLine, lineKey } from '../lines/line-rules';
import { getBatchDeliveryTypeOrderList, isShortOfStock } from './section-rules';

/** How the lines of a section behave. Without `actions` and `selection` they are read-only. */
export interface LineOptions {
  actions?: LineActions;
  /** Edit mode: the `lineKey`s of the chosen lines. */
  selection?: { keys: ReadonlySet<string>; toggle(entry: OrderEntryWsDTO): void };
  /** The maximum number of lines to render. */
  limit?: number;
}

interface Props extends LineOptions {
  entries: OrderEntryWsDTO[];
  errorCode?: string;
}

/** The lines of a section, each under a divider. */
export function SectionLines({ entries, errorCode, actions, selection, limit }: Props) {
  const shipments = getBatchDeliveryTypeOrderList(entries);
  const keys = entries.map(lineKey);
  return entries.slice(0, limit).map((entry, index) => {
    const key = lineKey(entry);
    return (
      // Two offers may give the same gift.
      <Fragment key={keys.indexOf(key) === index ? key : `${key} ${entry.entryNumber}`}>
        <Divider />
        <DeliveryProductModule
          {...actions}
          item={entry}
          index={index}
          isEditMode={Boolean(selection)}
          isSelected={selection?.keys.has(key)}
          onClickEvent={isFreeLine(entry) ? undefined : selection?.toggle}
          isErrorEntrie={Boolean(errorCode)}
          isDisableEditQuantity={Boolean(errorCode) && !isShortOfStock(errorCode)}
          isOutOfStockProducts={entry.isOutOfStockFreeGift}
          batchDeliveryOrder={entry.deliveryBatchType && shipments.indexOf(entry.deliveryBatchType) + 1}
        />
      </Fragment>
    );
  });
}
