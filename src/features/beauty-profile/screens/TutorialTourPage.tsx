/*
 * Loads the slides and shows one at a time; the slide reports each move as either the label of
 * another slide or 'leave'. Leaving opens the profile, and so does a load that ends without
 * slides.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/navigation-service';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { AppImage } from '@/ui/media/AppImage';
import { useLoad } from '@/ui/states/page-load';
import { Palette } from '@/ui/tokens/design-tokens';
import { getBeautyProfileTutorialData, TutorialTourSlideLabel } from '../service/tutorial';
import { Slide, SlidesLoading } from '../tour/Slide';
import type { Move } from '../tour/slide-targets';

/**
 * `isBackToHome` makes the profile close to Home. Otherwise it would pop one page, which could be
 * this tour again.
 */
const toProfile = ['GlowscanBeautyProfilePage', { isBackToHome: true }] as const;

/** Three slides that explain the beauty profile and five that point at its sections. Shown once, before the profile. */
export default function TutorialTourPage() {
  const slides = useLoad(getBeautyProfileTutorialData).data;
  // The label is also the index into `slides`; as long as nothing is found there, the loading view
  // is shown.
  const [currentSlide, setCurrentSlide] = useState<TutorialTourSlideLabel>(TutorialTourSlideLabel.tutorial1);
  const isInFront = useIsInFront();

  // Only `null` means that there are no slides: undefined takes neither branch. If `null` comes
  // while another page is in front, the replacement waits until this one is in front again.
  useEffect(() => {
    // Without slides the shopper still gets to the page that they wanted.
    if (slides === null && isInFront) NavigationService.replace(...toProfile);
    else if (slides) AppImage.preload(slides.map(({ data }) => ({ uri: data.backgroundImage })));
  }, [slides, isInFront]);

  const move = (to: Move) => (to === 'leave' ? NavigationService.navigate(...toProfile) : setCurrentSlide(to));
  const slide = slides?.[currentSlide];
  return (
    <View testID="TutorialAndTourPage" style={styles.page}>
      {slide ? <Slide {...slide} onMove={move} /> : <SlidesLoading />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Palette.action } });
