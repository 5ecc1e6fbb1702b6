import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { BlockProps } from './types';

export const goHome = () => NavigationService.navigate('Main', { screen: 'Home' });

/** Says which bag is empty: in some markets the bag has no tabs, and shows the one that was used last on the home. */
export function CartEmptyModule({ bag: { isExpressMode, actions } }: BlockProps) {
  const showStandardBag = () => {
    dispatch(CartActions.setIsExpressMode(false));
    void actions.reloadMyBagMain();
  };
  return (
    <EmptyState
      picture={PageImages.icon_mybag_empty()}
      text={I18n.translate(isExpressMode ? 'mybag_label_expressBagIsEmpty' : 'mybag_label_yourBagIsCurrentlyEmpty')}
      button={
        isExpressMode
          ? { label: I18n.translate('express_to_standard_bag_bottom_button'), onPress: showStandardBag }
          : { label: I18n.translate('mybag_button_goShopping'), onPress: goHome }
      }
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({
  // In the middle of the page it would move up when the recommendations arrive below it.
  card: { flexGrow: 0, borderRadius: Spacing.rounded.small },
});
