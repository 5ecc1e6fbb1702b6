// The heading of a group: who delivers, for what fee, and when.

import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { labelled } from '@/config/language/punctuation';
import { marketFacts } from '@/config/market-facts';
import type { CartWsDTO, DeliveryGroup, OrderEntryWsDTO } from '@/records/cart';
import { freeLabel } from '@/rules/bag/amounts';
import { getShipmentDeliveryTimeByDeliveryBatch, getShipmentLabelByDeliveryBatch } from '@/rules/bag/cart-kinds';
import { getCurrentDeliveryMode } from '@/rules/bag/delivery-class';
import {
  getDeliveryFeeHint,
  getDeliveryFreePrice,
  getTolvaryDeliveryFee,
  getTolvaryDeliveryFree,
  getTolvaryDeliveryWeight,
  getTolvaryDeliveryWeightWithPackage,
  getTolvaryExpectedDeliveryTime,
} from '@/rules/bag/delivery-fees';

/** A line under a title, in parts, of which some are highlighted. */
export type Note = (string | { strong: string })[];

export interface Heading {
  title: string;
  /**
   * The header uses the text of each note as its React key, so no two may read the same.
   */
  notes: Note[];
  /** The badge with the delivery fee. */
  fee?: string;
  /**
   * Not shown while the title is a link to the supplier.
   */
  toolTip?: string;
  /** The supplier whose products the title opens. */
  supplierName?: string;
}

/**
 * What the wording depends on besides the cart: the market selects the rules, and the language
 * decides on the hints about delivery times.
 */
export interface Shop {
  market: string;
  language: string;
}

const text = I18n.translate;
const freeDelivery = (): Note => [text('mybag_label_enjoyFreeDeliveryForThisOrder')];

/**
 * A free group shows the free label whatever its fee text says. Without a group, or with an empty
 * fee, there is no badge.
 */
function feeBadge(group?: DeliveryGroup): string | undefined {
  const fee = group?.isFree ? freeLabel() : group?.deliveryfee;
  return fee ? text('mybag_label_entry_deliveryFee', { fee }) : undefined;
}

function deliveryTimes(cart: CartWsDTO, { market, language }: Shop): Note[] {
  if (!marketFacts(market).hasShipmentTimes) {
    return [[text('mybag_label_expected_deliveryTimesqqqq'), { strong: getTolvaryExpectedDeliveryTime(cart) }]];
  }
  // Copied first, because `sort` works in place and the mapping belongs to the cart. The values
  // are compared as numbers, so 2 comes before 10.
  const shipments = [...(cart.deliveryBatchMapping ?? [])].sort((a, b) => Number(a.value) - Number(b.value));
  const times = shipments.map((shipment) => ({ strong: getShipmentDeliveryTimeByDeliveryBatch(shipment) }));
  // Left out for languages that begin with en-HK or en_HK.
  const hint = (key: string): Note[] => (/^en[-_]HK/.test(language) ? [] : [[text(key)]]);
  if (shipments.length === 0) return [];
  if (shipments.length === 1) {
    return [
      [text('mybag_label_expected_deliveryTimessss'), ...times],
      ...hint('mybag_label_expected_deliveryTimesHintt'),
    ];
  }
  // `times` follows the sorted shipments, so the same index finds the label: values 1 and 2 give a
  // line for the first shipment, then one for the second.
  return [
    [text('mybag_label_expected_deliveryTimess')],
    ...hint('mybag_label_expected_deliveryTimesHinte'),
    ...times.map((time, at) => [labelled(getShipmentLabelByDeliveryBatch(shipments[at]), ''), time]),
  ];
}

function crossBorderNotes(cart: CartWsDTO, shop: Shop): Note[] {
  // The first weight decides: without it the whole weight line is left out, even if the second is
  // known.
  const weights = { R1: getTolvaryDeliveryWeight(cart), R2: getTolvaryDeliveryWeightWithPackage(cart) };
  return [
    ...deliveryTimes(cart, shop),
    [text('mybag_label_delivery_fee'), getTolvaryDeliveryFee(cart)],
    ...(weights.R1 ? [[text('mybag_label_delivery_weight', weights)]] : []),
  ];
}

/** The amount missing for free delivery by the chain: "free" when it is free, nothing when it never will be. */
function toFreeDelivery(cart: CartWsDTO, group?: DeliveryGroup): string | undefined {
  // A group decides alone, and the amounts of the whole cart count only without one. For a group
  // with a fee of $40, $60 missing gives "$60" and nothing missing gives undefined, since spending
  // more would not make it free.
  if (group ? group.isFree : getDeliveryFreePrice(cart) === freeLabel()) return 'free';
  if (group) return group.spendmoreEnjoyFreeValue > 0 ? group.spendmoreEnjoyFree : undefined;
  const amount = getTolvaryDeliveryFree(cart);
  // The fee may be a supplier's alone.
  if (amount?.value === 0 && getTolvaryDeliveryFee(cart) === freeLabel()) return 'free';
  // A zero that gets this far still has a fee, so it means that no threshold exists, not that it
  // has been reached.
  return amount?.value ? amount.formattedValue : undefined;
}

