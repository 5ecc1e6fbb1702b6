import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { EmptyState } from '@/ui/states/EmptyState';
import { TestIds } from '@/ui/test-ids';
import { Spacing } from '@/ui/tokens/design-tokens';

/** Says that a text found no product. With `onClearFilters`, the filters may be to blame. */
export const NothingFound = ({ text, onClearFilters }: { text: string; onClearFilters?: () => void }) => (
  <View testID={TestIds.searchTextNoResult} role="status" style={styles.place}>
    <EmptyState
      title={`${I18n.translate('search_main_label_no_result_sorry')} “${text}”`}
      text={I18n.translate(onClearFilters ? 'search_main_label_no_result_filters' : 'search_main_label_no_result_hint')}
      button={onClearFilters && { label: I18n.translate('search_main_button_clear_filters'), onPress: onClearFilters }}
    />
  </View>
);

const styles = StyleSheet.create({ place: { paddingVertical: Spacing.larger } });
