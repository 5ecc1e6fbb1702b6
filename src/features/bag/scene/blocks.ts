import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { isEmailed, orderAllows } from '@/rules/kinds';
import { DeliveryMethod } from '../delivery/DeliveryMethod';
import { FreeSampleButton, SaveForLaterButton, TimetableButton } from '../delivery/section-buttons';
import { FreeGifts } from '../gifts/FreeGifts';
import { ExpressToStandardBagModule } from '../moves/ExpressToStandardBagModule';
import { offerBlocks } from '../offers/offer-blocks';
import { stripBlocks } from '../recommendations/strip-blocks';
import { BagLines } from '../sections/BagLines';
import { StandardToExpressRow } from '../sections/StandardToExpressRow';
import { CartEmptyModule } from './CartEmptyModule';
import type { Bag, BagBlock } from './types';

/** A block that puts more into the bag, or takes something out. A doctor's prescription is ordered as it is. */
const changing = (block: BagBlock): BagBlock => ({
  ...block,
  when: (bag: Bag) => orderAllows(bag.cart, 'edit') && (block.when?.(bag) ?? true),
});

/** The blocks of a bag, from top to bottom. */
export const bagBlocks: BagBlock[] = [
  // Delivery
  { id: 'deliveryMethod', Block: DeliveryMethod, when: ({ cart, isExpressMode }) => isExpressMode || !isEmailed(cart) },
  { id: 'timetable', Block: TimetableButton },

  // Products
  { id: 'lines', Block: BagLines },
  { id: 'empty', Block: CartEmptyModule, shownIn: 'empty' },
  changing({ id: 'gifts', Block: FreeGifts, when: ({ cart }) => Boolean(cart.gwpPrintMessages?.length) }),

  // Links to other lists: the other bag, samples, what was saved for later
  changing({
    id: 'standardToExpress',
    Block: StandardToExpressRow,
    shownIn: 'both',
    when: ({ isExpressMode }) => isExpressMode && Boolean(BuConfigFlags.isEnableExpressMoveFromStandard()),
  }),
  changing({ id: 'expressToStandard', Block: ExpressToStandardBagModule }),
  // A sample would be the only thing to deliver, for a fee.
  changing({ id: 'freeSample', Block: FreeSampleButton, when: ({ cart }) => !isEmailed(cart) }),
  // An empty bag shows the saved products themselves.
  { id: 'saveForLater', Block: SaveForLaterButton },

  // Offers and totals
  ...offerBlocks,

  // Recommendations
  ...stripBlocks.map(changing),
];
