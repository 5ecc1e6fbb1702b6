import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { I18n } from '@/config/language/i18n';
import { Interruptions } from '@/navigation/interruptions';
import { NavigationService } from '@/navigation/navigation-service';
import { ask } from '@/store/ask';
import { CategoryActions } from '@/store/category/actions';
import { dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { underOverlay } from '@/store/under-overlay';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, TextStyles, Theme, Typography } from '@/ui/tokens/design-tokens';
import { CloseCross } from './floating/CloseCross';
import { Draggable } from './floating/Draggable';
import { type ListKind, ListMenu } from './floating/ListMenu';

/** A floating button on the home for what the member bought before or wishes for. */
export default function ShopMyListBtn() {
  const buyItAgainList = useAppSelector((state) => state.category.buyItAgainList);
  const [isOpen, setOpen] = useState(true);
  const [menu, setMenu] = useState<'loading' | 'open'>();
  const closeMenu = () => setMenu(undefined);

  // An advertisement that opened now would cover the menu, and on an iPhone one of the two would never show.
  const isInUse = menu !== undefined;
  useEffect(() => (isInUse ? Interruptions.keepOut('Home') : undefined), [isInUse]);

  const openMenu = async () => {
    const { getBuyItAgain } = CategoryActions;
    setMenu('loading');
    try {
      if (buyItAgainList) dispatch(getBuyItAgain());
      // The menu has to wait for the first list. Without the overlay it could open over another page.
      else await underOverlay(() => ask(getBuyItAgain));
      setMenu('open');
    } catch {
      closeMenu();
      Toast.show(I18n.translate('shell_loadFailed_title'));
    }
  };
  const choose = (type: ListKind) => {
    closeMenu();
    if (type === 'isWishList') NavigationService.navigate(FAScreenNameNPageTypes.my_account_wishlistdetail);
    else {
      const title = I18n.translate('buy_again_title');
      NavigationService.navigate('GeneralProductListPage', { buyItAgainListRowData: buyItAgainList, title, type });
    }
  };
  return (
    <Draggable
      isOpen={isOpen}
      setOpen={setOpen}
      tab={{ label: I18n.translate('shop_from_my_list'), picture: Images.icon_my_list() }}
      start={(width, tabBar) => ({ left: width - styles.button.width - 16, top: tabBar - 180 })}
      snapLines={(width) => ({ left: 50, right: width - 40 })}
    >
      {(press, position) => (
        <View pointerEvents="box-none" style={styles.frame}>
          <CloseCross onPress={press(() => dispatch(LoginActions.setHideShopFromMyListButton(true)))} />
          <CustomTouchableOpacity onPress={press(openMenu)} style={styles.button}>
            <AppImage source={PageImages.shop_from_my_list()} resizeMode="contain" style={styles.picture} />
            <CustomText numberOfLines={2} style={styles.label}>
              {I18n.translate('shop_from_my_list')}
            </CustomText>
          </CustomTouchableOpacity>
          {menu === 'open' && buyItAgainList && <ListMenu position={position} onChoose={choose} onClose={closeMenu} />}
        </View>
      )}
    </Draggable>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  frame: { alignItems: 'flex-end' },
  button: {
    width: zeplinSize(72),
    height: zeplinSize(82),
    overflow: 'hidden',
    borderRadius: zeplinSize(16),
    backgroundColor: Colors.white,
    boxShadow: '0 3px 10px rgba(12, 51, 58, 0.3)',
  },
  picture: { flex: 1, marginTop: zeplinSize(2) },
  label: {
    padding: zeplinSize(4),
    backgroundColor: Colors.sunflowerYellow,
    fontSize: TextStyles.tag.fontSize,
    fontFamily: Typography.fontFamily.medium,
    textAlign: 'center',
    color: Colors.black,
  },
});
