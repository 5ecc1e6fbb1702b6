import { asList } from '@/basics/as-list';
import type { LiveVideo } from '@/records/live-stream';
import { getYouTubeVideoId } from '@/ui/video/youtube';

export const VideoStatus = { replay: '0', comingSoon: '1', live: '2' };
const statusOrder = [VideoStatus.live, VideoStatus.comingSoon, VideoStatus.replay];

export const isLive = (video: LiveVideo): boolean => String(video.vid_status) === VideoStatus.live;
export const isComingSoon = (video: LiveVideo): boolean => String(video.vid_status) === VideoStatus.comingSoon;

function rankOf({ vid_status }: LiveVideo): number {
  const rank = statusOrder.indexOf(String(vid_status));
  return rank < 0 ? statusOrder.length : rank;
}

/** Live videos, upcoming ones, then the replays. */
export const getSortedVideoList = (list?: LiveVideo[]): LiveVideo[] =>
  asList(list).sort((a, b) => rankOf(a) - rankOf(b));

/** Whether the video is live at that time. One without an end runs for as long as the service marks it as live. */
export function isWithinInterval(video: LiveVideo, now: number): boolean {
  const { vid_starttime: start, vid_endtime: end } = video;
  if (!start || now < start * 1000) return false;
  return end ? now < end * 1000 : isLive(video);
}

/** The address if it is a web address, else undefined. */
export const pictureAt = (address: unknown): { uri: string } | undefined =>
  typeof address === 'string' && /^https?:\/\/./.test(address) ? { uri: address } : undefined;

/** The video of a short link or an embed address. */
export const sharedVideoId = (url?: string | null): string =>
  getYouTubeVideoId((url ?? '').replace('youtu.be', 'www.youtube.com/embed'));
