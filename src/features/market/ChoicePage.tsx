import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomButton } from '@/ui/buttons/BottomButton';
import { ChoiceRow } from '@/ui/inputs/RadioRows';
import { AppBar } from '@/ui/layout/AppBar';
import { Colors, DesignTokens, Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  title: string;
  rows: { id: string; display?: string; message?: string }[];
  chosenId?: string;
  onChoose: (id: string) => void;
  showBack?: boolean;
  /** Without it the press on a row is the whole choice. */
  button?: { label: string; onPress: () => void };
}

/** A page on which the shopper picks one of a few markets or languages. */
export function ChoicePage({ title, rows, chosenId, onChoose, showBack = true, button }: Props) {
  return (
    <View style={styles.page}>
      <AppBar title={title} showBack={showBack} showLine />
      <ScrollView role="radiogroup" aria-label={title} contentContainerStyle={styles.list}>
        {rows.map((row) => (
          <View key={row.id}>
            <ChoiceRow row={row} look="mark" isChosen={row.id === chosenId} onPress={() => onChoose(row.id)} />
            <View style={styles.line} />
          </View>
        ))}
      </ScrollView>
      {button && <BottomButton {...button} disabled={chosenId === undefined} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background.white },
  list: { paddingBottom: DesignTokens.Buttons.bottomHeightRef },
  line: { height: Spacing.hairline, marginHorizontal: Spacing.base, backgroundColor: Colors.lineGrey },
});
