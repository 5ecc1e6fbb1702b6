import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import type { LiveVideo } from '@/records/live-stream';
import { formatCount } from '@/rules/product/currency';
import { isComingSoon } from './videos';

/** When an upcoming video starts, or the number of views of any other. */
export const captionOf = (video: LiveVideo): string =>
  isComingSoon(video) && video.vid_starttime
    ? I18n.translate('live_stream_label_startsAt', { R1: formatDate(video.vid_starttime * 1000, 'dateTime') })
    : I18n.translate('live_stream_label_views', { R1: formatCount(video.vid_views || 0) });
