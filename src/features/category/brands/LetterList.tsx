import { type ReactNode, useMemo, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { BottomSafeArea } from '@/ui/layout/SafeArea';
import { useBottomInset } from '@/ui/layout/use-insets';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { sectionsOf } from './letter-sections';

type Line<Entry> = { letter: string; entry?: Entry; top: number; height: number };

const isHeader = ({ entry }: Line<unknown>) => entry === undefined;

/** All lines with their offsets: the list can jump to a letter that it has not rendered yet. */
function linesOf<Entry extends { name?: string }>(entries: Entry[], rowHeight: number): Line<Entry>[] {
  let top = 0;
  const lines: Line<Entry>[] = [];
  const add = (letter: string, entry?: Entry) => {
    const height = entry ? rowHeight : HEADER;
    lines.push({ letter, entry, top, height });
    top += height;
  };
  for (const section of sectionsOf(entries)) {
    add(section.letter);
    for (const entry of section.entries) add(section.letter, entry);
  }
  return lines;
}

interface Props<Entry> {
  entries: Entry[];
  rowHeight: number;
  /** What a row shows; its frame has the height already. */
  renderRow: (entry: Entry) => ReactNode;
  onPress: (entry: Entry) => void;
}

/** Entries grouped by their first letters, with an index of letters at the edge. */
export function LetterList<Entry extends { name?: string }>({ entries, rowHeight, renderRow, onPress }: Props<Entry>) {
  const list = useRef<FlatList<Line<Entry>>>(null);
  const lines = useMemo(() => linesOf(entries, rowHeight), [entries, rowHeight]);
  const headers = lines.flatMap((line, index) => (isHeader(line) ? index : []));
  return (
    <View style={styles.page}>
      <FlatList
        ref={list}
        data={lines}
        keyExtractor={({ letter }, index) => `${letter} ${index}`}
        getItemLayout={(_, index) => ({ index, offset: lines[index]?.top ?? 0, length: lines[index]?.height ?? 0 })}
        stickyHeaderIndices={headers}
        showsVerticalScrollIndicator={false}
        ListFooterComponent={BottomSafeArea}
        renderItem={({ item: { letter, entry } }) =>
          entry ? (
            <CustomTouchableOpacity
              role="link"
              onPress={() => onPress(entry)}
              style={[styles.row, { height: rowHeight }]}
            >
              {renderRow(entry)}
            </CustomTouchableOpacity>
          ) : (
            <View style={styles.header}>
              <CustomText role="heading" style={styles.title}>
                {letter}
              </CustomText>
            </View>
          )
        }
      />
      <View
        role="group"
        aria-label={I18n.translate('category_brands_label_letters')}
        style={[styles.rail, { bottom: useBottomInset() }]}
      >
        {lines.filter(isHeader).map(({ letter, top }) => (
          <CustomTouchableOpacity
            key={letter}
            onPress={() => list.current?.scrollToOffset({ offset: top, animated: false })}
            style={styles.letter}
          >
            <CustomText style={styles.letterText}>{letter}</CustomText>
          </CustomTouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const { zeplinSize } = Theme;
const HEADER = zeplinSize(30);
const RAIL = zeplinSize(28);
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.whiteSeven },
  header: {
    height: HEADER,
    justifyContent: 'center',
    paddingHorizontal: zeplinSize(16),
    backgroundColor: Colors.whiteTwo,
  },
  title: { fontSize: Typography.zeplin.font14, fontFamily: Typography.fontFamily.medium, color: Colors.black },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: zeplinSize(16),
    marginLeft: zeplinSize(16),
    paddingRight: RAIL + zeplinSize(8),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.lineGrey,
  },
  rail: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: RAIL,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  letter: { height: zeplinSize(20), flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  letterText: {
    fontSize: Typography.zeplin.font11,
    fontFamily: Typography.fontFamily.medium,
    color: Colors.purpleBlue,
  },
});
