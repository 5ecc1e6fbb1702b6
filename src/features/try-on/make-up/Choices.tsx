import { type ReactNode, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { HotLookRecord, TryOnProduct } from '@/records/try-on';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { TryOnImages } from '../pictures';

const WIDTH = 72;

interface Option {
  key: string;
  caption: string;
  /** Needed if the caption does not distinguish it from the others. */
  name?: string;
  face: ReactNode;
  choose(): void;
}

/** A row of round options, beginning with none. The selected one is initially visible. */
function Choices({ options, chosen = '', onNone }: { options: Option[]; chosen?: string; onNone(): void }) {
  const row = useRef<ScrollView>(null);
  const noneFace = <AppImage source={TryOnImages.none()} tintColor={Palette.textMuted} style={styles.none} />;
  const all: Option[] = [
    { key: '', caption: I18n.translate('tryOn_none'), face: noneFace, choose: onNone },
    ...options,
  ];
  const place = all.findIndex(({ key }) => key === chosen);
  return (
    <SideScroll
      ref={row}
      role="radiogroup"
      style={styles.row}
      contentContainerStyle={styles.options}
      onContentSizeChange={() => row.current?.scrollTo({ x: Math.max(0, place - 2) * WIDTH, animated: false })}
    >
      {all.map(({ key, caption, name, face, choose }) => (
        <CustomTouchableOpacity
          key={key}
          role="radio"
          aria-label={name ?? caption}
          aria-checked={key === chosen}
          onPress={choose}
          style={styles.option}
        >
          <View style={[styles.ring, key === chosen && styles.chosen]}>
            <View style={styles.face}>{face}</View>
          </View>
          <CustomText
            variant="tag"
            color={key === chosen ? 'text' : 'textMuted'}
            numberOfLines={2}
            style={styles.caption}
          >
            {caption}
          </CustomText>
        </CustomTouchableOpacity>
      ))}
    </SideScroll>
  );
}

interface RowProps<Item> {
  items: Item[];
  chosen?: Item;
  onChoose(item?: Item): void;
}

export function ShadeRow({ items, chosen, onChoose }: RowProps<TryOnProduct>) {
  const options = items.map((product) => ({
    key: product.productCode ?? '',
    caption: product.shadeName ?? product.name ?? '',
    name: [product.brand, product.name, product.shadeName].filter(Boolean).join(', '),
    face: (
      <View style={[StyleSheet.absoluteFill, { backgroundColor: product.color ?? product.colorHexCode }]}>
        <View style={styles.gloss} />
      </View>
    ),
    choose: () => onChoose(product),
  }));
  return <Choices options={options} chosen={chosen?.productCode} onNone={() => onChoose()} />;
}

export function HotLookRow({ items, chosen, onChoose }: RowProps<HotLookRecord>) {
  const options = items.map((look) => ({
    key: look.lookId,
    caption: look.lookName ?? '',
    face: <AppImage source={{ uri: look.thumbnail }} style={StyleSheet.absoluteFill} />,
    choose: () => onChoose(look),
  }));
  return <Choices options={options} chosen={chosen?.lookId} onNone={() => onChoose()} />;
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0, height: 102 },
  options: { paddingHorizontal: Spacing.smallest, paddingTop: Spacing.smaller },
  option: { width: WIDTH, alignItems: 'center', gap: 2 },
  ring: { padding: 2, borderWidth: 2, borderRadius: 28, borderColor: 'transparent' },
  chosen: { borderColor: Palette.accent },
  face: {
    width: 46,
    height: 46,
    borderRadius: 23,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Palette.fill,
  },
  gloss: {
    width: 46,
    height: 46,
    left: -14,
    top: -18,
    borderRadius: 23,
    opacity: 0.16,
    backgroundColor: Palette.surface,
  },
  none: { width: 22, height: 22 },
  caption: { paddingHorizontal: 2, textAlign: 'center' },
});
