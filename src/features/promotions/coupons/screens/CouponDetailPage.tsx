import { useCallback, useEffect, useRef, useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { Routes, ScreenProps } from '@/navigation/routes';
import { GrabCouponSortBy } from '@/rules/coupons/coupon-enums';
import { isOver, isReady } from '@/rules/coupons/coupon-status';
import { Screen } from '@/ui/layout/Screen';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { RisingToast } from '@/ui/overlays/RisingToast';
import { PageImages } from '@/ui/pictures/page-images';
import type { Load } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Coupon } from '../card/Coupon';
import { CouponFacts } from '../detail/CouponFacts';
import { productsOf } from '../detail/coupon-products';
import { openProducts } from '../detail/open-products';
import { StoreUse } from '../detail/StoreUse';
import { fetchGrabCoupons, grabCoupon } from '../grab-coupon';

type Params = Routes['CouponDetailPage'];

/** The coupon that the page was opened with, until the list of available ones contains a newer record of it. */
function useCoupon({ voucher, code = voucher?.code, isGrabbed, isECoupon_And_EVoucher: isOwn }: Params) {
  const [coupon, setCoupon] = useState<Params['voucher']>(
    voucher && { ...voucher, grabbed: isGrabbed ?? voucher.grabbed },
  );
  const [status, setStatus] = useState<Load['status']>('loading');
  const latest = useRef(0);

  const reload = useCallback(async () => {
    latest.current += 1;
    const turn = latest.current;
    setStatus('loading');
    const offered = await fetchGrabCoupons({ sortBy: GrabCouponSortBy.ALL }).catch(() => undefined);
    if (turn !== latest.current) return;
    setCoupon((shown) => offered?.find((one) => one.code === code) ?? shown);
    setStatus(offered ? 'ready' : 'failed');
  }, [code]);

  // It may have been grabbed above its products, or a guest may have signed in.
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront && !isOwn) reload();
  }, [isInFront, isOwn, reload]);

  const load: Load = { status: coupon ? 'ready' : status, reload };
  return { coupon, load };
}

function CouponDetails(params: Params) {
  const { coupon, load } = useCoupon(params);
  const [hasGrabbed, setHasGrabbed] = useState(false);
  const voucher = coupon && { ...coupon, grabbed: hasGrabbed || Boolean(coupon.grabbed) };

  async function grab(): Promise<void> {
    if (!voucher || !(await grabCoupon(voucher, 'CouponDetailsPage', load.reload))) return;
    setHasGrabbed(true);
    load.reload();
  }

  const products = voucher && productsOf(voucher);
  const seeProducts = products && {
    label: I18n.translate('coupon_detail_products'),
    onPress: () => openProducts(voucher, products),
  };
  return (
    <Screen
      title={I18n.translate('coupon_detail_title')}
      testID="coupon-detail"
      ground="page"
      isPadded
      load={load}
      isEmpty={!voucher}
      empty={{
        picture: PageImages.coupon_empty_icon(),
        text: I18n.translate('coupon_detail_gone'),
        button: {
          label: I18n.translate('grabCoupon_title'),
          onPress: () => NavigationService.navigate('GrabCouponPage'),
        },
      }}
      button={
        voucher?.grabbed
          ? seeProducts
          : { label: I18n.translate('coupon_detail_grab'), onPress: grab, secondary: seeProducts }
      }
      overlay={<RisingToast text={I18n.translate('grabCoupon_label_addedToMyCoupon')} count={hasGrabbed ? 1 : 0} />}
    >
      {voucher && (
        <>
          <Coupon voucher={voucher} fromPage="CouponDetailsPage" isDisableToNextPage={isOver(voucher)} />
          {voucher.grabbed && isReady(voucher) && (
            <CustomText variant="body" color="success">
              {I18n.translate('coupon_detail_held')}
            </CustomText>
          )}
          <CouponFacts voucher={voucher} />
          <StoreUse voucher={voucher} />
        </>
      )}
    </Screen>
  );
}

/** One coupon, on offer or the member's own: its terms, its products and its code for a store. */
export default function CouponDetailPage({ route: { params } }: ScreenProps<'CouponDetailPage'>) {
  // The open page may be reused for another coupon.
  return <CouponDetails key={params.code} {...params} />;
}
