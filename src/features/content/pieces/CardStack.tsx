import type { ReactElement } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { Carousel, type CarouselPanGesture } from 'react-native-reanimated-carousel';

interface Props<Item> {
  items: Item[];
  renderCard: (item: Item, index: number) => ReactElement;
  cardWidth: number;
  height: number;
  /** How far each card looks out from behind the one before it. */
  offset: number;
  /** Of the cards behind the first. */
  idleOpacity?: number;
  isPlaying?: boolean;
  onSnap?: (index: number) => void;
}

/** Only sideways: a finger that moves up or down scrolls the page. */
function takeSideways(gesture: CarouselPanGesture): void {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
  gesture.config.touchAction = 'pan-y';
}

/** Cards that lie on each other, the first one at the left edge. They go round without an end. */
export function CardStack<Item>({
  items,
  renderCard,
  cardWidth,
  height,
  offset,
  idleOpacity = 1,
  isPlaying = false,
  onSnap,
}: Props<Item>) {
  const place = (progress: number): ViewStyle => {
    'worklet';
    const behind = Math.max(progress, 0);
    const isGone = progress < 0;
    return {
      zIndex: Math.round(100 - progress * 10),
      opacity: isGone ? Math.max(0, 1 + progress) : Math.max(0, 1 - behind * (1 - idleOpacity), idleOpacity),
      transform: [{ translateX: isGone ? progress * cardWidth : behind * offset }, { scale: 0.9 ** behind }],
    };
  };
  return (
    <Carousel
      data={items}
      renderItem={({ item, index }) => renderCard(item, index)}
      itemSize={cardWidth}
      itemAnimation={place}
      loop={items.length > 1}
      scrollEnabled={items.length > 1}
      autoplay={isPlaying && items.length > 1}
      autoplayInterval={3000}
      onSnapToItem={onSnap}
      onConfigurePanGesture={takeSideways}
      style={[styles.stack, { height }]}
    />
  );
}

const styles = StyleSheet.create({ stack: { width: '100%' } });
