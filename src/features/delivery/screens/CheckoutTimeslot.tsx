import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { getSubscriptionInstance, isSubscriptionMode } from '@/rules/bag/cart-kinds';
import { MemberSession, MemberType } from '@/session/member-session';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { Divider } from '@/ui/layout/Divider';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { loadSlots } from '../time-slots/load-slots';
import { SlotDay } from '../time-slots/SlotDay';

function hasPriorityService(): boolean {
  const type = MemberSession.getMemberType();
  const isVip = type === MemberType.elite || type === MemberType.pointroveVIP;
  return isVip && Boolean(BuConfigFlags.isVIPDeliveyTimeSlotLayoutEnabled());
}

function Header({ isVip }: { isVip: boolean }) {
  const cart = useAppSelector(CartSelectors.getCartResponse);
  const note = isVip ? 'CHECKOUT_SUBSCRIPTION_TIMESLOT_VIP_MESSAGE' : 'CHECKOUT_SUBSCRIPTION_TIMESLOT_MESSAGE';
  return (
    <View style={styles.header}>
      {isVip && <AppImage source={Images.vip_group()} resizeMode="contain" style={styles.crown} />}
      <View style={styles.texts}>
        <CustomText variant="bodyLarge">
          {I18n.translate(`checkout_timeslot_${isVip ? 'vip_' : ''}label_pleaseSelectDeliveryTimeslot`)}
        </CustomText>
        {isSubscriptionMode(cart) && (
          <CustomText variant="caption" color="textMuted">
            {MessageCatalogue.getMessage(note).replace('{day}', getSubscriptionInstance(cart))}
          </CustomText>
        )}
      </View>
    </View>
  );
}

/** The days and hours at which the cart can be delivered. Only the button returns the choice to the checkout. */
export default function CheckoutTimeslot({ route: { params } }: ScreenProps<'CheckoutTimeslot'>) {
  const [activeId, setActiveId] = useState(params.deliverySlotId);
  const [isVip] = useState(() => params.currentDeliveryMode !== 'SF_LOCKER' && hasPriorityService());
  const load = useLoad(loadSlots);
  const confirm = () => {
    params.setDeliverySlotId?.(activeId ?? '');
    NavigationService.goBack();
  };
  const title = I18n.translate('checkout_timeslot_label_title');
  return (
    <Screen
      testID="time-slots"
      title={title}
      load={load}
      isEmpty={load.data?.length === 0}
      empty={{
        title: I18n.translate('checkout_timeslot_full_line1'),
        text: I18n.translate('checkout_timeslot_full_line2'),
      }}
      button={{ label: I18n.translate('checkout_timeslot_button_confirm'), onPress: confirm }}
    >
      <Header isVip={isVip} />
      <View role="radiogroup" aria-label={title}>
        {load.data?.map((day) => (
          <Fragment key={day.key}>
            <Divider kind="line" />
            <SlotDay day={day} activeId={activeId} isVip={isVip} onChoose={setActiveId} />
          </Fragment>
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  header: { padding: Spacing.base, flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  crown: { width: 40, height: 40 },
  texts: { flex: 1, gap: Spacing.smallest },
});
