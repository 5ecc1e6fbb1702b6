/*
 * Combines the delivery options, the destination and the estimated arrival of a standard bag in
 * one card. All three parts read the same cart, and presses go up through the bag's actions: an
 * option to `onPressDeliveryItem`, the destination to `onPressDelivery`. The current delivery mode
 * selects the caption, the animation and the source of the destination text. An empty destination
 * text is what turns the row into a prompt. The card also requests the member's addresses when it
 * comes to the front.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { CartWsDTO, CurrentDeliveryMode } from '@/records/cart';
import { getCurrentDeliveryMode, isExpressDeliveryMethod } from '@/rules/bag/delivery-class';
import { getDeliveryMethodAnimatedIcon } from '@/rules/bag/delivery-pictures';
import { StoreHelper } from '@/rules/stores/store-helper';
import { MemberSession } from '@/session/member-session';
import { AddressActions } from '@/store/address/actions';
import { dispatch } from '@/store/current-store';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Card } from '@/ui/layout/Card';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { AppImage } from '@/ui/media/AppImage';
import { DeliveryAnimation } from '@/ui/media/DeliveryAnimation';
import { Tooltip } from '@/ui/overlays/Tooltip';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { BlockProps } from '../scene/types';
import { EstimatedDelivery } from './EstimatedDelivery';
import { OptionStrip } from './OptionStrip';

/**
 * The `Record` type makes the compiler demand a caption for every delivery mode, so a new mode
 * cannot be left out. The cross-border modes share the captions of their local counterparts.
 */
const titles: Record<CurrentDeliveryMode, string> = {
  HD: 'mybag_standardDelivery_deliverTo_label_hd',
  XBORDER_HD: 'mybag_standardDelivery_deliverTo_label_hd',
  CC: 'mybag_standardDelivery_deliverTo_label_cc',
  cvs: 'mybag_standardDelivery_deliverTo_label_cvs',
  SF_LOCKER: 'mybag_standardDelivery_deliverTo_label_sf',
  XBORDER_SF: 'mybag_standardDelivery_deliverTo_label_sf',
};

/**
 * Separates delivery to an address from the kinds that end at a pickup point. It decides both
 * where the text comes from and which prompt is shown.
 */
const goesHome = (kind: CurrentDeliveryMode) => kind === 'HD' || kind === 'XBORDER_HD';

function destinationOf(cart: CartWsDTO, kind: CurrentDeliveryMode): string {
  if (goesHome(kind)) return StoreHelper.getStoreFormattedAddress(cart.deliveryAddress);
  // For XBORDER_SF the result is empty even if the cart has a pickup store, so that mode shows the
  // prompt. The others use the store's name, and a missing store or name also gives the empty
  // string that leads to the prompt.
  return kind === 'XBORDER_SF' ? '' : (cart.pickupStore?.displayName ?? '');
}

function AddDestination({ isHome }: { isHome: boolean }) {
  // Both keys are translated in the same place below. Only the home variant adds the tooltip
  // beside the text.
  const key = isHome
    ? 'mybag_standardDelivery_add_delivery_address_label'
    : 'mybag_standardDelivery_add_pickupStore_label';
  return (
    <View style={styles.prompt}>
      <CustomText variant="bodyStrong" style={styles.underlined}>
        {I18n.translate(key)}
      </CustomText>
      {isHome && <Tooltip label={I18n.translate('mybag_standardDelivery_add_tag_label')} />}
    </View>
  );
}

/** The bag's address, or the prompt to choose one. */
function Destination({ cart, onPress }: { cart: CartWsDTO; onPress: () => void }) {
  // The kind is worked out once and passed on, so caption, text and prompt agree. For example, HD
  // without an address gives the home caption, an empty destination and the prompt to add a
  // delivery address.
  const kind = getCurrentDeliveryMode(cart);
  const destination = destinationOf(cart, kind);
  return (
    <CustomTouchableOpacity
      {...TestIds.testID(TestIds.myBagDeliveryMethod)}
      onPress={onPress}
      style={styles.destination}
    >
      <DeliveryAnimation
        name={kind === 'SF_LOCKER' ? 'locker' : getDeliveryMethodAnimatedIcon(cart.deliveryMode?.code ?? 'HOME')}
      />
      <View style={styles.texts}>
        <CustomText variant="caption" color="textMuted">
          {I18n.translate(titles[kind])}
        </CustomText>
        {destination ? (
          <CustomText variant="body" numberOfLines={2} shouldUxcamBlur>
            {destination}
          </CustomText>
        ) : (
          <AddDestination isHome={goesHome(kind)} />
        )}
      </View>
      <AppImage source={Images.icon_arrow_gray()} style={styles.chevron} />
    </CustomTouchableOpacity>
  );
}

/** The standard bag's delivery in the new layout: the options, where it goes and when it arrives. */
export function StandardDelivery({ bag: { cart, actions } }: BlockProps) {
  const isInFront = useIsInFront();
  useEffect(() => {
    // Runs on mounting and each time the screen comes back to the front, so addresses changed on
    // another page are requested again. The login is read at that moment and is not a dependency:
    // logging in while the card stays in front does not trigger a request. Guests cause no
    // request.
    if (isInFront && MemberSession.isLogin()) dispatch(AddressActions.getAddresses());
  }, [isInFront]);
  // The estimate needs the market's flag and a method that is not express. Otherwise
  // `EstimatedDelivery` is not mounted, so its request is not sent either.
  const hasEstimate = BuConfigFlags.isEnableDisplayEstimatedDelivery() && !isExpressDeliveryMethod(cart.deliveryMode);
  return (
    <Card style={styles.card}>
      <OptionStrip cart={cart} onPressOption={actions.onPressDeliveryItem} />
      <Destination cart={cart} onPress={() => actions.onPressDelivery()} />
      {hasEstimate && <EstimatedDelivery cart={cart} />}
    </Card>
  );
}

/**
 * The destination row has a minimum height of `Spacing.touch` and grows when an address takes two
 * lines. The prompt may wrap, so a long translation pushes the tooltip onto the next line.
 */
const styles = StyleSheet.create({
  // The strip extends to the card's edges, so the rows have their own side margins.
  card: { paddingHorizontal: 0, gap: Spacing.smaller },
  destination: {
    minHeight: Spacing.touch,
    paddingHorizontal: Spacing.base,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
  },
  texts: { flex: 1 },
  prompt: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  underlined: { textDecorationLine: 'underline' },
  chevron: { width: 16, height: 16 },
});
