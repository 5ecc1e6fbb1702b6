import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { BeautyProfileConcern } from '@/records/beauty-profile';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { IconButton } from '@/ui/buttons/IconButton';
import { ChipGroup } from '@/ui/inputs/Chip';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { ConcernChip } from './ConcernChip';
import { isChosen, summaryOf } from './concern-rules';

interface Props {
  title: string;
  concerns: BeautyProfileConcern[];
  /** Of all groups. */
  selectedConcern: BeautyProfileConcern[];
  onSelect: (option: BeautyProfileConcern) => void;
  /** Shows the info icon. */
  onInfo?: () => void;
}

/** A collapsible group of options: its title and what is chosen stay visible. */
export function ExpandableView({ title, concerns, selectedConcern, onSelect, onInfo }: Props) {
  const [isCollapsed, setCollapsed] = useState(false);
  const chosen = concerns.filter((option) => isChosen(selectedConcern, option));
  function flip() {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setCollapsed(!isCollapsed);
  }
  return (
    <View role="group" aria-label={title} style={styles.group}>
      <View style={styles.head}>
        {/* Under the title, not around it: the info icon is a separate button. */}
        <CustomTouchableOpacity
          aria-label={[title, ...chosen.map(({ text }) => text)].join(', ')}
          aria-expanded={!isCollapsed}
          onPress={flip}
          style={StyleSheet.absoluteFill}
        />
        <View aria-hidden style={[styles.line, styles.title]}>
          <CustomText variant="heading" numberOfLines={1}>
            {title}
          </CustomText>
        </View>
        {onInfo && (
          <IconButton
            icon={Images.icon_information()}
            label={I18n.translate('beautyProfile_concerns_tips_title')}
            tintColor={Palette.accent}
            onPress={onInfo}
          />
        )}
        <View aria-hidden style={[styles.line, styles.choice]}>
          <CustomText variant="caption" color="textMuted" numberOfLines={1} style={styles.summary}>
            {summaryOf(chosen)}
          </CustomText>
          {chosen.length > 0 && (
            <View style={styles.badge}>
              <CustomText variant="tag" color="textOnDark">
                {chosen.length}
              </CustomText>
            </View>
          )}
          <AppImage source={Images.icon_arrow_down()} style={[styles.arrow, !isCollapsed && styles.up]} />
        </View>
      </View>
      {!isCollapsed && (
        <ChipGroup style={styles.options}>
          {concerns.map((option) => (
            <ConcernChip
              key={option.id}
              concern={option}
              isSelected={chosen.includes(option)}
              onPress={() => onSelect(option)}
            />
          ))}
        </ChipGroup>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { paddingHorizontal: Spacing.base, borderRadius: Spacing.rounded.base, backgroundColor: Palette.surface },
  head: { minHeight: 56, flexDirection: 'row', alignItems: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller, pointerEvents: 'none' },
  title: { flexShrink: 1 },
  choice: { flex: 1, minWidth: 64, paddingLeft: Spacing.smaller },
  summary: { flex: 1, textAlign: 'right' },
  badge: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Palette.accent,
  },
  arrow: { width: 18, height: 18 },
  up: { transform: [{ rotate: '180deg' }] },
  options: { paddingBottom: Spacing.base },
});
