import { I18n } from '@/config/language/i18n';
import { isInLastDays, splitAtMatches, tagOf } from './card/card-rules';
import { productsOf } from './detail/coupon-products';
import { featuredOf, searchCoupons, sectionsOf } from './grab/grab-rules';
import { rowModelOf } from './wallet/e-coupon-row-model';

const now = Date.parse('2026-03-10T12:00:00Z');
const inHours = (hours: number) => new Date(now + hours * 3_600_000).toISOString();

describe('the card', () => {
  test.each([
    [95, 'expiring', false],
    [96, undefined, false],
    [71, 'expiring', true],
    [-20, 'expiring', true],
    [-36, undefined, true],
    [-50, undefined, false],
  ])('ending in %i hours has the tag %s and a red date: %s', (hours, tag, isRed) => {
    const coupon = { endDate: inHours(hours) };
    expect([tagOf(coupon, now), isInLastDays(coupon, now)]).toEqual([tag, isRed]);
  });

  test.each([
    [{ endDate: inHours(20) }, { isJustForYou: true }, 'justForYou'],
    [{ startDate: inHours(-80) }, {}, 'new'],
    [{ startDate: inHours(-1), couponCreationDate: inHours(-100) }, {}, undefined],
    [{ endDate: inHours(20), startDate: inHours(-1), status: 'REDEEMED' }, { isDisabled: true }, 'used'],
    [{ status: 'RESERVED' }, { isDisabled: true }, 'used'],
    [{ status: 'EXPIRED' }, { isDisabled: true }, 'expired'],
  ])('%j as %j is tagged %s', (coupon, look, tag) => expect(tagOf(coupon, now, look)).toBe(tag));

  test.each([
    ['ส่งฟรี', '', ['ส่งฟรี']],
    ['free delivery', 'DELI', ['free ', 'deli', 'very']],
    ['Masks (5+1)', '(5+', ['Masks ', '(5+', '1)']],
  ])('cuts "%s" around "%s"', (title, text, pieces) => expect(splitAtMatches(title, text)).toEqual(pieces));
});

describe('the coupons on offer', () => {
  test('five are featured, by complete ranks from 1 and only with a picture', () => {
    const ranked = [2, 1, 1, 0, 1.5, 3, 2, 1e9].map((feature, at) => ({
      code: `${at}`,
      feature,
      featureImage: { url: '/a' },
    }));
    expect(featuredOf([{ code: 'bare', feature: 1 }, ...ranked]).map(({ code }) => code)).toEqual([
      '1',
      '2',
      '0',
      '6',
      '5',
    ]);
  });

  test('are found by name or long description, and grouped in a fixed order', () => {
    const found = searchCoupons(
      [
        { code: 'a', name: 'Sun care', discountType: 'PRODUCT_COUPON' },
        { code: 'b', longDescription: 'On Sundays', discountType: 'FREE_DELIVERY' },
        { code: 'c', name: 'Lips', discountType: 'PRODUCT_COUPON' },
        { code: 'd', name: 'Sun', discountType: 'LOTTERY' },
      ],
      'SUN',
    );
    expect(sectionsOf(found).map(({ coupons }) => coupons.map(({ code }) => code))).toEqual([['b'], ['a']]);
  });

  const free = { discountType: 'FREE_DELIVERY', code: 'A&B' };
  test.each([
    [{ discountType: 'PRODUCT_COUPON', activationCode: 'X' }, { list: { couponCode: 'X' } }],
    [free, { list: { fullQuery: ':bestSeller:category:1' } }],
    [{ ...free, couponPLP: '/search?q=a' }, { link: '/search?q=a&redeemDigitalCoupon=A%26B' }],
    [{ ...free, couponPLP: '/search' }, { link: '/search?redeemDigitalCoupon=A%26B' }],
    [{ ...free, status: 'REDEEMED' }, undefined],
    [{ discountType: 'LOTTERY' }, undefined],
  ])('the products of %j', (coupon, products) => expect(productsOf(coupon)).toEqual(products));
});

describe('a row of the wallet', () => {
  beforeAll(() => jest.spyOn(I18n, 'translate').mockImplementation((key) => key.replace(/.*label_/, '')));

  test.each([
    [{ status: 'READY', endDate: inHours(30) }, now, ['UNUSED', '2 days_left', 'T']],
    [{ status: 'ready', endDate: inHours(20) }, now, ['UNUSED', '1 day_left', 'T']],
    [{ status: 'READY', endDate: inHours(-1) }, now, [undefined, '', 'T']],
    [{ status: 'READY', endDate: inHours(30) }, undefined, [undefined, '', '']],
    [{ status: 'RESERVED' }, now, ['USED', 'used', '']],
    [{ status: 'CANCELLED' }, now, ['EXPIRED', 'expired', '']],
    [{}, now, [undefined, '', '']],
  ])('%j at the server time %s', (record, time, expected) => {
    const model = rowModelOf({ ...record, terms: 'T' }, time);
    expect([model.couponStatus, model.couponStatusTitle, model.couponTnc]).toEqual(expected);
  });

  test('a used voucher of the provider shows its conditions', () => {
    const voucher = {
      status: 'REDEEMED',
      voucherSourceType: 'E_WALLET',
      description: 'D',
      terms: 'T',
      discountValue: 'V',
    };
    expect([rowModelOf({ ...voucher, limitations: 'L' }).couponDesc, rowModelOf(voucher).couponDesc]).toEqual([
      'L T V',
      'D T V',
    ]);
  });
});
