import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetProps,
} from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Colors, Spacing } from '../tokens/design-tokens';

export { BottomSheetScrollView as SheetScrollView } from '@gorhom/bottom-sheet';
export type SheetHandle = BottomSheet;

/**
 * A sheet that can be dragged between several heights, over its dimmed parent. It loads the gesture and animation
 * libraries: for a single height use `ModalSheet`.
 */
export function Sheet({
  enablePanDownToClose = true,
  backgroundStyle,
  ...others
}: BottomSheetProps & { ref?: Ref<SheetHandle> }) {
  return (
    <BottomSheet
      enableDynamicSizing={false}
      enablePanDownToClose={enablePanDownToClose}
      handleComponent={null}
      backdropComponent={enablePanDownToClose ? Backdrop : FixedBackdrop}
      backgroundComponent={Ground}
      backgroundStyle={[styles.ground, backgroundStyle]}
      accessible={false}
      accessibilityRole="none"
      accessibilityLabel={null}
      {...others}
    />
  );
}

/** The library's own background has the role of a slider, without being one. */
const Ground = ({ style }: BottomSheetBackgroundProps) => <View style={style} />;

const Backdrop = (props: BottomSheetBackdropProps & { pressBehavior?: 'none' }) => (
  <BottomSheetBackdrop
    {...props}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    accessibilityLabel={I18n.translate('ui_sheet_backdrop')}
    accessibilityHint={I18n.translate('ui_sheet_backdrop_hint')}
    opacity={1}
    style={[props.style, styles.shade]}
  />
);
const FixedBackdrop = (props: BottomSheetBackdropProps) => <Backdrop {...props} pressBehavior="none" />;

const styles = StyleSheet.create({
  ground: {
    backgroundColor: Colors.white,
    borderTopLeftRadius: Spacing.rounded.base,
    borderTopRightRadius: Spacing.rounded.base,
  },
  shade: { backgroundColor: Colors.black50 },
});
