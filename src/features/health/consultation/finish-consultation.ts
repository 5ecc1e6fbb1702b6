import { asList } from '@/basics/as-list';
import { DateUtils } from '@/basics/date-utils';
import { firstReason, isRefusal, responseOf } from '@/basics/outcome';
import { AppConfigHelper } from '@/config/app-config-helper';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { serverNow } from '@/config/server-clock';
import { crashService } from '@/platform/crash-service';
import type { CartWsDTO } from '@/records/cart';
import { ask } from '@/store/ask';
import { expressCart } from '@/store/current-cart';
import { currentStore, dispatch, storeState } from '@/store/current-store';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';
import { cartPath, removePrescription } from './express-cart';
import { type Prescribed, readPrescription } from './signals';

/** Where the member is sent: to the filled bag, back to the landing page for another try, or out of the service. */
export interface Ending {
  to: 'bag' | 'landing' | 'out';
  /** Shown first: a text or its key. */
  text?: string;
}

const unavailable: Ending = { to: 'landing', text: 'vaz2uz_service_unavailable_msg' };

/** Never log whole answers or errors: they contain their request's headers, and with them the member's token. */
const report = (what: string, facts: object) =>
  crashService.captureWarning(JSON.stringify({ case: `Vaz2Uz - ${what}`, ...facts }));

async function isPaid(code: string): Promise<boolean> {
  const orders = await ask((done, failed) =>
    Vaz2uzActions.getHybrisAllOrders({ baseSiteId: currentStore.region() }, done, failed),
  ).catch(() => []);
  return asList(orders).some(({ eprescriptionCode }) => eprescriptionCode === code);
}

const hasTimedOut = ({ expirationTime }: CartWsDTO) =>
  serverNow() > DateUtils.convertISO8601ToTimestamp(expirationTime);

/** The medicine leaves the bag even when the partner cannot be reached. */
async function cancelOrder(PrescriptionCode: string, CancelReason: string): Promise<void> {
  const order = { SessionId: storeState().vaz2uz.sessionId, PrescriptionCode, CancelReason };
  await ask((done, failed) => Vaz2uzActions.cancelDoctorOrder(order, done, failed)).catch(() => undefined);
  await removePrescription();
}

async function fill({ code, orderEntries }: Prescribed, note?: string): Promise<Ending> {
  const { baseSiteId, cartId } = cartPath();
  let text = note;
  try {
    const answer = await ask((done, failed) =>
      Vaz2uzActions.setHybrisPrescriptionCart(
        { baseSiteId, cartId, ePrescriptionCode: code, orderEntries },
        done,
        failed,
      ),
    );
    const statusCodes = asList(answer?.data?.cartModifications).map(({ statusCode }) => statusCode);
    if (statusCodes[0] === 'noStock' || statusCodes[0] === 'fail') {
      report('setHybrisPrescriptionCart invalid statusCode', { statusCodes, cartId, orderEntries });
      await removePrescription();
      return { to: 'landing', text: MessageCatalogue.getMessage('RC_E110010') || 'vaz2uz_service_out_of_stock_msg' };
    }
  } catch (error) {
    const { msgCode, message } = firstReason(error) ?? {};
    report('setHybrisPrescriptionCart error', { status: responseOf(error)?.status, msgCode, cartId, orderEntries });
    if (isRefusal(error)) return { to: 'landing', text: message || 'general_default_error_message' };
    // The bag shows what became of it. A new consultation would prescribe the medicine again.
    text = 'vaz2uz_cart_unconfirmed';
  }
  dispatch(Vaz2uzActions.createCmsSchedulePush({ cartId }));
  const timeSpan = Math.floor(Date.now() / 1000) + AppConfigHelper.getVaz2UzClearCartTime() * 60;
  dispatch(Vaz2uzActions.setAppCartCountDown({ timeSpan, prescriptionCode: code }));
  return { to: 'bag', text };
}

/** The express bag may contain other products, this prescription already, or an older one. */
async function putIntoBag(prescribed: Prescribed): Promise<Ending> {
  const cart = expressCart();
  if (!cart.entries?.some(({ product, quantity }) => product?.code && quantity)) return fill(prescribed);

  const { code, orderEntries } = prescribed;
  const facts = { prescriptionCode: code, orderEntries };
  const oldCode = cart.eprescriptionCode;
  if (oldCode === code) {
    if (!hasTimedOut(cart)) return fill(prescribed, 'vaz2uz_service_pending_checkout_msg');
    report('Prescription timeout', { ...facts, shouldCheckout: false, reason: 'Timeout' });
    await cancelOrder(code, 'Timeout');
    return { to: 'out', text: 'vaz2uz_service_invalid_timeout_order_msg' };
  }
  if (oldCode) {
    const reason = 'Customer has new prescription';
    const more = { oldPrescriptionCode: oldCode, shouldCheckout: true, reason };
    report('New Prescription with existing old prescription in cart', { ...facts, ...more });
    await cancelOrder(oldCode, reason);
  }
  return fill(prescribed, 'vaz2uz_service_move_to_save_for_later_msg');
}

/** Checks the prescription that the partner's page has in its last address, and fills the express bag with it. */
export async function finishConsultation(url: string): Promise<Ending> {
  let prescribed: Prescribed | undefined;
  try {
    prescribed = readPrescription(url);
  } catch (error) {
    return { to: 'out', text: `Invalid url: ${error}` };
  }
  if (!prescribed) return { to: 'out', text: 'vaz2uz_prescription_finished_with_no_prescription' };

  const { code: prescriptionCode } = prescribed;
  if (!prescriptionCode) return unavailable;
  const record = await ask((done, failed) =>
    Vaz2uzActions.getDoctorPrescriptionDetail({ prescriptionCode }, done, failed),
  ).catch(() => undefined);
  if (!record) return unavailable;
  if (String(record.PrescriptionStatus) !== '2') return { to: 'out', text: 'vaz2uz_service_invalid_prescription_msg' };
  if (await isPaid(prescriptionCode)) return { to: 'out', text: 'vaz2uz_service_invalid_paid_order_msg' };
  return putIntoBag(prescribed);
}