/**
 * The first rule that applies wins. Cross-border delivery comes first and never mentions a missing
 * amount, and the two exceptions by market return before any amount is worked out.
 */
function ownDeliveryNotes(cart: CartWsDTO, group: DeliveryGroup | undefined, shop: Shop): Note[] {
  const mode = getCurrentDeliveryMode(cart);
  const facts = marketFacts(shop.market);
  if (mode.includes('XBORDER')) return crossBorderNotes(cart, shop);
  if (mode === 'CC' && !facts.remindsOfFreePickup) return [];
  if (facts.omitsFreeExpress && mode === 'HD' && cart.deliveryMode?.code?.includes('HomeExpressDelivery')) return [];
  const amount = toFreeDelivery(cart, group);
  // 'free' is a marker and not an amount, so it must be caught before the sentence below is built.
  if (amount === 'free') return [freeDelivery()];
  if (!amount) return [];

  const hasSupplier = cart.entries?.some(({ isSDD }) => isSDD);
  const hint = getDeliveryFeeHint(cart, undefined, undefined, false, hasSupplier);
  const hints = hint ? [[hint]] : [];
  if (facts.omitsFreeDeliveryWords) return hints;
  const isLocker = mode === 'SF_LOCKER';
  const reward = text(isLocker ? 'mybag_label_sfLocker_toEnjoyFreeDelivery' : 'mybag_label_toEnjoyFreeDelivery');
  const spendMore = [text('mybag_label_spendMore'), { strong: ` ${amount}` }, ` ${reward}`];
  // The fee hint follows only where suppliers share one title, and not for lockers: with a fee of
  // $40 and $60 missing, the notes are the sentence with $60, then the hint with $40.
  return isLocker || BuConfigFlags.isSeparateSupplier() ? [spendMore] : [spendMore, ...hints];
}

/**
 * Without a group there is no badge, and the notes are worked out from the whole cart.
 */
export const ownHeading = (cart: CartWsDTO, group: DeliveryGroup | undefined, shop: Shop): Heading => ({
  title: text(getCurrentDeliveryMode(cart) === 'CC' ? 'mybag_label_cc' : 'mybag_label_tolvaryDelivery'),
  notes: ownDeliveryNotes(cart, group, shop),
  fee: feeBadge(group),
});

/** Without a group, all suppliers are under one title. */
export function supplierHeading(group?: DeliveryGroup): Heading {
  if (!group) {
    const toolTip = text('mybag_label_supplierDirectDeliveryTooltips');
    return { title: text('mybag_label_supplierDirectDelivery'), notes: [], toolTip };
  }
  const spendMore = [
    text('mybag_label_sdd_spendMore'),
    { strong: ` ${group.spendmoreEnjoyFree}` },
    ` ${text('mybag_label_sdd_toEnjoyFreeDelivery')}`,
  ];
  // A group that is not free and has nothing left to spend never becomes free, so it gets no note.
  const paidNotes = group.spendmoreEnjoyFreeValue > 0 ? [spendMore] : [];
  // An empty name falls back to the general title. It is still passed on as `supplierName`, where
  // the header takes an empty string as no link.
  return {
    title: group.name || text('checkout_main_sectionTitle_supplierDirectDelivery'),
    notes: group.isFree ? [freeDelivery()] : paidNotes,
    fee: feeBadge(group),
    supplierName: group.name,
  };
}

/**
 * Only the first line is looked at, so its supplier stands for the whole section.
 */
export function virtualHeading([first]: OrderEntryWsDTO[]): Heading {
  // The name comes from a function, because in a replacement string a `$&` in it would be read as
  // a pattern. An empty section or a missing name gives the word "Supplier".
  const naming = (code: string) =>
    MessageCatalogue.getMessage(code).replace('{Supplier}', () => first?.product?.supplierName ?? 'Supplier');
  return {
    title: naming('MYBAG_LABEL_VIRTUAL_PRODUCT_SECTION_TITLE'),
    notes: [[naming('MYBAG_LABEL_VIRTUAL_PRODUCT_REMINDER')]],
  };
}

/**
 * A function and not a constant, so the texts are looked up at each call and not while the module
 * loads.
 */
export const payAndPickHeading = (): Heading => ({
  title: text('mybag_label_payAndPickAtStore'),
  notes: [],
  toolTip: text('mybag_label_payAndPickAtStoreTooltips'),
});
