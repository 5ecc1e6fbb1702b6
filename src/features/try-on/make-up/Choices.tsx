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

/** The shades of a product stand under its name. */
interface Group {
  key: string;
  product?: { brand: string; name: string };
  options: Option[];
}

interface Props {
  groups: Group[];
  chosen?: string;
  onNone(): void;
}

/** A row of round options, beginning with none. The selected one is initially visible, below its product's name. */
function Choices({ groups, chosen = '', onNone }: Props) {
  const row = useRef<ScrollView>(null);
  const noneFace = <AppImage source={TryOnImages.none()} tintColor={Palette.textMuted} style={styles.none} />;
  const none = { key: '', caption: I18n.translate('tryOn_none'), face: noneFace, choose: onNone };
  const all: Group[] = [{ key: 'none', options: [none] }, ...groups];
  const keys = all.flatMap(({ options }) => options.map(({ key }) => key));
  const chosenIndex = keys.indexOf(chosen);
  const group = all.find(({ options }) => options.some(({ key }) => key === chosen));
  const start = chosenIndex < 4 ? 0 : Math.max(keys.indexOf(group?.options[0]?.key ?? ''), chosenIndex - 3);
  const hasHeadings = groups.some(({ product }) => product);
  return (
    <SideScroll
      ref={row}
      role="radiogroup"
      style={styles.row}
      contentContainerStyle={[styles.groups, !hasHeadings && styles.bare]}
      onContentSizeChange={() => row.current?.scrollTo({ x: start * WIDTH, animated: false })}
    >
      {all.map(({ key: group, product, options }) => (
        <View key={group}>
          {hasHeadings && (
            <CustomText variant="tag" numberOfLines={1} style={[styles.heading, { width: options.length * WIDTH }]}>
              {product && `${product.brand} `}
              <CustomText variant="tag" color="textMuted">
                {product?.name}
              </CustomText>
            </CustomText>
          )}
          <View style={styles.options}>
            {options.map((option) => (
              <Choice key={option.key} option={option} isChosen={option.key === chosen} />
            ))}
          </View>
        </View>
      ))}
    </SideScroll>
  );
}

const Choice = ({ option: { caption, name, face, choose }, isChosen }: { option: Option; isChosen: boolean }) => (
  <CustomTouchableOpacity
    role="radio"
    aria-label={name ?? caption}
    aria-checked={isChosen}
    onPress={choose}
    style={styles.option}
  >
    <View style={[styles.ring, isChosen && styles.chosen]}>
      <View style={styles.face}>{face}</View>
    </View>
    <CustomText variant="tag" color={isChosen ? 'text' : 'textMuted'} numberOfLines={2} style={styles.caption}>
      {caption}
    </CustomText>
  </CustomTouchableOpacity>
);

interface RowProps<Item> {
  items: Item[];
  chosen?: Item;
  onChoose(item?: Item): void;
}

/** The shades, grouped by product: every foundation has the same few names for them. */
export function ShadeRow({ items, chosen, onChoose }: RowProps<TryOnProduct>) {
  const groups = new Map<string, Group>();
  for (const product of items) {
    const { brand = '', name = '' } = product;
    const key = `${brand} ${name}`;
    const group: Group = groups.get(key) ?? { key, product: { brand, name }, options: [] };
    group.options.push(optionOf(product, onChoose));
    groups.set(key, group);
  }
  return <Choices groups={[...groups.values()]} chosen={chosen?.productCode} onNone={() => onChoose()} />;
}

function optionOf(product: TryOnProduct, onChoose: (item: TryOnProduct) => void): Option {
  return {
    key: product.productCode ?? '',
    caption: product.shadeName ?? product.name ?? '',
    name: [product.brand, product.name, product.shadeName].filter(Boolean).join(', '),
    face: (
      <View style={[StyleSheet.absoluteFill, { backgroundColor: product.color ?? product.colorHexCode }]}>
        <View style={styles.gloss} />
      </View>
    ),
    choose: () => onChoose(product),
  };
}

export function HotLookRow({ items, chosen, onChoose }: RowProps<HotLookRecord>) {
  const options = items.map((look) => ({
    key: look.lookId,
    caption: look.lookName ?? '',
    face: <AppImage source={{ uri: look.thumbnail }} style={StyleSheet.absoluteFill} />,
    choose: () => onChoose(look),
  }));
  return <Choices groups={[{ key: 'looks', options }]} chosen={chosen?.lookId} onNone={() => onChoose()} />;
}

const styles = StyleSheet.create({
  // The same with and without headings, so that the picture above keeps its size from tab to tab.
  row: { flexGrow: 0, flexShrink: 0, height: 120 },
  groups: { paddingHorizontal: Spacing.smallest, paddingTop: Spacing.smaller },
  bare: { paddingTop: Spacing.smaller + 9 },
  heading: { height: 18, paddingHorizontal: Spacing.smaller },
  options: { flexDirection: 'row' },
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
