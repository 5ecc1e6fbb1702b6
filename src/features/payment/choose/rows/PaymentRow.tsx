import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity, type CustomTouchableOpacityProps } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { isBlocked, isChosen } from '../selection';
import type { RowPress, Sheet } from '../types';

interface Look {
  /** The row's name, and its text unless it has `children`. */
  label: string;
  icon?: ImageSource;
  isIndented?: boolean;
  children?: ReactNode;
  testID?: string;
}

type FrameProps = Look &
  Pick<CustomTouchableOpacityProps, 'role' | 'onPress' | 'disabled' | 'aria-checked' | 'aria-expanded'> & {
    isFaded?: boolean;
    trailing: ReactNode;
  };

/** The common layout of the sheet's rows: an icon, texts and a mark. */
export const PaymentRow = ({ label, icon, isIndented, isFaded, children, trailing, ...others }: FrameProps) => (
  <View style={isFaded && styles.faded}>
    <CustomTouchableOpacity {...others} aria-label={label} style={[styles.row, isIndented && styles.indented]}>
      {icon && <AppImage source={icon} resizeMode="contain" style={styles.icon} />}
      <View style={styles.texts}>{children ?? <CustomText variant="body">{label}</CustomText>}</View>
      {trailing}
    </CustomTouchableOpacity>
  </View>
);

export const RowMark = ({ source }: { source: ImageSource }) => <AppImage source={source} style={styles.mark} />;

const keyOf = ({ mode, card, subGateway, oneClickCard, enrolled }: RowPress) =>
  [mode.code, card?.id, subGateway, oneClickCard?.token, enrolled].join();

/** A payment method. */
export function ChoiceRow({ press, sheet, ...look }: Look & { press: RowPress; sheet: Sheet }) {
  const isOn = isChosen(sheet.selection, press);
  const isOff = isBlocked(press.mode, sheet) || Boolean(press.card?.dimmed);
  const isPending = sheet.pending !== undefined && keyOf(sheet.pending) === keyOf(press);
  return (
    <PaymentRow
      {...look}
      role="radio"
      aria-checked={isOn}
      isFaded={isOff}
      // Called when a disabled row is pressed because the cart has products that are paid for in a store.
      disabled={isOff && !sheet.isPayAndPick}
      onPress={() => sheet.choose(press)}
      trailing={
        isPending ? (
          <ActivityIndicator aria-hidden color={Palette.accent} style={styles.mark} />
        ) : (
          <RowMark source={isOn ? Images.tolvary_tick_selected() : Images.tolvary_tick_unselected()} />
        )
      }
    />
  );
}

/** The content below a row, aligned with its text. */
export const RowDetails = ({ children }: { children: ReactNode }) => <View style={styles.details}>{children}</View>;

const ICON = 40;
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    paddingHorizontal: Spacing.base,
    paddingVertical: Spacing.smaller,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
  },
  indented: { paddingLeft: Spacing.base + Spacing.largest },
  faded: { opacity: 0.4 },
  icon: { width: ICON, height: 28 },
  texts: { flex: 1, alignItems: 'flex-start' },
  mark: { width: 20, height: 20 },
  details: {
    paddingLeft: Spacing.base + ICON + Spacing.small,
    paddingRight: Spacing.base,
    paddingBottom: Spacing.small,
    gap: Spacing.smallest,
  },
});
