import type { EStampAccount, MCouponRecord, VoucherRecord } from '@/records/coupon';
import { inMarket } from '../bag/totals';
import type { Call, Calls } from '../call';
import { signedIn } from '../owner';
import { notFound, Refusal } from '../refusal';
import { coupons, findCoupon } from '../shop/coupons';
import type { Text } from '../shop/languages';
import { isoTime } from '../shop/prices';
import { readTable } from '../shop/table';

// Name, then the text in English, Chinese, Thai, Indonesian and Vietnamese.
const rows = readTable(`
birthday|Birthday voucher|生日現金券|บัตรกำนัลวันเกิด|Voucher ulang tahun|Phiếu quà sinh nhật
stamps|Collect stamps for a travel bag|儲印花換旅行袋|สะสมแสตมป์แลกกระเป๋าเดินทาง|Kumpulkan stempel untuk tas travel|Tích tem đổi túi du lịch
masks|20% off masks in our stores|門市面膜八折|มาสก์ลด 20% ที่สาขา|Diskon 20% masker di toko|Giảm 20% mặt nạ tại cửa hàng
firstOrder|Place an order in the app|在應用程式下單|สั่งซื้อผ่านแอป|Belanja lewat aplikasi|Đặt hàng trên ứng dụng
review|Write a review|撰寫評價|เขียนรีวิว|Tulis ulasan|Viết đánh giá
`);

const say = (call: Call, name: string) => call.text(rows.find(([key]) => key === name)?.slice(1) as unknown as Text);
const inDays = ({ shop }: Call, days: number) => isoTime(shop.now().getTime() + days * 86_400_000);

/** Vouchers, stamps and missions come with the card. */
const withCard = <Reward>(call: Call, rewards: Reward[]) => (signedIn(call).number ? rewards : []);

/** The codes that a member holds in this market. Everybody begins with free delivery. */
function heldCodes(call: Call): Set<string> {
  const key = `${signedIn(call).uid} ${call.market.id}`;
  const codes = call.shop.heldCoupons.get(key) ?? new Set(['FREESHIP']);
  call.shop.heldCoupons.set(key, codes);
  return codes;
}

function heldCoupons(call: Call): VoucherRecord[] {
  const codes = heldCodes(call);
  return coupons
    .filter(({ code }) => codes.has(code))
    .map(({ code, name }) => ({
      code,
      voucherCode: code,
      name: call.text(name),
      status: 'READY',
      endDate: inDays(call, 30),
    }));
}

function takeCoupon(call: Call) {
  const codes = heldCodes(call);
  const coupon = findCoupon(call.path.couponId);
  if (!coupon) throw new Refusal('E120001', 'This code is not valid');
  if (coupon.expired) throw new Refusal('E120003', 'This code has run out');
  if (codes.has(coupon.code)) throw new Refusal('E120004', 'The member holds this coupon already');
  codes.add(coupon.code);
  return { voucherCode: coupon.code };
}

function vouchers(call: Call): VoucherRecord[] {
  const value = inMarket(call.market, 30);
  const voucher = { code: 'BIRTHDAY', voucherId: 'EV-1001', status: 'READY', value, endDate: inDays(call, 60) };
  return withCard(call, [{ ...voucher, name: say(call, 'birthday') }]).filter(
    ({ status }) => status === (call.query.voucherStatus ?? status),
  );
}

function storeCoupons(call: Call): MCouponRecord[] {
  if (!call.member || call.body.type === 'USED') return [];
  const validUtilDate = inDays(call, 14).slice(0, 19).replace('T', ' ');
  return [
    { id: 7001, couponCode: 'MASKS20', title: say(call, 'masks'), validUtilDate, redemptionLimit: 1, used: false },
  ];
}

/** What members hold and collect. */
export const rewardCalls: Calls = {
  usersUserIdCouponsAPI: (call) => ({ vouchers: heldCoupons(call) }),
  directECouponIdAPI: takeCoupon,
  postGrabCoupons: takeCoupon,
  usersUserIdOvravouchersAPI: (call) => ({ vouchers: vouchers(call) }),
  mCouponListAPI: (call) => ({ mcouponList: storeCoupons(call) }),
  getAllEstampForCurrentCustomer: (call) => ({
    estamps: withCard<EStampAccount>(call, [{ accountId: 'TRAVEL', name: say(call, 'stamps'), balance: 7 }]),
  }),
  getMissionDetailsApi: (call) => ({
    campaignId: 'GET-STARTED',
    campaignEndDate: inDays(call, 21),
    missions: withCard(call, [
      { missionId: 'first-order', name: say(call, 'firstOrder'), status: 'CAN_CLAIM' },
      { missionId: 'review', name: say(call, 'review'), status: 'OPEN' },
    ]),
  }),
  getCheckTransactionPasswordIsSet(call) {
    if (!signedIn(call).number) throw notFound('Transaction password');
    return {};
  },
};
