import { DateUtils } from '@/basics/date-utils';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { liveStreamLanguage } from '@/config/language/languages';
import { askToSignIn } from '@/navigation/sign-in';
import type { LiveVideo, LiveViewer } from '@/records/live-stream';
import { MemberSession } from '@/session/member-session';
import { CartSelectors } from '@/store/cart-selectors';
import { storeState } from '@/store/current-store';
import { underOverlay } from '@/store/under-overlay';
import { TabType } from './list/tab-type';
import { LiveStreaming } from './player/live-streaming';
import { relayAddToCart } from './relay-add-to-cart';
import { loadViewer } from './requests';
import { getSortedVideoList, isWithinInterval } from './videos';

const REFRESH_PERIOD = 60_000;
const DEFAULT_VIDEO = '13105';

let refreshTimer: ReturnType<typeof setInterval> | undefined;
let running: (() => void) | undefined;
/** The bag's code at the last opening. */
let cartCode = '';
let latestOpening = 0;
/** What the last caller who gave it wants to happen when the viewer is back. */
let whenClosed: (() => void) | undefined;

const serviceDomain = (): string | undefined => BuConfigFlags._getBuConfigList().LIVESTREAM?.LIVESTREAM_DOMAIN;

async function openForMember(videoId: string, isReturn: boolean): Promise<void> {
  const domain = serviceDomain();
  if (!domain) return;
  latestOpening += 1;
  const turn = latestOpening;
  cartCode = CartSelectors.getCartResponse(storeState()).code ?? '';
  // The stream can be watched without a name.
  const { hashedId, maskedCustomerName } = await underOverlay(loadViewer).catch((): LiveViewer => ({}));
  if (turn !== latestOpening) return;
  LiveStreaming.open(
    videoId || DEFAULT_VIDEO,
    hashedId ?? '',
    maskedCustomerName ?? '',
    BuConfigFlags.getMShareDomain(BuConfigFlags.mShareLiveStreaming, videoId),
    liveStreamLanguage(storeState().store.language ?? ''),
    domain,
    isReturn,
  );
}

LiveStreaming.onAddItemToCart((event) => relayAddToCart(event, cartCode));
LiveStreaming.onClose(() => whenClosed?.());

/** The bridge between the app and the player. */
export const LiveStreamBridge = {
  isEnableLiveStreaming: (): boolean => Boolean(serviceDomain()),

  getSortedVideoList,

  /**
   * Shows a video; a guest signs in first. `onClose` runs when the viewer is back, until another one is given. The lists
   * refresh by themselves then.
   */
  async open(videoId: string, _text?: string, _option?: unknown, isReturn = false, onClose?: () => void) {
    if (onClose) whenClosed = onClose;
    if (MemberSession.isLogin()) await openForMember(videoId, isReturn);
    else askToSignIn(() => openForMember(videoId, isReturn));
  },

  /**
   * Starts or stops the periodic refresh. Only one runs, whichever screen started it. A screen passes its own function
   * when it stops: the screen that covers it may have started another one before.
   */
  backgroundUpdate(isOn: boolean, refresh?: () => void): void {
    if (!isOn && refresh && refresh !== running) return;
    clearInterval(refreshTimer);
    running = isOn ? refresh : undefined;
    refreshTimer = running && setInterval(running, REFRESH_PERIOD);
  },

  // No screen uses these yet.
  TabType,
  isWithinInterval: (video: LiveVideo, serverTime: string | undefined): boolean =>
    isWithinInterval(video, DateUtils.convertISO8601ToTimestamp(serverTime)),
};
