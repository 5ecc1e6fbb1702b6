import { useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { Size } from '@/basics/geometry';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { ZoomView } from '@/ui/gestures/ZoomView';
import { Pager } from '@/ui/layout/Pager';
import { Screen } from '@/ui/layout/Screen';
import { useBottomInset } from '@/ui/layout/use-insets';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { DiscoverImages } from '../pictures';

/** A catalogue has dozens of large images: only those next to the open page are kept. */
const PAGES_AHEAD = 2;

/** The pages of a catalogue, to swipe through and zoom. */
export default function LatestCatalogDetailPage({ route }: ScreenProps<'LatestCatalogDetailPage'>) {
  const { currentPage, ...catalogue } = route.params;
  const { title, subpage: pages } = catalogue.currentEntry;
  const [activePage, setActivePage] = useState(currentPage);
  const [isZoomed, setIsZoomed] = useState(false);
  const [size, setSize] = useState<Size>();
  /** A covered pager cannot scroll: after a jump from the overview a new one opens at that page. */
  const jumps = useRef(0);
  const bottomInset = useBottomInset();

  function show(page: number) {
    setIsZoomed(false);
    setActivePage(page);
  }
  function jumpTo(page: number) {
    jumps.current += 1;
    show(page);
  }
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    layout.width > 0 && setSize({ width: layout.width, height: layout.height });

  const overview = {
    icon: Images.icon_catelog_index(),
    label: I18n.translate('latestCatalog_title_allPages'),
    onPress: () => NavigationService.navigate('LatestCatalogAllPage', { ...catalogue, callback: jumpTo }),
  };
  return (
    <Screen
      title={title}
      back="close"
      actions={pages.length > 0 ? [overview] : undefined}
      scrolls={false}
      reachesEnd
      isEmpty={pages.length === 0}
      empty={{ picture: DiscoverImages.noCatalogue, text: I18n.translate('latestCatalog_label_noPages') }}
    >
      <View style={styles.viewer} onLayout={measure}>
        {size && (
          <Pager key={jumps.current} initialPage={activePage} onPageChange={show} isLocked={isZoomed} dotsStyle={null}>
            {pages.map(({ uid, contentMedia }, at) => (
              <ZoomView key={uid} size={size} isZoomed={isZoomed && at === activePage} onZoomChange={setIsZoomed}>
                {Math.abs(at - activePage) <= PAGES_AHEAD && (
                  <AppImage
                    source={{ uri: cmsImageAddress(contentMedia?.url) }}
                    aria-label={I18n.translate('controls_pager_page', { R1: at + 1, R2: pages.length })}
                    resizeMode="contain"
                    style={StyleSheet.absoluteFill}
                  />
                )}
              </ZoomView>
            ))}
          </Pager>
        )}
      </View>
      <CustomText variant="bodyStrong" aria-live="polite" style={[styles.counter, { marginBottom: bottomInset }]}>
        {`${activePage + 1} / ${pages.length}`}
      </CustomText>
    </Screen>
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1, overflow: 'hidden' },
  counter: { padding: Spacing.base, textAlign: 'center' },
});
