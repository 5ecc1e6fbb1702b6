import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { I18n } from '@/config/language/i18n';
import { MarketHelper } from '@/config/market-helper';
import { NavigationService } from '@/navigation/navigation-service';
import { ScreenBar } from '@/ui/layout/ScreenBar';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';

/** The dark top bar of a category's pages, with the ways to the search and the bag. */
export const CategoryTopBar = ({ title = '' }: { title?: string }) => (
  <ScreenBar
    title={title}
    tone="petrol"
    showBag
    actions={[
      {
        icon: Images.icon_search(),
        label: I18n.translate('category_search_placeholder'),
        testId: TestIds.buttonSearch,
        onPress: () => NavigationService.push(FAScreenNameNPageTypes.search),
      },
    ]}
    appBar={{ isShowHKExpressLayoutBackButton: MarketHelper.isShowHKExpressLayout() }}
  />
);
