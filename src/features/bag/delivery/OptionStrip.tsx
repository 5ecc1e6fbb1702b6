/*
 * Draws the standard bag's delivery options as a sideways scrolling radio group. The offered modes
 * are sorted by the bag, the market and the locker flag, and the same three facts decide which
 * card is highlighted and which one the strip scrolls to at first. A press only reports the option
 * to the parent; the highlight is derived from the cart and is not kept here. While the modes are
 * awaited, an empty block holds the place.
 */
import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { CartWsDTO, ZoneDeliveryModeValue } from '@/records/cart';
import { getActiveDeliveryModeList } from '@/rules/bag/delivery-modes';
import { getTranslationDeliveryMethodDispaly } from '@/rules/bag/delivery-names';
import { isCartsOption, isHighlighted, optionKey, sortedOptions } from '@/rules/bag/delivery-options';
import { getDeliveryMethodIcon } from '@/rules/bag/delivery-pictures';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { awaitsDeliveryModes } from '../loading/awaited-methods';

/**
 * The width and the gap serve both the styles and the scroll offset below, so the two must keep
 * using the same constants.
 */
const CARD_WIDTH = Theme.zeplinSize(96);
const GAP = Spacing.smaller;

interface CardProps {
  option: ZoneDeliveryModeValue;
  /**
   * Comes from `isHighlighted`, whereas the first scroll looks for `isCartsOption`.
   */
  isChosen: boolean;
  onPress: () => void;
}

function OptionCard({ option, isChosen, onPress }: CardProps) {
  const icon = getDeliveryMethodIcon(option.deliveryMode?.code, false, undefined, isChosen);
  return (
    <CustomTouchableOpacity
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.card, isChosen && styles.chosen]}
    >
      <AppImage source={Images[icon]()} style={styles.icon} />
      <CustomText variant="caption" color={isChosen ? 'accent' : 'textSecondary'} numberOfLines={2} style={styles.name}>
        {getTranslationDeliveryMethodDispaly(option)}
      </CustomText>
      {isChosen && (
        <View style={styles.badge}>
          <AppImage source={Images.standard_delivery_tick()} tintColor={Palette.textOnDark} style={styles.tick} />
        </View>
      )}
    </CustomTouchableOpacity>
  );
}

interface Props {
  cart: CartWsDTO;
  onPressOption: (option: ZoneDeliveryModeValue) => void;
}

/** The delivery options of the standard bag, side by side. It opens at the bag's own. */
export function OptionStrip({ cart, onPressOption }: Props) {
  // The selector ignores its argument and calls a function for the list. `shallowEqual` compares
  // the items one by one, so a new array with the same options does not cause a render.
  const offered = useAppSelector(() => getActiveDeliveryModeList(), shallowEqual);
  const market = useAppSelector((state) => state.store.region);
  const strip = useRef<ScrollView>(null);
  const wasScrolled = useRef(false);
  // One object for sorting, highlighting and finding the cart's option, so that all three judge by
  // the same facts.
  const situation = { cart, market, hasLockers: Boolean(BuConfigFlags.isSFLockerEnable()) };
  const options = sortedOptions(offered, situation);
  const isAwaited = useAppSelector(awaitsDeliveryModes);
  // With no options, the placeholder shows while they are awaited and nothing shows otherwise.
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (options.length === 0) return isAwaited && <View style={styles.awaited} />;

  const showOwnOption = () => {
    // The content size can change more than once. Only the first change scrolls, so a later one
    // does not undo the shopper's own scrolling. The flag is set even if the cart's option is not
    // found.
    if (wasScrolled.current) return;
    wasScrolled.current = true;
    const position = options.findIndex((option) => isCartsOption(option, situation));
    // Skips both -1, when no option matches, and 0, which is already in view. Position 2 scrolls
    // by two cards and two gaps, which leaves the strip's side padding visible before the card.
    // Without animation the strip appears to open there.
    if (position > 0) strip.current?.scrollTo({ x: position * (CARD_WIDTH + GAP), animated: false });
  };

  return (
    <View role="radiogroup" aria-label={I18n.translate('mybag_standardDelivery_title')}>
      <SideScroll ref={strip} onContentSizeChange={showOwnOption} contentContainerStyle={styles.strip}>
        {options.map((option) => (
          <OptionCard
            key={optionKey(option)}
            option={option}
            isChosen={isHighlighted(option, situation)}
            onPress={() => onPressOption(option)}
          />
        ))}
      </SideScroll>
    </View>
  );
}

/**
 * The chosen card has a border of 2 instead of 1 and one unit less padding on each side. The sum
 * stays the same, so the icon and name do not shift when the choice changes.
 */
const styles = StyleSheet.create({
  awaited: { height: 76 },
  strip: { flexGrow: 1, gap: GAP, paddingHorizontal: Spacing.base },
  card: {
    width: CARD_WIDTH,
    flexGrow: 1,
    paddingVertical: Spacing.smaller,
    // A name has two lines. On a small phone "Cross-border" would fill both if its place were narrower.
    paddingHorizontal: Spacing.smallest,
    alignItems: 'center',
    gap: Spacing.smallest,
    borderWidth: 1,
    borderColor: Palette.border,
    borderRadius: Spacing.rounded.small,
  },
  chosen: {
    paddingVertical: Spacing.smaller - 1,
    paddingHorizontal: Spacing.smallest - 1,
    borderWidth: 2,
    borderColor: Palette.accent,
    backgroundColor: Palette.accentTint,
  },
  icon: { width: 28, height: 28 },
  name: { textAlign: 'center' },
  badge: { position: 'absolute', top: 4, right: 4, padding: 3, borderRadius: 9, backgroundColor: Palette.accent },
  tick: { width: 12, height: 12 },
});
