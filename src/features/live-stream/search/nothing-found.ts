import { I18n } from '@/config/language/i18n';
import { Images } from '@/ui/pictures/images';
import type { EmptyStateProps } from '@/ui/states/EmptyState';

export const nothingFound = (): EmptyStateProps => ({
  picture: Images.video_notfound(),
  text: I18n.translate('live_stream_searchMain_nothingFound'),
});
