import { randomUUID } from 'node:crypto';
import { findCart } from '../../bag/find-cart';
import { earnsOffer, findSavedCard, offerRecord, paymentAccountOf } from '../../bag/payment';
import { cartRecord } from '../../bag/record';
import { isStaff, staffAllowance } from '../../bag/staff-discount';
import { reachedOffers } from '../../bag/totals';
import type { Call, Calls } from '../../call';
import { signedIn } from '../../owner';
import { notFound, Refusal } from '../../refusal';
import { type BankOffer, bankOffersOf, partnerProgram } from '../../shop/bank-offers';
import { checkBankCode, sendBankCode } from './bank-codes';

const usesOfEachOffer = 3;
export const usesLeft = (call: Call, { uid }: BankOffer) =>
  usesOfEachOffer - (paymentAccountOf(call).usedOffers[uid] ?? 0);

function applyOffer(call: Call) {
  const cart = findCart(call);
  const offer = reachedOffers(cart, call.market).find(({ uid }) => uid === call.query.bankDayUid);
  if (!offer) throw new Refusal('E170010', 'This offer is not open to this cart');
  if (offer.accountId) {
    if (offerRecord(call, offer).needEnrollment) throw new Refusal('E170011', 'No card is linked to the programme');
    if (usesLeft(call, offer) <= 0) throw new Refusal('E170010', 'This offer is used up');
  }
  if (!earnsOffer(offer, cart.paymentMode, findSavedCard(call, cart.savedCard))) {
    throw new Refusal('E130012', 'This way to pay does not earn the bank offer');
  }
  cart.bankOffers = [...new Set([...(cart.bankOffers ?? []), offer.uid])];
  return cartRecord(call, cart);
}

function accountBalance(call: Call) {
  signedIn(call);
  const type = call.path.CrmAccountInfoType;
  if (type === 'STAFF_DISCOUNT_BALANCE') {
    return { entries: isStaff(call) ? [{ accountId: '1924', calculatedBalance: staffAllowance(call) }] : [] };
  }
  if (type !== `BANKPROMO_${partnerProgram}`) throw notFound('Account type');
  const offers = bankOffersOf(call.market).filter(({ accountId }) => accountId);
  return { entries: offers.map((offer) => ({ accountId: offer.accountId, calculatedBalance: usesLeft(call, offer) })) };
}

/** The account of a card holder in Hong Kong; nobody else can join the programme. */
function programAccount(call: Call) {
  if (call.market.id !== 'tvyhk' || call.path.program !== partnerProgram) throw notFound('Programme');
  if (!signedIn(call).number) throw new Refusal('E170016', 'The programme is for card holders');
  return paymentAccountOf(call);
}

/**
 * Accepts the data that the bank's page has returned. The card is added to the saved ones, and replaces any linked one.
 */
function linkCard(call: Call) {
  const account = programAccount(call);
  const { token, memberUid, card: linked } = account.cardLink ?? {};
  const { EUID, CID, UID } = call.body;
  if (!linked || EUID !== token || CID !== linked.id || UID !== memberUid) {
    throw new Refusal('E170013', 'The page has run out');
  }
  if (!account.cards.some(({ number }) => number === linked.number)) account.cards.push(linked);
  for (const card of account.cards) card.isEnrolled = card.number === linked.number;
  account.cardLink = undefined;
  return {};
}

export const bankOfferCalls = {
  getBankDayPromotionApi(call) {
    const offers = reachedOffers(findCart(call), call.market).map((offer) => offerRecord(call, offer));
    // Only the offers on a cart name their programme.
    return { bankDayPromotions: offers.map(({ subClubProgramName: _, ...offer }) => offer) };
  },
  applyBankDayPromotionApi: applyOffer,
  removeBankDayPromotionApi(call) {
    const cart = findCart(call);
    cart.bankOffers = cart.bankOffers?.filter((uid) => uid !== call.query.bankDayUid);
    return cartRecord(call, cart);
  },
  getCRMAccountBalance: accountBalance,

  getBankPromotionLinkCard(call) {
    const token = randomUUID();
    programAccount(call).cardLink = { token, memberUid: signedIn(call).uid };
    return { url: `${call.origin}/bank/linkCard?token=${token}` };
  },
  postUpdatePointroveBindCardInfo: linkCard,
  requestPointroveCardPromotionOtp(call) {
    programAccount(call);
    return {
      token: sendBankCode(call, partnerProgram),
      target: `****${signedIn(call).mobile.slice(-4)}`,
      smsTimespan: 60_000,
    };
  },
  validatePointroveCardPromotion(call) {
    programAccount(call);
    checkBankCode(call, partnerProgram, call.body.passphrase, call.body.token ?? '');
    return {};
  },
} satisfies Calls;
