import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Colors, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { SearchField } from '../header/SearchField';
import { headerActions } from '../page/header-actions';
import { HomeModule } from './HomeModule';
import type { HomeModuleProps } from './module-props';

/** In the express layout each page starts with the search and the categories. */
export function ExpressLayoutTop({ navigation }: Pick<HomeModuleProps, 'navigation'>) {
  return (
    <>
      <View style={styles.part}>
        <SearchField
          placeholder={I18n.translate('express_layout_search_main_label_searchbar_placeholder')}
          onPress={headerActions.openSearchOnce}
          onCameraPress={headerActions.searchByCamera}
          style={styles.field}
        />
      </View>
      <View style={styles.part}>
        <HomeModule name="CategoryModule" config={{}} navigation={navigation} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  part: { borderBottomWidth: 6, borderColor: Colors.separatorGrey, backgroundColor: Colors.white },
  field: {
    margin: Spacing.base,
    shadowColor: Colors.black,
    shadowOpacity: 0.12,
    shadowRadius: Theme.zeplinSize(8),
    shadowOffset: { width: 0, height: 2 },
    elevation: 3,
  },
});
