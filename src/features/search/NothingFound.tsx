import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { EmptyState } from '@/ui/states/EmptyState';
import { TestIds } from '@/ui/test-ids';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  text: string;
  /** Set when filters may be the reason. */
  onClearFilters?: () => void;
  /** Set where the text cannot be changed on the page itself. */
  onSearchAgain?: () => void;
}

/** Says that no product was found for a text. */
export function NothingFound({ text, onClearFilters, onSearchAgain }: Props) {
  const hint = onClearFilters ? 'search_main_label_no_result_filters' : 'search_main_label_no_result_hint';
  const label = onClearFilters ? 'search_main_button_clear_filters' : 'search_main_button_searchAgain';
  const onPress = onClearFilters ?? onSearchAgain;
  return (
    <View testID={TestIds.searchTextNoResult} role="status" style={styles.place}>
      <EmptyState
        title={I18n.translate('search_main_label_no_result_sorry', { text })}
        text={I18n.translate(hint)}
        button={onPress && { label: I18n.translate(label), onPress }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { paddingVertical: Spacing.larger } });
