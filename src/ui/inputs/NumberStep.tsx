import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { STEP_SIZE, StepButton, stepHitSlop } from '../buttons/StepButton';
import { AppImage } from '../media/AppImage';
import { ToolTips } from '../overlays/ToolTips';
import { Images } from '../pictures/images';
import { CustomText } from '../text/CustomText';
import { Colors, Typography } from '../tokens/design-tokens';
import { StepNumber } from './StepNumber';
import { type ChangeQuantity, useQuantityChange } from './use-quantity-change';

export interface NumberStepProps {
  /** Another product resets the stepper: lists recycle their tiles. */
  code?: string;
  /** The quantity of the product in the bag. Never one that is only requested. */
  defaultValue?: number;
  /** The maximum quantity. 0 or less: unknown; then the bag decides. */
  max?: number;
  /**
   * Called with the new quantity in the bag; 0 removes the product. Return a promise, so that a refusal can be shown.
   */
  onChange?: ChangeQuantity;
  /** Subscriptions are bought on their own page only, which `jumpToPDP` opens. */
  isSubscription?: boolean;
  isDisableNumberAddToCart?: boolean;
  jumpToPDP?: () => void;
  /** Cannot be bought here at all. */
  isButtonDisable?: boolean;
  /** A press says that the product cannot be added here. */
  showDisableAlertOnAddToCart?: boolean;
  productData?: { name?: string } | null;
  isFlashSale?: boolean;
  /** Shows the caller's own notice for the limit of a flash sale. */
  showMaximumQtyReachedToolTips?: () => void;
  isVersionBorderColour?: string;
  /** Has no effect: the number is white on its colour. */
  isVersionTextColour?: string;
  style?: StyleProp<ViewStyle>;
  /** Its width changes while it expands. */
  onLayout?: ViewProps['onLayout'];
}

const OPEN_WIDTH = 120;
/** How long it stays open after the last press, in milliseconds. */
const REST = 3000;
/** For how long the plus, which opens under the finger, takes no press: the second of a double tap would add a unit. */
const DOUBLE_TAP = 500;

/**
 * The quantity of a product in the bag, on tiles and strips: a bag button, or a circle with the number, that opens into
 * minus, number and plus. It shows what the bag holds; a pending change is shown beside the number until it is done.
 */
export function NumberStep(props: NumberStepProps) {
  const { code } = props;
  const [shown, setShown] = useState({ code, key: 0, isUsed: false });
  // A new stepper for each product would make long lists slow. Only one that was pressed has a state to get rid of.
  const current = code === shown.code ? shown : { code, key: shown.key + Number(shown.isUsed), isUsed: false };
  if (current !== shown) setShown(current);
  return <Stepper key={current.key} {...props} onUse={() => setShown({ ...current, isUsed: true })} />;
}

