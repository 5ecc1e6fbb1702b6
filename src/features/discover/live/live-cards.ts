import type { LiveVideo } from '@/records/live-stream';
import type { PageComponentEntry } from '@/records/page-component';

export type LiveCard =
  | { kind: 'video'; key: string; video: LiveVideo }
  | { kind: 'interests' | 'more'; key: string; entry: PageComponentEntry };

/**
 * The strip: the card of interests, the videos, and the card that leads to more, which ends the list at its `sequence`.
 */
export function liveCards(entries: PageComponentEntry[], videos: LiveVideo[]): LiveCard[] {
  const cardOf = (type: string, kind: 'interests' | 'more'): LiveCard[] => {
    const entry = entries.find((one) => one.type === type);
    return entry ? [{ kind, key: kind, entry }] : [];
  };
  const cards: LiveCard[] = [
    ...cardOf('LIVE_STREAM_ITEM_FIRST', 'interests'),
    // By id, not by index: after a refresh has sorted them again, each card must keep its own products.
    ...videos.map((video): LiveCard => ({ kind: 'video', key: `video ${video.vid_id}`, video })),
  ];
  const sequence = Number(entries.find(({ type }) => type === 'LIVE_STREAM_ITEM_LAST')?.sequence);
  return [...(sequence > 0 ? cards.slice(0, sequence) : cards), ...cardOf('LIVE_STREAM_ITEM_LAST', 'more')];
}

const countOf = (text = '') => Math.max(Number.parseInt(text, 10) || 0, 0);

/** Comments and chat lines together. The service sends -1 for unknown counts. */
export const commentCount = ({ vidcomments, vidchats }: LiveVideo): number => countOf(vidcomments) + countOf(vidchats);
