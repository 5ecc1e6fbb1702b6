import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { Images } from '@/ui/pictures/images';
import { EmptyState } from '@/ui/states/EmptyState';
import { Spacing } from '@/ui/tokens/design-tokens';

export const goHome = () => NavigationService.navigate('Main', { screen: 'Home' });

export const CartEmptyModule = () => (
  <EmptyState
    picture={Images.icon_mybag_empty()}
    text={I18n.translate('mybag_label_yourBagIsCurrentlyEmpty')}
    button={{ label: I18n.translate('mybag_button_goShopping'), onPress: goHome }}
    style={styles.card}
  />
);

const styles = StyleSheet.create({ card: { borderRadius: Spacing.rounded.small } });
