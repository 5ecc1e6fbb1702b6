import { compareVersions } from '@/basics/compare-versions';
import { DateUtils } from '@/basics/date-utils';
import { NullCheck } from '@/basics/null-check';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { serverNow } from '@/config/server-clock';
import { isRunning } from '@/features/loyalty';
import { Interruptions } from '@/navigation/interruptions';
import { NavigationService } from '@/navigation/navigation-service';
import { appVersion } from '@/platform/app-info';
import type { Advertisement } from '@/records/advertisement';
import type { MissionCampaign } from '@/records/mission';
import type { WhatsNewEntry } from '@/records/whats-new';
import { ModifaceHelper } from '@/rules/try-on/modiface-helper';
import { MemberSession } from '@/session/member-session';
import { AdvertisementActions } from '@/store/advertisement/actions';
import { AppConfigActions } from '@/store/app-config/actions';
import { currentStore, dispatch } from '@/store/current-store';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { LoginActions } from '@/store/login/actions';
import { MissionActions } from '@/store/mission/actions';

/** Increases with each load: what an earlier one has found must not open any more. */
let lastLoad = 0;

/**
 * Pop-ups open over the home, one after the other. A shopper who has left the home by now gets them on their return, if
 * they are still the one they are meant for.
 */
function whenHome(open: () => void): void {
  const load = lastLoad;
  const isForMember = MemberSession.isLogin();
  const openIfCurrent = () => load === lastLoad && isForMember === MemberSession.isLogin() && open();
  Interruptions.whenWelcome(openIfCurrent, 'Home');
}

function showAdvertisement(data: Advertisement): void {
  const target = data.ladingTarget ?? '';
  if (target.includes('TINTLY') && !ModifaceHelper.isEnableModiface()) return;
  if (!target.includes('REMCOUP')) {
    // Without its picture there is nothing to see.
    if (NullCheck.isValidURL(data.image)) whenHome(() => NavigationService.push('HomeAdPopupPage', { data }));
    return;
  }
  const redeemCouponId = target.split('/').at(-1);
  const params = { data, showRedeemPopup: true, redeemCouponId };
  const showRedeem = () => whenHome(() => NavigationService.push('HomeAdPopupPage', params));
  if (!MemberSession.isLogin()) {
    showRedeem();
    return;
  }
  const showUnlessHeld = () => {
    const vouchers = currentStore.state()?.ecouponvouchers?.couponListWsDTO?.vouchers ?? [];
    if (!vouchers.some(({ voucherCode }) => voucherCode === redeemCouponId)) showRedeem();
  };
  dispatch(ECouponVoucherActions.getUsersUserIdCoupons(showUnlessHeld, () => undefined));
}

function loadAdvertisements(): void {
  const show = (reply?: { data?: Advertisement[] }) => {
    for (const one of reply?.data ?? []) if (one.type === 'FULL_SCREEN_AD') showAdvertisement(one);
  };
  dispatch(AdvertisementActions.getAdvertisementList({}, show, () => undefined));
}

async function showNews(reply?: { data?: WhatsNewEntry[] }): Promise<void> {
  const [first] = reply?.data ?? [];
  const seen = await LocalStorage.getItem(StorageKey.SAVED_WHATSNEW_LAST_PUBLISH_TIME);
  const published = first?.publishTimeString ?? '';
  const isForThisApp = first && compareVersions(first.appVersion, appVersion()) <= 0;
  const isNew = !seen || DateUtils.convertISO8601ToTimestamp(seen) < DateUtils.convertISO8601ToTimestamp(published);
  if (isForThisApp && isNew) {
    whenHome(() => {
      NavigationService.push('HomeWhatsNewPage', { data: reply?.data });
      LocalStorage.saveItem(StorageKey.SAVED_WHATSNEW_LAST_PUBLISH_TIME, published);
    });
  } else loadAdvertisements();
}

/** The news of the release, else the shop's advertisements. Neither is shown at the first start. */
async function loadNewsOrAdvertisements(): Promise<void> {
  if (!BuConfigFlags.isEnableWhatsNewPage()) loadAdvertisements();
  else if (await LocalStorage.getItem(StorageKey.WHATSNEW_FIRST_LAUNCH)) {
    dispatch(AppConfigActions.getWhatsNewList({}, showNews, () => undefined));
  } else LocalStorage.saveItem(StorageKey.WHATSNEW_FIRST_LAUNCH, true);
}

function showMissions(reply?: MissionCampaign): void {
  if (!reply) return;
  const { missions = [], campaignId } = reply;
  dispatch(MissionActions.setMissionSize(missions.length));
  if (!isRunning(reply, serverNow())) return;
  // Until the shopper returns to the home, a reward may be claimed elsewhere.
  if (!Interruptions.areWelcome('Home')) {
    whenHome(loadMissions);
    return;
  }
  const data = missions.filter(({ status }) => status === 'CAN_CLAIM');
  if (data.length > 0) whenHome(() => NavigationService.push('ClaimRewardsPage', { data, campaignId }));
  else whenHome(() => NavigationService.push('EarnRewardsPage', reply));
}

function loadMissions(): void {
  dispatch(MissionActions.getMissionDetails(currentStore.region(), 'current', showMissions, () => undefined));
}

/** Members who were away for long are asked for their interests again. */
function showInterests(reply?: { isLongAbsence?: boolean }): void {
  if (reply?.isLongAbsence) whenHome(() => NavigationService.push('InterestSelection', { isUserLongAbsence: true }));
}

/** The recommendation service identifies members by a hashed id, which is not available right after a sign-in. */
function checkLongAbsence(): void {
  const check = () => dispatch(AppConfigActions.postCheckLongAbsence({}, showInterests, () => undefined));
  if (currentStore.state()?.user.userHasdedId) check();
  else dispatch(LoginActions.getUserHashedId({ onSuccess: check }));
}

/** Loads everything that may cover the home. */
export function loadPopUps(): void {
  lastLoad += 1;
  loadNewsOrAdvertisements();
  if (!MemberSession.isLogin()) return;
  if (BuConfigFlags.isMissionRewardsEnable()) loadMissions();
  if (BuConfigFlags.showInterestSelectionOnRegister()) checkLongAbsence();
}
