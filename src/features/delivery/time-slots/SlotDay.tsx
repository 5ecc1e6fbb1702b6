import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { DateSlot, DeliverySlot } from '@/store/timeslot/slice';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { dayLabel, hoursLabel, isOpen, isSunday } from './slot-rules';

interface Props {
  day: DateSlot;
  activeId?: string;
  isVip: boolean;
  onChoose(id: string): void;
}

const looks = {
  open: { fill: 'surface', border: 'border', text: 'text' },
  chosen: { fill: 'accent', border: 'accent', text: 'textOnDark' },
  chosenVip: { fill: 'highlight', border: 'highlight', text: 'text' },
  FULL: { fill: 'errorTint', border: 'errorTint', text: 'error' },
  UNAVAILABLE: { fill: 'fill', border: 'fill', text: 'textMuted' },
} as const;

function SlotButton({ slot, day, activeId, isVip, onChoose }: Props & { slot: DeliverySlot }) {
  const id = String(slot.id);
  const isChosen = isOpen(slot) && id === activeId;
  const closed = isOpen(slot) ? undefined : (slot.status as 'FULL' | 'UNAVAILABLE');
  const look = looks[closed ?? (isChosen ? (isVip ? 'chosenVip' : 'chosen') : 'open')];
  const status = closed && I18n.translate(`checkout_timeslot_label_slotStatus${closed}`);
  return (
    <CustomTouchableOpacity
      role="radio"
      aria-checked={isChosen}
      aria-label={[dayLabel(day.key), hoursLabel(slot), status].filter(Boolean).join(' ')}
      disabled={Boolean(closed)}
      onPress={() => onChoose(id)}
      style={[styles.slot, { backgroundColor: Palette[look.fill], borderColor: Palette[look.border] }]}
    >
      <CustomText variant={isChosen ? 'captionStrong' : 'caption'} color={look.text} style={styles.label}>
        {status ?? hoursLabel(slot)}
      </CustomText>
    </CustomTouchableOpacity>
  );
}

/** A day with a button for each of its slots. The priority service does not run on Sundays. */
export const SlotDay = (props: Props) => (
  <View style={styles.day}>
    <CustomText variant="bodyStrong">{dayLabel(props.day.key)}</CustomText>
    {props.isVip && isSunday(props.day) ? (
      <CustomText variant="body" color="textMuted">
        {I18n.translate('checkout_timeslot_vip_label_no_delivery_service')}
      </CustomText>
    ) : (
      <View style={styles.slots}>
        {props.day.value?.slots?.map((slot) => (
          <SlotButton key={slot.id} slot={slot} {...props} />
        ))}
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  day: { padding: Spacing.base, gap: Spacing.smaller },
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smaller },
  slot: {
    width: '31%',
    minHeight: Spacing.touch,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Spacing.rounded.small,
  },
  label: { textAlign: 'center' },
});
