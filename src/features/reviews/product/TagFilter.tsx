import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ReviewTag } from '@/records/review';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Chip } from '@/ui/inputs/Chip';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

export type TagId = ReviewTag['tagId'];

interface Props {
  tags: ReviewTag[];
  /** In the order in which they were chosen. */
  chosen: TagId[];
  onChange(chosen: TagId[]): void;
}

/** A button that expands the topics of the reviews, to choose from. */
export function TagFilter({ tags, chosen, onChange }: Props) {
  const [isOpen, setOpen] = useState(false);
  const toggle = (id: TagId) => onChange(chosen.includes(id) ? chosen.filter((one) => one !== id) : [...chosen, id]);
  return (
    <View>
      <CustomTouchableOpacity aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.button}>
        <AppImage source={Images.icon_filter()} style={styles.icon} />
        <CustomText variant="bodyStrong">{I18n.translate('pdp_reviews_button_filter')}</CustomText>
        {chosen.length > 0 && <View style={styles.dot} />}
        <AppImage source={isOpen ? Images.icon_arrow_up_black() : Images.icon_arrow_down_black()} style={styles.icon} />
      </CustomTouchableOpacity>
      {isOpen && (
        <SideScroll style={styles.row} contentContainerStyle={styles.chips}>
          {tags.map(({ tagId, name = '', count }) => (
            <Chip
              key={tagId}
              label={`${name} (${count || 0})`}
              isSelected={chosen.includes(tagId)}
              onPress={() => toggle(tagId)}
            />
          ))}
        </SideScroll>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: Spacing.touch,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smaller,
  },
  icon: { width: 18, height: 18 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Palette.accent },
  row: { marginHorizontal: -Spacing.base },
  chips: { paddingHorizontal: Spacing.base, paddingBottom: Spacing.smallest, gap: Spacing.smaller },
});
