import { Platform } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { type Occlusion, UXCam } from '@/platform/uxcam';
import { getCurrentDeliveryMode } from '@/rules/bag/delivery-class';
import { MemberSession } from '@/session/member-session';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore, dispatch } from '@/store/current-store';
import { UxcamActions } from '@/store/uxcam/actions';
import { FaTracker } from './fa-tracker';
import { UxcamEventName } from './uxcam-event-name';
import { UxcamScreenMap } from './uxcam-screen-map';

const PAUSE = 1000;

const occlusions: Record<'text' | 'blur', Occlusion> = {
  text: { type: 'OccludeAllTextFields' },
  blur: { type: 'Blur', blurRadius: 10, hideGestures: true },
};

const memory = () => currentStore.state()?.uxcam;
const settings = () => BuConfigFlags._getBuConfigList().UXCAM ?? {};
const appKey = (): string => settings().UXCAM_TOKEN || '';

let currentRoute = '';
let unmasking: ReturnType<typeof setTimeout> | undefined;

/** Two quick screen changes may both request the same start or stop. */
const isPast = (time: Date | undefined) => !time || Date.now() - time.getTime() >= PAUSE;

function describeMember(): void {
  UXCam.setUserIdentity(MemberSession.getMemberId());
  UXCam.setUserProperty('Region', currentStore.region());
  UXCam.setUserProperty('Language', FaTracker.getISOCode());
  UXCam.setUserProperty('Member_Type', MemberSession.getMemberType());
}

/** Other delivery methods keep the checkout's last name. */
function screenName(): string {
  const { screenNameMap } = UxcamScreenMap;
  const state = currentStore.state();
  if (currentRoute === 'CheckoutMain' && state) {
    const mode = getCurrentDeliveryMode(CartSelectors.getCartResponse(state));
    if (mode === 'CC') screenNameMap.CheckoutMain = UxcamEventName.CHECKOUT_SUMMARY_CNC;
    if (mode === 'HD') screenNameMap.CheckoutMain = UxcamEventName.CHECKOUT_SUMMARY_HD;
  }
  return screenNameMap[currentRoute] ?? '';
}

/** A change of market or configuration may forbid the current recording. */
async function endForbiddenSession(): Promise<void> {
  if (!memory()?.isFirstSession && (await UXCam.isRecording())) UxcamControl.stopRecordUxcam();
}

/** When sessions are recorded, and what of them is hidden. */
export const UxcamControl = {
  /** Only where the market wants it, and after the shopper has allowed tracking. */
  shouldInitUxcam(): boolean {
    const { AOS_ENABLED, IOS_ENABLED } = settings();
    const isOn = { android: AOS_ENABLED, ios: IOS_ENABLED }[Platform.OS as string];
    return Boolean(memory()?.allowUxcamTracking && isOn && appKey());
  },

  startRecordUxcam(): void {
    if (!isPast(memory()?.startRecordTime)) return;
    if (!memory()?.isFirstSession) {
      UXCam.startNewSession();
      return;
    }
    UXCam.applyOcclusion(occlusions.text);
    UXCam.optIntoSchematicRecordings();
    UXCam.startWithConfiguration({
      userAppKey: appKey(),
      enableAutomaticScreenNameTagging: false,
      enableImprovedScreenCapture: true,
    });
    describeMember();
    dispatch(UxcamActions.setIsFirstSession(false));
    dispatch(UxcamActions.setStartRecordTime());
  },

  stopRecordUxcam(): void {
    if (isPast(memory()?.stopRecordTime)) {
      dispatch(UxcamActions.setStopRecordTime());
      UXCam.stopSessionAndUploadData();
    } else {
      // Delayed, but a screen that must not be recorded may still be in front.
      setTimeout(() => UxcamControl.uxcamRecordingControl(currentRoute), PAUSE);
    }
  },

  /** Runs after every change of the screen. */
  async uxcamRecordingControl(route: string, _previousRouteName?: string): Promise<void> {
    currentRoute = route;
    if (!UxcamControl.shouldInitUxcam()) return endForbiddenSession();
    const isRecording = await UXCam.isRecording();
    // The shopper may have moved on in the meantime: the current screen counts.
    if (!UxcamScreenMap.allowRecordScreenList.includes(currentRoute)) {
      if (isRecording) UxcamControl.stopRecordUxcam();
      return;
    }
    UxcamControl.setScreenTag(screenName());
    if (currentRoute !== 'CheckoutPaymentGateway') UxcamControl.allowShortBreak(false);
    if (currentRoute === 'CheckoutMain') UxcamControl.maskFullScreen(false);
    if (!isRecording) UxcamControl.startRecordUxcam();
  },

  setScreenTag(name: string): void {
    if (name && UxcamControl.shouldInitUxcam()) UXCam.tagScreenName(name);
  },

  sendEvent(name: string, properties: Record<string, unknown> = {}): void {
    if (name && UxcamControl.shouldInitUxcam()) UXCam.logEvent(name, properties);
  },

  /**
   * A payment hides the screen; for some payment methods the recording pauses instead, while another app is in front.
   */
  async paymentProcess(isInPayment: boolean, mode: { code?: string; name?: string } | '' | undefined): Promise<void> {
    if (!UxcamControl.shouldInitUxcam()) return endForbiddenSession();
    const isRecording = await UXCam.isRecording();
    const { code = '', name = '' } = mode || {};
    dispatch(UxcamActions.setPaymentMethodForUxcam(name));
    if (!isRecording) return;
    const pausing: string[] = settings().ALLOW_SHORT_BREAK_LIST?.split('|') ?? [];
    if (isInPayment && pausing.includes(code)) UxcamControl.allowShortBreak(true);
    else UxcamControl.maskFullScreen(isInPayment);
  },

  allowShortBreak(isAllowed: boolean): void {
    if (memory()?.isShortBreakAllowed === isAllowed) return;
    // iOS ends the break by itself.
    if (isAllowed || Platform.OS === 'android') UXCam.allowShortBreakForAnotherApp(isAllowed);
    dispatch(UxcamActions.setIsShortBreakAllowed(isAllowed));
  },

  /** The mask is removed with a delay, until the page behind it has closed. */
  maskFullScreen(isOn: boolean): void {
    if (!UxcamControl.shouldInitUxcam()) return;
    clearTimeout(unmasking);
    if (isOn) UXCam.applyOcclusion(occlusions.blur);
    else unmasking = setTimeout(() => UXCam.removeOcclusion(occlusions.blur), PAUSE);
  },

  trackingPermissionForUxcam(isAllowed: boolean): void {
    dispatch(UxcamActions.setAllowUxcamTracking(isAllowed));
  },
};
