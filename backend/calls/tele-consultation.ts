/*
 * Answers the calls around a doctor's consultation and moves a prescription into and out of the
 * cart. The cart's ePrescriptionCode note marks that it holds a prescription: adding one sets the
 * note, deleting clears it, and both read it first to decide what happens to the lines already
 * there. The remaining calls build addresses or return the cart.
 */
import { findCart } from '../bag/find-cart';
import { cartRecord } from '../bag/record';
import type { Calls } from '../call';
import { Refusal } from '../refusal';
import { findVariant } from '../shop/products';
import { findStore } from '../shop/stores';
import { addUnits } from '../state/carts';
import { savedForLaterCalls } from './saved-for-later';
import { storeRecord } from './stores';

/** The partner's doctors, and their prescriptions in the express cart. */
export const teleConsultationCalls = {
  // Without a store there is no consultation to open, which the caller sees from status 1 and the
  // empty address.
  postStartMedicationApproval: ({ body, origin, language }) =>
    body.StoreId
      ? { StatusCode: 0, RedirectURL: `${origin}/consultation?session=${body.SessionId}&lang=${language}` }
      : { StatusCode: 1, RedirectURL: '' },
  postVendorCancelOrder: () => ({ StatusCode: 0 }),
  getPrescriptionDetails: ({ query }) => ({ PrescriptionCode: query.prescriptionCode, PrescriptionStatus: 2 }),
  getViewPrescription: ({ query, origin, language }) => ({
    PrescriptionURL: `${origin}/consultation/prescription?code=${query.prescriptionCode}&lang=${language}`,
  }),

  postEPrescriptionBatch(call) {
    const cart = findCart(call);
    const entries: { product?: { code?: string }; quantity?: number }[] = call.body.orderEntries ?? [];
    // A prescription is ordered separately, and once: other products are saved for later.
    if (!cart.notes.ePrescriptionCode) {
      // The codes must be read before the lines are emptied below, or there would be nothing to
      // save.
      const productCodes = cart.lines.map(({ variant }) => variant.code).join(',');
      // Reuses the shopper's own save-for-later call, with the query replaced by the codes of the
      // whole cart.
      savedForLaterCalls.moveCartEntriesToNextTimePurchaseApi?.({ ...call, query: { productCodes } });
    }
    // When the cart already held a prescription, its lines are replaced without being saved.
    cart.lines = [];
    cart.notes.ePrescriptionCode = call.query.ePrescriptionCode;
    return {
      cartModifications: entries.map(({ product, quantity = 1 }) => {
        const variant = findVariant(product?.code);
        if (!variant) throw new Refusal('E110001', `${product?.code} is not sold here`);
        // The quantity reported is what addUnits returns, not what was asked for; 0 becomes
        // "noStock".
        const added = addUnits(cart, variant, quantity, call.shop.stockOf(variant));
        return { statusCode: added > 0 ? 'success' : 'noStock', quantity: added };
      }),
    };
  },
  deleteEPrescription(call) {
    const cart = findCart(call);
    // Without a prescription code the lines stay untouched. Otherwise just the prescription
    // products go, and anything else remains.
    if (cart.notes.ePrescriptionCode)
      cart.lines = cart.lines.filter(({ variant }) => !variant.product.traits.prescription);
    // Clearing the note makes the next batch save the ordinary products again before it empties
    // the cart.
    cart.notes.ePrescriptionCode = undefined;
    return {};
  },
  postRestoreSaveForLater: (call) => cartRecord(call, findCart(call)),
  getRefreshPickUpStore(call) {
    const cart = findCart(call);
    const store = findStore(call.market.id, cart.store);
    // pickupStore stays empty when no store is found for the cart.
    return { ...cartRecord(call, cart), pickupStore: store && storeRecord(call, store) };
  },
  postCreateSchedulePush: () => ({}),
  postDeleteSchedulePush: () => ({}),
} satisfies Calls;
