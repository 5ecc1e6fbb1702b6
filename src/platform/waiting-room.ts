import { vendorRecord } from './vendor-record';

/** One visit to the waiting room of a busy sale. It ends once, with a pass or with an error. */
export interface WaitingRoomVisit {
  customerId: string;
  eventAlias: string;
  layoutName: string;
  language: string;
  onPass(token: string): void;
  onError(reason: string): void;
}

/** Shows the visit that it is given, and closes when it gets none. */
type WaitingRoomPage = (visit: WaitingRoomVisit | undefined) => void;

let page: WaitingRoomPage | undefined;
let endVisit: ((reason: string) => void) | undefined;

/**
 * Replaces the waiting-room service's kit: a page of the app that lets the shopper in after a moment. Without a page
 * nobody could ever pass, so the visit fails at once.
 */
export const WaitingRoom = {
  /** The page calls it when it mounts, and the returned function when it unmounts. */
  attachPage(show: WaitingRoomPage): () => void {
    page = show;
    return () => {
      if (page !== show) return;
      page = undefined;
      endVisit?.('The waiting room was closed');
    };
  },

  getQueueITEngine(
    customerId: string,
    eventAlias: string,
    layoutName: string,
    language: string,
    onPass: (token: string) => void,
    onError: (reason: string) => void,
  ): void {
    vendorRecord.add('waitingRoom', 'open', customerId, eventAlias, layoutName, language);
    let ended = false;
    const once = (end: (text: string) => void) => (text: string) => {
      if (ended) return;
      ended = true;
      endVisit = undefined;
      page?.(undefined);
      end(text);
    };
    endVisit = once(onError);
    if (page) page({ customerId, eventAlias, layoutName, language, onPass: once(onPass), onError: endVisit });
    else endVisit('No waiting room');
  },
};
