/*
 * Gives the app's design tokens their roles in filters and builds the shared styles from them.
 * Components ask for a role such as `chosen`, so another token set here reaches all its users.
 * `priceColours` reads those roles while the module loads and so has to stay below `FilterColors`.
 * `busyStyle` both dims the choices and stops touches on them.
 */
import { StyleSheet } from 'react-native';
import { Images } from '@/ui/pictures/images';
import { Colors, Theme } from '@/ui/tokens/design-tokens';

const { zeplinSize } = Theme;

/** The app's colours by their use in filters. */
export const FilterColors = {
  ground: Colors.whiteTwo,
  rule: Colors.lineGrey,
  chosen: Colors.secondary,
  chosenEnd: Colors.primary,
  chip: Colors.grey,
  chipText: Colors.brownishGrey,
  badge: Colors.sunflowerYellow,
  badgeText: Colors.black,
  link: Colors.warmGrey,
  track: Colors.lineGrey,
};

/** The colours of the price slider. */
export const priceColours = {
  colors: [FilterColors.chosen, FilterColors.chosenEnd],
  icon: Images.slide_button(),
} as const;

/** Choices that wait for an answer. */
export const busyStyle = { opacity: 0.5, pointerEvents: 'none' } as const;

/** The sliding panel. */
export const FilterButtonStyles = StyleSheet.create({
  maskStyle: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    backgroundColor: Colors.black30,
  },
  container: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: zeplinSize(305),
    borderTopLeftRadius: 15,
    borderBottomLeftRadius: 15,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
});
