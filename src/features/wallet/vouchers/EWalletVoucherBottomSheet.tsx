/*
 * Lets the member mark records in a modal list and passes the marked ones to the caller on
 * confirmation. The selection is kept as keys rather than records, so it survives a reload of the
 * list. On each render the keys are matched against the current list, and a press computes the
 * next selection from what is left, using the rules in afterPress. Closing calls onStopSort and
 * leaves the selection unreported.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import type { EdenredVoucher } from '@/records/wallet';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CheckMark } from '@/ui/inputs/Checkbox';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { ticketLook } from './ticket-look';
import { afterPress, faceValue, keyOf, titleOf } from './voucher-rules';
import { expiryLine, spokenName } from './wording';

interface Props {
  isCoupon: boolean;
  voucherTitle: string;
  /**
   * Applies to vouchers; a coupon press replaces the selection whatever this limit is.
   */
  maxSelect: number;
  sorterData: EdenredVoucher[];
  /** The position that starts selected; -1 for none. */
  selectedPos: number;
  /** Closed without a choice. */
  onStopSort(): void;
  /** Called with the selected records in the order of the list. */
  onSortingConfirm(selected: EdenredVoucher[]): void;
}

/** Selects one coupon, or the vouchers for a common code. Each opening starts a new selection. */
export function EWalletVoucherBottomSheet({ isCoupon, maxSelect, sorterData, selectedPos, ...props }: Props) {
  // A record without a voucher code gets its position as key, such as "#2", so its mark follows
  // the position if a reload changes the order.
  const keys = sorterData.map(keyOf);
  // The initial function runs once per mount: with keys a, b, c and position 1 it marks b, and -1
  // matches nothing. Later changes of selectedPos have no effect, so a fresh selection needs a
  // fresh mount.
  const [marked, setMarked] = useState(() => keys.filter((_, position) => position === selectedPos));
  // The list may be loaded again while the sheet is open.
  const selectedKeys = marked.filter((key) => keys.includes(key));
  // Filtering the list, not the keys, gives list order: pressing c and then a still yields a, c.
  const selected = sorterData.filter((one, position) => selectedKeys.includes(keyOf(one, position)));
  const { ink, tint } = ticketLook(isCoupon);

  function press(key: string) {
    // Starts from the keys still listed, so a record that a reload removed doesn't use up the
    // limit.
    const next = afterPress(selectedKeys, key, { isCoupon, maxSelect });
    // Returning the very same array is how afterPress signals a full selection. With a limit of 2
    // and a, b selected, pressing c returns that array and the toast appears. Any other press
    // builds a new array, even for a coupon that is already selected.
    if (next === selectedKeys) Toast.show(I18n.translate('ewallet_select_voucher_title', { R1: maxSelect }));
    setMarked(next);
  }

  return (
    <ModalSheet
      isOpen
      title={props.voucherTitle}
      onClose={props.onStopSort}
      button={{
        label: I18n.translate('ewallet_select_voucher_confirm'),
        disabled: selected.length === 0,
        // The button is disabled while nothing is selected, so the caller receives at least one
        // record.
        onPress: () => props.onSortingConfirm(selected),
      }}
    >
      <View role={isCoupon ? 'radiogroup' : 'group'} aria-label={props.voucherTitle} style={styles.list}>
        {sorterData.map((voucher, position) => {
          // Must use the same position as the keys above, or records without a code would never
          // show as selected.
          const key = keyOf(voucher, position);
          const isSelected = selectedKeys.includes(key);
          return (
            <CustomTouchableOpacity
              key={key}
              role={isCoupon ? 'radio' : 'checkbox'}
              aria-label={spokenName(voucher)}
              aria-checked={isSelected}
              onPress={() => press(key)}
              style={[styles.row, { backgroundColor: tint }, isSelected && { borderColor: ink }]}
            >
              <View style={styles.texts}>
                <CustomText variant="bodyStrong">{titleOf(voucher)}</CustomText>
                <CustomText variant="caption" color="textSecondary">
                  {expiryLine(voucher)}
                </CustomText>
              </View>
              <CustomText variant="title" style={{ color: ink }}>
                {faceValue([voucher])}
              </CustomText>
              <CheckMark isChecked={isSelected} />
            </CustomTouchableOpacity>
          );
        })}
      </View>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  list: { gap: Spacing.small },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    padding: Spacing.base,
    borderWidth: 2,
    borderColor: Palette.surface,
    borderRadius: Spacing.rounded.small,
  },
  texts: { flex: 1, gap: Spacing.smallest },
});
