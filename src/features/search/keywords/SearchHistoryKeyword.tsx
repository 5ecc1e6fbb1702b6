/*
 * Shows the latest searches as chips, with a button that forgets them. The list comes from the
 * props and is not read from storage here, so the owner has to load it and pass a new one after a
 * change. A press on a chip hands its text to the owner's search and then closes the keyboard.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Chip, ChipGroup } from '@/ui/inputs/Chip';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors } from '@/ui/tokens/design-tokens';
import { panelStyles } from './panel-styles';
import { searchHistory } from './search-history';

/**
 * The list is cut to this length before blank texts are dropped, so a blank among the first six
 * leaves five chips and the seventh does not move up.
 */
const SHOWN = 6;

interface Props {
  /** Newest first. */
  historyHotKeyword?: string[];
  searchProcess: (text: string) => void;
  /** The stored list has been emptied. */
  clearHistory: () => void;
}

/** What the shopper searched for last. */
export function SearchHistoryKeyword({ historyHotKeyword = [], searchProcess, clearHistory }: Props) {
  // Without this an empty history would still show its title and the clear button.
  if (historyHotKeyword.length === 0) return null;
  // Clearing storage alone would leave the chips on screen, since they are drawn from the props;
  // the callback lets the owner empty its own copy.
  const clear = () => {
    searchHistory.clear();
    clearHistory();
  };
  const search = (text: string) => {
    searchProcess(text);
    Keyboard.dismiss();
  };
  return (
    <View style={panelStyles.panel}>
      <View style={panelStyles.header}>
        <CustomText {...TestIds.testID(TestIds.searchHistoryTitle)} role="heading" style={panelStyles.title}>
          {I18n.translate('search_main_label_history')}
        </CustomText>
        <CustomTouchableOpacity
          {...TestIds.testID(TestIds.searchBtnClear)}
          aria-label={I18n.translate('search_main_label_clear')}
          hitSlop={{ top: 10, bottom: 10, left: 20, right: 20 }}
          onPress={clear}
        >
          <CustomText style={styles.clear}>{I18n.translate('search_main_label_clear')}</CustomText>
        </CustomTouchableOpacity>
      </View>
      <ChipGroup {...TestIds.testID(TestIds.searchBtnHistoryTag)} accessible={false}>
        {historyHotKeyword
          .slice(0, SHOWN)
          .filter(Boolean)
          .map((text) => (
            <Chip key={text} label={text} onPress={() => search(text)} testId={TestIds.searchBtnHotKeywordsTag} />
          ))}
      </ChipGroup>
    </View>
  );
}

const styles = StyleSheet.create({ clear: { color: Colors.purpleBlue } });