function Stepper({
  defaultValue = 0,
  max = 0,
  onChange,
  isSubscription,
  isDisableNumberAddToCart,
  jumpToPDP,
  isButtonDisable = false,
  showDisableAlertOnAddToCart,
  productData,
  isFlashSale,
  showMaximumQtyReachedToolTips,
  isVersionBorderColour,
  style,
  onLayout,
  onUse,
}: NumberStepProps & { onUse: () => void }) {
  const held = Math.max(0, defaultValue);
  const frame = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [isTyping, setIsTyping] = useState(false);
  const [{ growth, width }] = useState(() => {
    const value = new Animated.Value(0);
    return { growth: value, width: value.interpolate({ inputRange: [0, 1], outputRange: [STEP_SIZE, OPEN_WIDTH] }) };
  });
  const { wanted, request } = useQuantityChange(held, onChange);
  const isBusy = wanted !== undefined;
  const next = wanted ?? held;
  const limit = max > 0 ? max : Number.POSITIVE_INFINITY;
  const color = isVersionBorderColour ?? (isButtonDisable ? Colors.warmGrey : Colors.black);

  const wasOpen = useRef(false);
  const openedAt = useRef(0);
  useEffect(() => {
    // Not for a new stepper: a scrolling list mounts many, and each would render again in every frame.
    if (isOpen === wasOpen.current) return;
    wasOpen.current = isOpen;
    openedAt.current = Date.now();
    const shape = { toValue: isOpen ? 1 : 0, duration: 200, easing: Easing.out(Easing.quad), useNativeDriver: false };
    Animated.timing(growth, shape).start();
  }, [isOpen, growth]);
  useEffect(() => {
    if (!isOpen || isBusy || isTyping) return;
    const timer = setTimeout(() => setIsOpen(false), held > 0 ? REST : 0);
    return () => clearTimeout(timer);
  }, [isOpen, isBusy, isTyping, held]);

  const showLimit = () => {
    if (isFlashSale && showMaximumQtyReachedToolTips) showMaximumQtyReachedToolTips();
    else ToolTips.showLimit(frame.current, I18n.translate('orderHistory_detail_label_max_quantity_reached'));
  };
  const add = () => {
    if (next >= limit) return showLimit();
    setIsOpen(true);
    request(next + 1);
  };
  const pressPlus = () => {
    if (Date.now() - openedAt.current >= DOUBLE_TAP) add();
  };
  const press = () => {
    onUse();
    const isElsewhere = isSubscription || isDisableNumberAddToCart;
    if (isElsewhere && jumpToPDP) jumpToPDP();
    else if (isElsewhere || showDisableAlertOnAddToCart) {
      Toast.show(I18n.translate('controls_quantity_notHere'), { duration: 2000 });
    } else if (held > 0) setIsOpen(true);
    else add();
  };
  const type = (quantity: number) => {
    setIsTyping(false);
    request(Math.min(quantity, limit));
  };

  const named = (name: string) => (productData?.name ? `${name}, ${productData.name}` : name);
  return (
    <Animated.View ref={frame} style={[styles.frame, { width }, style]} onLayout={onLayout}>
      {isOpen && (
        <Animated.View style={[styles.pill, { borderColor: color, opacity: growth }]}>
          <StepButton
            sign="minus"
            color={color}
            aria-label={named(I18n.translate('controls_quantity_button_less'))}
            onPress={() => request(Math.max(0, next - 1))}
          />
          <StepNumber
            held={held}
            wanted={wanted}
            color={color}
            isTyping={isTyping}
            onStartTyping={() => setIsTyping(true)}
            onType={(quantity) => quantity > limit && showLimit()}
            onEndTyping={type}
            onCancelTyping={() => setIsTyping(false)}
          />
        </Animated.View>
      )}
      {/* The same button in both states: it keeps the press and the keyboard's focus while the stepper expands. */}
      <CustomTouchableOpacity
        aria-label={named(
          isOpen
            ? I18n.translate('controls_quantity_button_more')
            : held > 0
              ? I18n.translate('controls_quantity_button_change', { R1: held })
              : I18n.translate('controls_quantity_button_add'),
        )}
        aria-expanded={isOpen}
        aria-disabled={isButtonDisable}
        disabled={isButtonDisable}
        activeOpacity={isOpen ? 0.6 : 1}
        hitSlop={isOpen ? stepHitSlop : closedReach}
        onPress={isOpen ? pressPlus : press}
        style={[styles.main, isButtonDisable && styles.disabled]}
      >
        {({ pressed }) => {
          if (isOpen) return <AppImage source={Images.icon_plus()} tintColor={color} style={styles.plus} />;
          const isFilled = held > 0 || pressed;
          return (
            <View style={[styles.circle, { borderColor: color, backgroundColor: isFilled ? color : Colors.white }]}>
              {held > 0 ? (
                <CustomText numberOfLines={1} style={[styles.count, held > 99 && styles.longCount]}>
                  {held}
                </CustomText>
              ) : (
                <AppImage
                  source={isSubscription ? Images.icon_subscriptionTimetable() : Images.icon_shoppingbag()}
                  tintColor={pressed ? Colors.white : color}
                  style={styles.bag}
                />
              )}
            </View>
          );
        }}
      </CustomTouchableOpacity>
    </Animated.View>
  );
}

const closedReach = { top: 16, left: 16, right: 16, bottom: 32 };

const styles = StyleSheet.create({
  frame: { height: STEP_SIZE, borderRadius: 25 },
  pill: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: STEP_SIZE,
    borderWidth: 2,
    borderRadius: 25,
    backgroundColor: Colors.white,
  },
  main: {
    position: 'absolute',
    right: 0,
    width: STEP_SIZE,
    height: STEP_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: STEP_SIZE / 2,
  },
  disabled: { opacity: 0.5 },
  plus: { width: 16, height: 16 },
  circle: {
    width: STEP_SIZE,
    height: STEP_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: STEP_SIZE / 2,
  },
  bag: { width: 15, height: 17, marginBottom: 1.5 },
  count: { fontFamily: Typography.fontFamily.medium, fontSize: 16, color: Colors.white },
  longCount: { fontSize: 11 },
});
