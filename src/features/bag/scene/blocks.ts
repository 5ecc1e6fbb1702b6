import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { DeliveryMethod } from '../delivery/DeliveryMethod';
import { FreeSampleButton, SaveForLaterButton, TimetableButton } from '../delivery/section-buttons';
import { FreeGifts } from '../gifts/FreeGifts';
import { ExpressToStandardBagModule } from '../moves/ExpressToStandardBagModule';
import { offerBlocks } from '../offers/offer-blocks';
import { stripBlocks } from '../recommendations/strip-blocks';
import { BagLines } from '../sections/BagLines';
import { StandardToExpressRow } from '../sections/StandardToExpressRow';
import { CartEmptyModule } from './CartEmptyModule';
import type { BagBlock } from './types';

/** The blocks of a bag, from top to bottom. */
export const bagBlocks: BagBlock[] = [
  // Delivery
  { id: 'deliveryMethod', Block: DeliveryMethod },
  { id: 'timetable', Block: TimetableButton },

  // Products
  { id: 'lines', Block: BagLines },
  { id: 'empty', Block: CartEmptyModule, shownIn: 'empty' },
  { id: 'gifts', Block: FreeGifts, when: ({ cart }) => Boolean(cart.gwpPrintMessages?.length) },

  // Links to other lists: the other bag, samples, what was saved for later
  {
    id: 'standardToExpress',
    Block: StandardToExpressRow,
    shownIn: 'both',
    when: ({ isExpressMode }) => isExpressMode && Boolean(BuConfigFlags.isEnableExpressMoveFromStandard()),
  },
  { id: 'expressToStandard', Block: ExpressToStandardBagModule },
  { id: 'freeSample', Block: FreeSampleButton },
  { id: 'saveForLater', Block: SaveForLaterButton, shownIn: 'both' },

  // Offers and totals
  ...offerBlocks,

  // Recommendations
  ...stripBlocks,
];
