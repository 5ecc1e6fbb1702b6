import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { OrderEntryWsDTO } from '@/records/cart';
import type { BagStream } from '@/records/live-stream';
import { ask } from '@/store/ask';
import { storeState } from '@/store/current-store';
import { LiveStreamActions } from '@/store/live-stream/actions';

const inUtc = (time: Date) => `${time.toISOString().slice(0, 19)}Z`;
/** The live-stream service writes its times in UTC+8, without saying so. */
const readServiceTime = (text = '') => new Date(`${text.slice(0, 19).replace(' ', 'T').replaceAll('/', '-')}+08:00`);

/** One record for each line that was added from one of the streams. A stream without an end is still running. */
export const liveStreamRecords = (entries: OrderEntryWsDTO[], streams: BagStream[], now: Date) =>
  streams.flatMap(({ videoId, startTime, endTime }) =>
    entries.flatMap((entry, position) =>
      videoId && entry.videoId === videoId
        ? {
            entryNumber: entry.entryNumber ?? position,
            videoId,
            startTime: inUtc(readServiceTime(startTime)),
            endTime: inUtc(endTime ? readServiceTime(endTime) : now),
          }
        : [],
    ),
  );

async function viewerId(): Promise<string | undefined> {
  const known = storeState().liveStream.liveStreamGetFollowUserResponse?.hashedId;
  if (known) return known;
  const club = await ask<{ hashedId?: string }>((done, failed) =>
    LiveStreamActions.getSubClub({ type: 'LIVESTREAM' }, done, failed),
  );
  return club.hashedId;
}

/**
 * Reports to the backend which lines came from live streams. Resolves with whether that worked; no failure stops the
 * order.
 */
export async function reportLiveStreamProducts(entries: OrderEntryWsDTO[] = []): Promise<boolean> {
  const videoId = entries.flatMap((entry) => entry.videoId || []).join(', ');
  if (!videoId || !BuConfigFlags._getBuConfigList().LIVESTREAM?.LIVESTREAM_DOMAIN) return false;
  try {
    const userhashcode = await viewerId();
    const streams = await ask((onSuccess, onFailure) =>
      LiveStreamActions.getCheckoutLiveStreamProduct({ type: 'query', videoId, userhashcode, onSuccess, onFailure }),
    );
    const liveStreamData = liveStreamRecords(entries, Array.isArray(streams) ? streams : [], new Date());
    if (liveStreamData.length === 0) return false;
    await ask((done, failed) => LiveStreamActions.putLiveStreamCloseAPI({ liveStreamData }, done, failed));
    return true;
  } catch {
    return false;
  }
}
