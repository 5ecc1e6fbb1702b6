import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { EmptyStateProps } from '@/ui/states/EmptyState';

export const openSearch = () => NavigationService.push(FAScreenNameNPageTypes.search);

/** What a page shows whose offer has ended: links outlive it. */
export const pageGone = (): EmptyStateProps => ({
  title: I18n.translate('content_landing_gone_title'),
  text: I18n.translate('content_landing_gone_hint'),
  button: { label: I18n.translate('pdp_unknown_button_search'), onPress: openSearch },
});
