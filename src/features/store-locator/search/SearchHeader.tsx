import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { SearchHeader as SearchBar } from '@/features/search';
import { Chip } from '@/ui/inputs/Chip';
import { SideScroll } from '@/ui/layout/SideScroll';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { StoreSearch } from './store-search';

interface Props {
  text: string;
  onChangeText(text: string): void;
  search: StoreSearch;
  onChange(change: StoreSearch): void;
  isNearby: boolean;
  onToggleNearby(): void;
  hasStockFilter: boolean;
}

/** The search field, and under it the current filters. */
export function SearchHeader({ search, onChange, ...props }: Props) {
  const filters: [label: string | undefined, without: StoreSearch][] = [
    [search.region, { region: undefined, district: undefined }],
    [search.district, { district: undefined }],
    [search.services?.names, { services: undefined }],
  ];
  return (
    <View>
      <SearchBar
        isShowCameraBtn={false}
        placeHolder={I18n.translate('storeLocator_label_searchByName')}
        placeholderTextColor={Palette.textMuted}
        value={props.text}
        onTyping={props.onChangeText}
        style={styles.field}
      />
      <SideScroll contentContainerStyle={styles.chips}>
        <Chip
          label={I18n.translate('storeLocator_label_nearby')}
          isSelected={props.isNearby}
          onPress={props.onToggleNearby}
        />
        {props.hasStockFilter && (
          <Chip
            label={I18n.translate('storeLocator_label_inStockOnly')}
            isSelected={search.isInStock === true}
            onPress={() => onChange({ isInStock: !search.isInStock })}
          />
        )}
        {filters.map(
          ([label, without]) =>
            label && <Chip key={Object.keys(without)[0]} label={label} isRemovable onPress={() => onChange(without)} />,
        )}
      </SideScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginHorizontal: Spacing.base, marginTop: Spacing.small },
  chips: { paddingHorizontal: Spacing.base, paddingTop: Spacing.smaller, gap: Spacing.smaller },
});
