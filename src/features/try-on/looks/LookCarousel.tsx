import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';
import { TryOnImages } from '../pictures';
import { LookMedia } from './LookMedia';
import type { SavedLook } from './saved-looks';

interface Props {
  looks: SavedLook[];
  selected: number;
  onSelect(index: number): void;
  onDelete(look: SavedLook): void;
}

const ITEM = 80;

/** The saved looks, newest first, with the selected one in the middle. */
export function LookCarousel({ looks, selected, onSelect, onDelete }: Props) {
  const row = useRef<ScrollView>(null);
  const last = looks.length - 1;
  useEffect(() => void row.current?.scrollTo({ x: (last - selected) * ITEM }), [last, selected]);

  const items = looks.map((look, index) => {
    const number = String(index + 1).padStart(2, '0');
    const isSelected = index === selected;
    return (
      <View key={look.mediaFilePath} style={[styles.item, !isSelected && styles.aside]}>
        <CustomTouchableOpacity
          aria-label={I18n.translate('tryOn_look_number', { R1: number })}
          aria-current={isSelected}
          onPress={() => onSelect(index)}
        >
          <View style={[styles.thumbnail, isSelected && styles.selected]}>
            <LookMedia look={look} />
          </View>
          <CustomText variant="tag" color={isSelected ? 'accent' : 'textMuted'} style={styles.number}>
            {number}
          </CustomText>
        </CustomTouchableOpacity>
        <CustomTouchableOpacity
          aria-label={I18n.translate('tryOn_look_delete', { R1: number })}
          hitSlop={8}
          onPress={() => onDelete(look)}
          style={styles.delete}
        >
          <AppImage source={TryOnImages.deleteBadge()} style={styles.badge} />
        </CustomTouchableOpacity>
      </View>
    );
  });
  return (
    <SideScroll
      ref={row}
      snapToInterval={ITEM}
      onDragEnd={(offset) => onSelect(last - Math.max(0, Math.min(last, Math.round(offset / ITEM))))}
      style={styles.row}
      contentContainerStyle={styles.items}
    >
      {items.reverse()}
    </SideScroll>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  items: { paddingHorizontal: (ScreenDimensions.screenWidth - ITEM) / 2, paddingTop: Spacing.small },
  item: { width: ITEM, alignItems: 'center' },
  aside: { transform: [{ scale: 0.8 }] },
  thumbnail: {
    width: 70,
    height: 76,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: Palette.surface,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.fill,
  },
  selected: { borderColor: Palette.accent },
  number: { paddingVertical: 2, textAlign: 'center' },
  delete: { position: 'absolute', top: -9, right: -4, padding: Spacing.smallest },
  badge: { width: 18, height: 18 },
});
