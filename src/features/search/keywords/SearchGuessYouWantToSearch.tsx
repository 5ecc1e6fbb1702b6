/*
 * Draws a few keywords from a larger pool and shows them as chips that start a search. The draw is
 * kept in state, so a new render of the parent does not shuffle the chips under the shopper's
 * finger. The change button draws again from the whole pool, with no memory of what was shown
 * before, so a keyword can come back at once.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Chip, ChipGroup } from '@/ui/inputs/Chip';
import { Divider } from '@/ui/layout/Divider';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { panelStyles } from './panel-styles';
import { drawKeywords } from './reference-keywords';

interface Props {
  /**
   * The pool to draw from. A drawn keyword is also the React key of its chip, so a draw must not
   * contain the same text twice.
   */
  keywords: string[];
  onPressItem: (keyword: string) => void;
}

/**
 * Three suggested keywords, and a button for others. The surrounding list lets taps through while the keyboard is open.
 */
export function SearchGuessYouWantToSearch({ keywords, onPressItem }: Props) {
  // The function form draws once, on mount, and not on each render. A later change of the keywords
  // prop leaves the chips as they are until the button is pressed, which draws from the new list.
  const [drawn, setDrawn] = useState(() => drawKeywords(keywords));
  return (
    <>
      <View style={panelStyles.panel}>
        <View style={panelStyles.header}>
          <AppImage source={Images.icon_fire()} style={panelStyles.icon} />
          <CustomText role="heading" style={panelStyles.title}>
            {I18n.translate('search_main_label_guess_you_want_tilte')}
          </CustomText>
          <CustomTouchableOpacity
            {...TestIds.testID(TestIds.buttonGuessYouWantToSearchChange)}
            aria-label={I18n.translate('search_main_label_change')}
            hitSlop={10}
            onPress={() => setDrawn(drawKeywords(keywords))}
            style={styles.change}
          >
            <AppImage source={Images.icon_change()} style={styles.icon} tintColor={Colors.purpleBlue} />
            <CustomText style={styles.label}>{I18n.translate('search_main_label_change')}</CustomText>
          </CustomTouchableOpacity>
        </View>
        <ChipGroup>
          {drawn.map((keyword) => (
            <Chip
              key={keyword}
              label={keyword}
              onPress={() => onPressItem(keyword)}
              testId={TestIds.buttonGuessYouWantToSearchTag}
            />
          ))}
        </ChipGroup>
      </View>
      <Divider kind="band" />
    </>
  );
}

const styles = StyleSheet.create({
  change: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  icon: { width: Theme.zeplinSize(14), height: Theme.zeplinSize(14) },
  label: { color: Colors.purpleBlue },
});
