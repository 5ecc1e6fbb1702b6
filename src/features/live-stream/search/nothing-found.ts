import { I18n } from '@/config/language/i18n';
import { PageImages } from '@/ui/pictures/page-images';
import type { EmptyStateProps } from '@/ui/states/EmptyState';

export const nothingFound = (): EmptyStateProps => ({
  picture: PageImages.video_notfound(),
  text: I18n.translate('live_stream_searchMain_nothingFound'),
});
