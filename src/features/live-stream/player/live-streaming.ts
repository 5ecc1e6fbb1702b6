import { NavigationService } from '@/navigation/navigation-service';

/** The viewer has pressed "add to bag". */
export interface LiveStreamCartEvent {
  productCode?: string;
  productName?: string;
  brandName?: string;
  viewingUrl?: string;
  productImage?: string;
  price?: number;
  currency?: string;
  qty?: number;
  itemId: string;
  videoId: string;
  userHashCode: string;
  enterTime: string;
  addcartTime?: string;
  vidStatus: string;
}

/** The player's initial parameters. */
export interface LiveSession {
  videoId: string;
  userHashCode: string;
  shareLink: string;
  enterTime: string;
}

let session: LiveSession | undefined;
let addListener: ((event: LiveStreamCartEvent) => void) | undefined;
let closeListener: (() => void) | undefined;
/** Presses without an answer yet, the oldest first. */
const waiting: { event: LiveStreamCartEvent; answer: (isAdded: boolean) => void }[] = [];

/** The player, as the bridge sees it. It does not know the bag: it sends an event and waits for the answer. */
export const LiveStreaming = {
  /** The player has no chat, and its requests determine language and domain themselves: it only uses three of these. */
  open(
    videoId: string,
    userHashCode: string,
    _maskedName: string,
    shareLink: string,
    _language: string,
    _domain: string,
    isReturn: boolean,
  ): void {
    // Opening the host's profile does not start a new visit.
    const earlier = isReturn && session?.videoId === videoId ? session : undefined;
    session = { videoId, userHashCode, shareLink, enterTime: earlier?.enterTime ?? new Date().toISOString() };
    NavigationService.navigate('Live', { videoId });
  },

  onAddItemToCart(listener: (event: LiveStreamCartEvent) => void): void {
    addListener = listener;
  },

  onClose(listener: () => void): void {
    closeListener = listener;
  },

  addItemToCartResult(
    isAdded: boolean,
    _cartCode: string,
    _userHashCode: string,
    itemId: string,
    _productCode: string | undefined,
    videoId: string,
    ..._echo: [amount: string, enterTime: string, addcartTime: string, vidStatus: string]
  ): void {
    const at = waiting.findIndex(({ event }) => event.itemId === itemId && event.videoId === videoId);
    if (at >= 0) waiting.splice(at, 1)[0]?.answer(isAdded);
  },
};

/** The same player, as its view sees it. */
export const Player = {
  session: (): LiveSession | undefined => session,

  /** Resolves with whether the product was added. If not, the bridge has told the viewer why. */
  addItemToCart: (event: LiveStreamCartEvent): Promise<boolean> =>
    new Promise((answer) => {
      waiting.push({ event, answer });
      addListener?.(event);
    }),

  /** The viewer is back in the shop. */
  close: (): void => closeListener?.(),
};
