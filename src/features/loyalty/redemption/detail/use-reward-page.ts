import { useEffect, useReducer, useState } from 'react';
import { AppEvents } from '@/alerts/app-events';
import { Dialogs } from '@/alerts/dialogs';
import { delay } from '@/basics/delay';
import { useOneRequest } from '@/flows/use-one-request';
import { Interruptions } from '@/navigation/interruptions';
import type { ScreenProps } from '@/navigation/routes';
import type { ProductWsDTO } from '@/records/product';
import { currentStore, storeState } from '@/store/current-store';
import { OpenRedemptions } from '@/store/member-points/open-redemptions';
import { useAppSelector } from '@/store/use-app-selector';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { useLoad } from '@/ui/states/page-load';
import { loadBalance, pointsIn } from '../../points/requests';
import { loadRewards, loadTopTen, refusalOf, showRefusal } from '../requests';
import { ALREADY_REDEEMED, isInsufficient, isQuotaUsed, pointsOf, stockStatus } from '../reward-rules';
import { confirmRedemption, showInsufficientPoints, showRedeemed } from './dialogs';
import { loadProduct, releaseProduct } from './load-product';
import { redeem } from './redeem';

/** Lets the backend book points that were earned or spent a moment ago, before the balance is checked. */
const BOOKING_TIME = 1000;
const quotaUsed = ['E193003', 'E193005'];
const SOLD_OUT = 'E111042';

const ignore = () => undefined;

/** The state of a redemption product's page, and the action of its button. */
export function useRewardPage({ route, navigation }: ScreenProps<'RedemptionCentreDetail'>) {
  const [isOnceOnly, setIsOnceOnly] = useState(false);
  // The product when the backend said that it is sold out; the next load decides again.
  const [refusedAsSoldOut, setRefusedAsSoldOut] = useState<ProductWsDTO>();
  const balance = useAppSelector(({ points }) => pointsIn(points.userWsDTO));
  const runOnce = useOneRequest();

  const load = useLoad(async () => {
    if (!currentStore.state()?.cart.top10OrderedMemberRedemptionProducts) loadTopTen().catch(ignore);
    // An unknown balance would look like too few points.
    const isKnown = currentStore.state()?.points.userWsDTO?.pointBalanceInformation;
    const fresh = isKnown ? loadBalance().catch(ignore) : loadBalance();
    const [loaded] = await Promise.all([loadProduct(route.key, route.params), fresh]);
    const open = await OpenRedemptions.find(storeState(), loaded.product?.code ?? '');
    return { ...loaded, mayBeRedeemed: Boolean(open) };
  }, route.params.productCode);
  const { data } = load;
  const shown = data?.product?.ovraIsPointRedemption ? data : undefined;
  const product = shown?.product;

  useEffect(() => () => releaseProduct(route.key), [route.key]);

  // Closes the page when there is nothing to redeem; under another page, once the member is back.
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!data || data.product?.ovraIsPointRedemption || !isInFront) return;
    const toCentre = () => navigation.popTo('RedemptionCentreHome');
    if (data.product) {
      const { baseProduct, code } = data.product;
      navigation.replace('ProductDetailPage', { productCode: baseProduct ?? code, variantCode: code });
    } else if (data.message) Dialogs.showApiError(data.message, { onOneBtnPress: toCentre });
    else toCentre();
  }, [data, navigation, isInFront]);

  // After an attempt the product may have changed. All product pages share one slice, so only the one in front loads.
  const [attempts, countAttempt] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    if (attempts === 0 || !isInFront) return;
    load.refresh();
    return load.cancel;
  }, [attempts, isInFront, load]);

  useEffect(() => {
    if (!product) return;
    let isCurrent = true;
    loadRewards().then((vouchers) => {
      if (!isCurrent) return;
      const isUsedUp = isQuotaUsed(product, vouchers);
      setIsOnceOnly(isUsedUp);
      if (isUsedUp) AppEvents.emit(ALREADY_REDEEMED);
    }, ignore);
    return () => {
      isCurrent = false;
    };
  }, [product]);

  async function spendPoints(chosen: ProductWsDTO): Promise<void> {
    await delay(BOOKING_TIME);
    if ((await redeem(chosen)) === 'insufficient') return showInsufficientPoints();
    showRedeemed();
    countAttempt();
  }

  function showNotRedeemed(failure: unknown): void {
    const code = refusalOf(failure);
    showRefusal(failure);
    if (quotaUsed.includes(code)) setIsOnceOnly(true);
    if (code === SOLD_OUT) setRefusedAsSoldOut(product);
    countAttempt();
  }

  async function spendOnce(chosen: ProductWsDTO): Promise<void> {
    const answered = Interruptions.awaitAnswer();
    await runOnce(() => spendPoints(chosen), showNotRedeemed).finally(answered);
  }

  const isSoldOut = product === refusedAsSoldOut || stockStatus(product) === 'outOfStock';
  // The next press finds out whether an earlier one has spent the points.
  const isShort = !!product && !data?.mayBeRedeemed && isInsufficient(product, balance);
  const obstacle = isSoldOut ? 'outOfStock' : isShort && 'insufficientPoint';
  const button = {
    /** The suffix of its text's key. */
    name: isOnceOnly ? 'redeemOnceOnly' : obstacle || 'redeem',
    isOff: Boolean(obstacle),
    press(): void {
      if (!product) return;
      if (isOnceOnly) Dialogs.showLocal('redemptionProduct_alert_redeemOnceOnly');
      else confirmRedemption(pointsOf(product), () => spendOnce(product));
    },
  };
  return { load, shown, button };
}
