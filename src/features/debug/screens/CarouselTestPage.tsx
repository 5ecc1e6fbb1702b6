/*
 * Shows one carousel for each look, one below the other, all with the same ten slides. The sizes
 * are fixed when the module loads. Each carousel turns its look into a style for a slide by that
 * slide's distance from the current one, and keeps its own current slide for the dots.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { Carousel } from 'react-native-reanimated-carousel';
import { EnvConstants } from '@/config/build/build-config';
import { CmsLangHelper } from '@/rules/content/cms-lang-helper';
import { BackButton } from '@/ui/buttons/BackButton';
import { dotsIn, PageIndicator } from '@/ui/layout/PageIndicator';
import { TopSafeArea } from '@/ui/layout/SafeArea';
import { AppImage } from '@/ui/media/AppImage';
import { Palette, Theme } from '@/ui/tokens/design-tokens';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';
import { looks, type SlideLook, slideStyle } from '../carousel-styles';

const entries = Array.from({ length: 10 }, () => ({
  uri: { en: `${EnvConstants.TOLVARY_IMAGE()}/medias/banners/glow.svg` },
}));

const { zeplinSize } = Theme;
const margin = 10;
const width = ScreenDimensions.screenWidth - 2 * margin;
/**
 * Keeps the design's proportions of 343 to 155: with even scaling, a slide 355 wide is about 160
 * high.
 */
const height = (width * zeplinSize(155)) / zeplinSize(343);

/**
 * Binds a look and leaves the function that the carousel calls during movement. That one runs on
 * the UI thread, so it needs the 'worklet' directive, as does slideStyle, which it calls.
 */
const animationOf =
  (look: SlideLook) =>
  (distance: number, index: number): ViewStyle => {
    'worklet';
    return slideStyle(look, distance, index, entries.length, width);
  };

function Slides({ look }: { look: SlideLook }) {
  /** The current slide; undefined before the carousel has its size. */
  const [slide, setSlide] = useState<number>();
  // A layout sets the slide to 0 only if none is set yet, so a later layout keeps the current one.
  return (
    <View style={styles.block}>
      <Carousel
        data={entries}
        itemSize={width}
        itemAnimation={animationOf(look)}
        renderItem={({ item }) => (
          <AppImage source={{ uri: CmsLangHelper.getStringBylang(item.uri, 'en') }} style={styles.slide} />
        )}
        onLayout={() => setSlide((shown = 0) => shown)}
        onSnapToItem={setSlide}
        style={styles.carousel}
      />
      {slide !== undefined && (
        <PageIndicator {...dotsIn(Palette.text)} totalPage={entries.length} currentPage={slide} style={styles.dots} />
      )}
    </View>
  );
}

/** Three ways in which slides can follow each other. */
export default function CarouselTestPage() {
  // Looks have no id, so the key joins the number of positions and the rotations. The last two
  // looks both have five positions and differ only by their rotations there.
  return (
    <ScrollView style={styles.page}>
      <TopSafeArea />
      <BackButton />
      {looks.map((look) => (
        <Slides key={look.at.length + String(look.rotate)} look={look} />
      ))}
    </ScrollView>
  );
}

/**
 * The carousel is 30 higher than a slide, as much as the first look moves its neighbours down.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  block: { marginBottom: 20, overflow: 'hidden' },
  carousel: { width: '100%', height: height + 30 },
  slide: { width, height, marginLeft: margin, borderRadius: zeplinSize(10) },
  dots: { marginTop: 8 },
});
