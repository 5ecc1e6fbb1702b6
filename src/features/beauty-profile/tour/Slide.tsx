import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/navigation-service';
import type { TutorialSlideRecord } from '@/records/beauty-profile';
import { BackButton } from '@/ui/buttons/BackButton';
import { Button } from '@/ui/buttons/Button';
import { dotsIn, PageIndicator } from '@/ui/layout/PageIndicator';
import { useBottomInset, useTopInset } from '@/ui/layout/use-insets';
import { AppImage } from '@/ui/media/AppImage';
import { AnimatedLoading } from '@/ui/states/AnimatedLoading';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { type TutorialSlide, TutorialTourSlideLabel } from '../service/tutorial';
import { type Move, slideTargets } from './slide-targets';

const { tutorial3, tour1, tour5 } = TutorialTourSlideLabel;

const Title = ({ title }: TutorialSlideRecord) => (
  <CustomText role="heading" variant="headline" color="textOnDark" style={styles.centred}>
    {title}
  </CustomText>
);

/** Without its picture the explanation has the page to itself. */
function Content({ title, context, overlayImage }: TutorialSlideRecord) {
  const [missing, setMissing] = useState<string>();
  return (
    <View aria-live="polite" style={[styles.content, styles.fills]}>
      <Title title={title} />
      <CustomText variant="body" color="textOnDark" style={styles.centred}>
        {context}
      </CustomText>
      {!!overlayImage && missing !== overlayImage && (
        <AppImage
          source={{ uri: overlayImage }}
          resizeMode="contain"
          onError={() => setMissing(overlayImage)}
          style={styles.picture}
        />
      )}
    </View>
  );
}

/** The back button already has the same position as in the slides. */
export function SlidesLoading() {
  return (
    <View style={[styles.slide, { paddingTop: useTopInset() }]}>
      <View style={styles.bar}>
        <BackButton color={Palette.textOnDark} />
      </View>
      <AnimatedLoading style={styles.loading} />
    </View>
  );
}

/** A tutorial slide has texts and a picture; a tour slide has everything in its background. */
export function Slide({ label, data, onMove }: TutorialSlide & { onMove: (move: Move) => void }) {
  /** Without its picture a slide is on the page's dark ground, on which the white texts can be read: also the title. */
  const [missing, setMissing] = useState<string>();
  const { next, skip } = slideTargets(label);
  const isTutorial = label < tour1;
  const insets = { paddingTop: useTopInset(), paddingBottom: useBottomInset() + Spacing.small };
  const { howItWorksButtonUrl: url, howItWorksButtonText: title } = data;
  return (
    <View style={[styles.slide, insets]}>
      {missing !== data.backgroundImage && (
        <AppImage
          source={{ uri: data.backgroundImage }}
          aria-label={isTutorial ? undefined : data.title}
          onError={() => setMissing(data.backgroundImage)}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={styles.bar}>
        <BackButton color={Palette.textOnDark} />
        {isTutorial && !!url && !!title && (
          <Button
            kind="secondary"
            isSmall
            label={title}
            inkColor={Palette.textOnDark}
            onPress={() => NavigationService.push('BpUXcamWebview', { url, title })}
            style={styles.outlined}
          />
        )}
      </View>
      {isTutorial && <Content {...data} />}
      {!isTutorial && (
        <View style={[styles.content, label === tour5 ? styles.lastGap : styles.fills]}>
          {missing === data.backgroundImage && <Title title={data.title} />}
        </View>
      )}
      <View style={styles.buttons}>
        <PageIndicator {...dotsIn(Palette.textOnDark)} totalPage={tour5 + 1} currentPage={label} style={styles.dots} />
        <Button
          label={data.nextButtonText ?? ''}
          inkColor={Palette.onBrand}
          onPress={() => onMove(next)}
          style={styles.next}
        />
        {skip !== undefined && (
          <Button
            kind={label === tutorial3 ? 'secondary' : 'plain'}
            label={data.skipButtonText ?? ''}
            inkColor={Palette.textOnDark}
            onPress={() => onMove(skip)}
            style={styles.outlined}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { flex: 1 },
  loading: { width: 80, height: 80, margin: 'auto' },
  bar: {
    height: 56,
    paddingRight: Spacing.base,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  fills: { flex: 1 },
  content: { padding: Spacing.larger, justifyContent: 'center', gap: Spacing.small },
  centred: { textAlign: 'center' },
  picture: { flex: 1, maxHeight: 325 },
  // The picture of the last slide leaves space for its button here.
  lastGap: { height: 294 },
  buttons: { width: 240, alignSelf: 'center', gap: Spacing.smaller },
  dots: { marginBottom: Spacing.smaller },
  next: { backgroundColor: Palette.brand },
  outlined: { borderColor: Palette.textOnDark, backgroundColor: 'transparent' },
});
