import { StyleSheet } from 'react-native';
import { Images } from '@/ui/pictures/images';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

const { zeplinSize, iPhoneXPaddingBottom } = Theme;
const bottomInset = zeplinSize(iPhoneXPaddingBottom);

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

/** Of the price slider. */
export const priceColours = {
  colors: [FilterColors.chosen, FilterColors.chosenEnd],
  icon: Images.slide_button(),
} as const;

/** Choices that wait for an answer. */
export const busyStyle = { opacity: 0.5, pointerEvents: 'none' } as const;

/** The sliding panel and its two buttons. */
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
  btnArea: {
    flex: 1,
    height: zeplinSize(55) + bottomInset,
    paddingBottom: bottomInset,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  btnText: { fontFamily: Typography.fontFamily.regular, fontSize: Typography.zeplin.font15 },
  btnRest: {
    borderTopLeftRadius: zeplinSize(30),
    borderBottomLeftRadius: 15,
    borderColor: Colors.white,
    backgroundColor: Colors.white,
  },
  btnRestText: { color: Colors.black },
  btnSure: { borderTopLeftRadius: 20, borderColor: Colors.black, backgroundColor: Colors.black },
  btnSureText: { color: Colors.white },
});
