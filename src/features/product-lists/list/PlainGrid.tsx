import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props<Item> {
  data: Item[];
  keyExtractor: (item: Item, place: number) => string;
  renderItem: (cell: { item: Item; index: number }) => ReactElement;
  numColumns: number;
  header: ReactNode;
  footer: ReactNode;
  /** Stands in the place of items. */
  empty: ReactNode;
}

/** The list in full height, for a page that scrolls itself. */
export function PlainGrid<Item>({ data, keyExtractor, renderItem, numColumns, header, footer, empty }: Props<Item>) {
  return (
    <>
      {header}
      <View style={styles.grid}>
        {data.map((item, index) => (
          <View key={keyExtractor(item, index)} style={{ width: `${100 / numColumns}%` }}>
            {renderItem({ item, index })}
          </View>
        ))}
      </View>
      {data.length === 0 && empty}
      {footer}
    </>
  );
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
