import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { asList } from '@/basics/as-list';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { TintlyEvent } from '@/records/beauty-profile';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Chip } from '@/ui/inputs/Chip';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { smear } from '../parts/pictures';
import { Strip } from '../parts/Strip';
import { TintlyCarousel } from './TintlyCarousel';
import { useCategoryProducts } from './use-category-products';

const places = [1, 2, 3, 4];
const SWATCH = Theme.zeplinSize(39);
const titleOf = (type?: string | null) =>
  MessageCatalogue.getMessage(`BP.TINTLY_EVENT_TITLE_${(type ?? '').toUpperCase()}`);
const asColour = (code = '') => (/^[\da-f]{6}$/i.test(code) ? `#${code}` : code || Palette.fill);

/** The colours that the member picked for each occasion, and a product for each colour. */
export function TintlyResultView({ events }: { events: TintlyEvent[] }) {
  const [chosen, setChosen] = useState({ category: 0, colour: 0 });
  const row = useRef<ScrollView>(null);
  const pillOffsets = useRef<number[]>([]);
  // A newer result may be shorter than the one in which the choice was made.
  const selectedCategory = events[chosen.category] ? chosen.category : 0;
  const { type, colors } = events[selectedCategory] ?? {};
  const colours = asList(colors).slice(0, places.length);
  const selectedColour = colours[chosen.colour] ? chosen.colour : 0;
  const products = useCategoryProducts(colours);
  const selectColour = (colour: number) => setChosen({ category: selectedCategory, colour });

  function selectCategory(category: number) {
    setChosen({ category, colour: 0 });
    row.current?.scrollTo({ x: Math.max(0, (pillOffsets.current[category] ?? 0) - Spacing.extraLarge) });
    FaEventLog.sendFAEventLog('bp_interaction', { eventLabel: 'BeautyProfile_Tintly' });
  }

  return (
    <>
      <Strip ref={row} role="radiogroup">
        {events.map((event, index) => (
          <View
            key={event.type}
            onLayout={({ nativeEvent }) => {
              pillOffsets.current[index] = nativeEvent.layout.x;
            }}
          >
            <Chip
              role="radio"
              label={titleOf(event.type)}
              isSelected={index === selectedCategory}
              onPress={() => selectCategory(index)}
            />
          </View>
        ))}
      </Strip>
      <View style={styles.panel}>
        <AppImage source={PageImages.bp_tintly_background()} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <View style={styles.colours}>
          <CustomText variant="heading" numberOfLines={2} style={styles.title}>
            {titleOf(type)}
          </CustomText>
          <View role="radiogroup" style={styles.swatches}>
            {colours.map(({ colorCode }, index) => (
              <CustomTouchableOpacity
                key={colorCode}
                role="radio"
                aria-label={I18n.translate('profileCards_colour', { R1: index + 1 })}
                aria-checked={index === selectedColour}
                onPress={() => {
                  FaEventLog.sendModifaceCustomEventLog('at_bp_tintly_item', { categoryName: type, colorCode });
                  selectColour(index);
                }}
                style={[styles.swatch, index === selectedColour && styles.chosen]}
              >
                <AppImage source={smear(asColour(colorCode))} style={styles.smear} />
              </CustomTouchableOpacity>
            ))}
            {places.slice(colours.length).map((place) => (
              <View key={place} style={styles.swatch} />
            ))}
          </View>
        </View>
        <TintlyCarousel products={products} selected={selectedColour} onSelect={selectColour} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // To the edges of the card: four colours and a price need the width.
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: -Spacing.base,
    paddingVertical: Spacing.small,
    overflow: 'hidden',
  },
  colours: { flex: 1, alignItems: 'center', gap: Spacing.smaller },
  title: { textAlign: 'center' },
  swatches: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-evenly' },
  swatch: {
    width: SWATCH,
    height: SWATCH,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacing.rounded.small,
  },
  chosen: { backgroundColor: Palette.surface, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)' },
  smear: { width: '82%', height: '82%' },
});
