import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { CategoryDetailHeader } from './CategoryDetailHeader';
import { CategoryTopBar } from './CategoryTopBar';
import { TabGrid } from './TabGrid';

interface Props {
  title?: string;
  categories: { key: string; title: string }[];
  /** Shows all categories at once, over the content. */
  isGridOpen: boolean;
  onToggleGrid: () => void;
  onPressCategory: (position: number) => void;
  children: ReactNode;
}

/** The frame of a landing page: links to its categories, and below them the editors' content. */
export const CategoryFrame = ({ title, categories, isGridOpen, onToggleGrid, onPressCategory, children }: Props) => (
  <View style={styles.page}>
    <CategoryTopBar title={title} />
    <View style={[styles.body, categories.length > 0 && styles.belowBar]}>
      {categories.length > 0 && (
        <CategoryDetailHeader
          headerData={categories}
          onTabBtnClick={onPressCategory}
          isShowSubHeader={isGridOpen}
          onMoreBtnClick={onToggleGrid}
        />
      )}
      <View style={styles.panel}>{children}</View>
      {isGridOpen && <TabGrid tabs={categories} onPress={onPressCategory} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.action },
  body: { flex: 1 },
  belowBar: { marginTop: Theme.zeplinSize(10) },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: Spacing.rounded.base,
    borderTopRightRadius: Spacing.rounded.base,
    backgroundColor: Palette.surface,
  },
});
