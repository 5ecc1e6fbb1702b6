import { StyleSheet } from 'react-native';
import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { I18n } from '@/config/language/i18n';
import { MarketHelper } from '@/config/market-helper';
import { NavigationService } from '@/navigation/navigation-service';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppBar } from '@/ui/layout/AppBar';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { Colors, Theme } from '@/ui/tokens/design-tokens';
import { LightStatusBar } from '../LightStatusBar';

/** The dark top bar of a category's pages, with the ways to the search and the bag. */
export const CategoryTopBar = ({ title = '' }: { title?: string }) => (
  <>
    <LightStatusBar />
    <AppBar
      title={title}
      showBack
      showRightCart
      rightCartColor={Colors.whiteSeven}
      rightCartFontColor={Colors.black}
      transparentBgColorWhenBagNumNull
      tintColor={Colors.whiteSeven}
      bgColor={Colors.black}
      isShowHKExpressLayoutBackButton={MarketHelper.isShowHKExpressLayout()}
      rightButtons={
        <CustomTouchableOpacity
          {...TestIds.testID(TestIds.buttonSearch)}
          aria-label={I18n.translate('category_search_placeholder')}
          onPress={() => NavigationService.navigate(FAScreenNameNPageTypes.search)}
          style={styles.search}
        >
          <AppImage source={Images.icon_search()} tintColor={Colors.whiteSeven} style={styles.icon} />
        </CustomTouchableOpacity>
      }
    />
  </>
);

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  search: { width: zeplinSize(44), height: zeplinSize(50), alignItems: 'center', justifyContent: 'center' },
  icon: { width: zeplinSize(22), height: zeplinSize(22) },
});
