import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const titles = ['pdp_label_product', 'pdp_label_review', 'pdp_label_description', 'pdp_label_recommends'];

interface Props {
  /** -1 while the page is above its first section. */
  selectedIndex: number;
  onPressHeader: (index: number) => void;
  /** Room above the tabs, for a bar that floats there. */
  paddingTop?: number;
}

/** One tab for each section of the page. */
export const HeaderSticky = ({ selectedIndex, onPressHeader, paddingTop }: Props) => (
  <View testID="viewHeader" style={[styles.header, { paddingTop }]}>
    <TabsStrip titles={titles.map((key) => I18n.translate(key))} selected={selectedIndex} onSelect={onPressHeader} />
  </View>
);

const styles = StyleSheet.create({
  header: { borderBottomWidth: Spacing.hairline, borderBottomColor: Palette.divider, backgroundColor: Palette.surface },
});
