/*
 * Offers card holders a table of coupons to show at a till, and tracks how often each was
 * redeemed. The handlers narrow the table to what the caller is offered and join each entry with
 * its uses, which lie under the coupon's id in the caller's holdings. Redeeming adds a use and
 * starts a display period of 15 minutes; expiring ends that period early but keeps the count.
 * Whether a coupon is used is not stored: it follows from the count, the limit, the display period
 * and the shop's clock.
 */
import type { MCouponRecord } from '@/records/coupon';
import type { Call, Calls } from '../../call';
import { Refusal } from '../../refusal';
import { storeCoupons } from '../../shop/campaigns';
import { dayIn, isoTime } from '../../shop/prices';
import { findStore, storesOf } from '../../shop/stores';
import { day, holdingsOf } from '../../state/holdings';
import { say } from './tickets';

type StoreCoupon = (typeof storeCoupons)[number];

/** How long a redeemed coupon's code can be shown. */
const minutesToShow = 15;

/** The one that the app's sample landing page requests. Nobody can redeem it. */
const sample: MCouponRecord = { id: 11, title: 'Sample coupon', redemptionLimit: 0, userRedeemTimes: 0 };

/** For card holders only. The middleware does not refuse an unknown shopper. */
const offered = ({ member }: Call) => (member?.number ? storeCoupons : []);

/**
 * The entry is stored on first access, so later calls get the same object and the redeem and
 * expire calls can change it in place.
 */
function usesOf(call: Call, { id }: StoreCoupon) {
  const all = holdingsOf(call).storeCoupons;
  // Elite members start with a used one.
  const uses = all.get(id) ?? { times: call.member?.group === 'elite' && id === storeCoupons[0]?.id ? 1 : 0 };
  all.set(id, uses);
  return uses;
}

function couponRecord(call: Call, coupon: StoreCoupon): MCouponRecord {
  const { id, code, category, percent, limit } = coupon;
  const { times, shownSince } = usesOf(call, coupon);
  const now = call.shop.now().getTime();
  // Undefined before a redemption and again after an expiry. A coupon redeemed at 12:00 is shown
  // until 12:15.
  const shownUntil = shownSince && shownSince + minutesToShow * 60_000;
  const isPink = id % 2 === 1;
  // With a limit of 1, the first redemption brings quantity to 0 at once, while used stays false
  // for 15 minutes. Until then the coupon is still listed as UNUSED.
  return {
    id,
    couponCode: code,
    type: limit === 1 ? 'SINGLE_USE' : 'MULTIPLE_USE',
    sequence: storeCoupons.indexOf(coupon) + 1,
    title: say(call, code),
    description: say(call, 'showAtTill'),
    tnc: say(call, 'excluded'),
    label: say(call, 'useNow'),
    discountPrice: say(call, 'shareOff', percent),
    image: `${call.origin}/medias/categories/${category}.svg`,
    buttonColor: isPink ? 'pink' : 'purple',
    color: isPink ? '#FE2075' : '#7D28CD',
    validUtilDate: `${dayIn(call.market, now + 14 * day)} 23:59:59`,
    quantity: limit - times,
    redemptionLimit: limit,
    userRedeemTimes: times,
    redeemTimeCounter: minutesToShow * 60,
    redeemingStartTimeWithTimeZone: shownSince ? isoTime(shownSince) : null,
    redeemingEndTimeWithTimeZone: shownUntil ? isoTime(shownUntil) : null,
    // The last redemption counts as used once its code is no longer shown.
    used: times >= limit && (!shownUntil || shownUntil <= now),
    loginRequired: true,
  };
}

function findCoupon(call: Call): StoreCoupon {
  // A shopper without a card number is offered nothing and so gets the same refusal as for an
  // unknown id. Number() also accepts an id sent as text.
  const coupon = offered(call).find(({ id }) => id === Number(call.body.mcouponId));
  if (!coupon) throw new Refusal('3101', 'There is no such coupon');
  return coupon;
}

function couponsOfStore(call: Call): MCouponRecord[] {
  const store = findStore(call.market.id, call.body.storeName);
  // The test for undefined matters: in a market without stores the first one would be undefined
  // too, and the comparison alone would hold.
  const isFirst = store !== undefined && store === storesOf(call.market.id)[0];
  return offered(call)
    .filter(({ isLocal }) => isLocal && isFirst)
    .map((coupon) => couponRecord(call, coupon));
}

/** M-coupons: those that members show at a till. */
export const storeCouponCalls = {
  mCouponListAPI(call) {
    const { type } = call.body;
    // Without this check any other type would be answered like UNUSED, since the filter below only
    // compares with USED.
    if (type !== 'USED' && type !== 'UNUSED') throw new Refusal('3100', 'The type is USED or UNUSED');
    const all = offered(call).map((coupon) => couponRecord(call, coupon));
    return { mcouponList: all.filter(({ used }) => used === (type === 'USED')) };
  },
  // The sample is compared first, so it can be shown without a card number, where findCoupon would
  // refuse.
  mCouponDetailAPI: (call) =>
    Number(call.body.mcouponId) === sample.id ? sample : couponRecord(call, findCoupon(call)),
  mCouponRedeemAPI(call) {
    const coupon = findCoupon(call);
    const uses = usesOf(call, coupon);
    // Checked before anything changes, so a refused redemption neither adds a use nor restarts the
    // display period.
    if (uses.times >= coupon.limit) throw new Refusal('3102', 'This coupon was used already');
    uses.times += 1;
    uses.shownSince = call.shop.now().getTime();
    return { mcouponId: coupon.id };
  },
  mCouponExpiredAPI(call) {
    const coupon = findCoupon(call);
    // With no start time left, couponRecord finds no end either, so a coupon at its limit comes
    // back as used at once.
    usesOf(call, coupon).shownSince = undefined;
    return couponRecord(call, coupon);
  },
  mCouponReferStoreAPI: (call) => ({ mcouponList: couponsOfStore(call) }),
  mCouponReferStoreIsUsedAPI(call) {
    const mcouponList = couponsOfStore(call);
    // An empty list gives true, because every() holds when there is nothing to test.
    return { isUsed: mcouponList.every(({ used }) => used), mcouponList };
  },
} satisfies Calls;
