import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { SearchFacetValue } from '@/records/product';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { ChosenValue } from './chosen-values';
import { FilterColors } from './filter-styles';

/** All that is chosen, at the top of the panel; a tap takes it back. */
export function ChosenValues({
  chosen,
  onRemove,
}: {
  chosen: ChosenValue[];
  onRemove: (value: SearchFacetValue) => void;
}) {
  if (chosen.length === 0) return null;
  return (
    <View style={styles.row}>
      {chosen.map(({ label, value }) => (
        <CustomTouchableOpacity
          key={value.query?.query?.value}
          aria-label={I18n.translate('plp_filter_remove', { R1: label })}
          onPress={() => onRemove(value)}
          hitSlop={4}
          style={styles.chip}
        >
          <CustomText numberOfLines={1} style={styles.label}>
            {label}
          </CustomText>
          <AppImage source={Images.icon_close()} style={styles.cross} tintColor={FilterColors.chosen} />
        </CustomTouchableOpacity>
      ))}
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingTop: zeplinSize(16),
    paddingHorizontal: zeplinSize(20),
    backgroundColor: Colors.white,
  },
  chip: {
    maxWidth: '100%',
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: FilterColors.chosen,
    borderRadius: 16,
  },
  label: { flexShrink: 1, fontSize: Typography.zeplin.font12, color: FilterColors.chosen },
  cross: { width: 10, height: 10 },
});
