import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetProps,
} from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, Spacing } from '../tokens/design-tokens';

export { BottomSheetScrollView as SheetScrollView } from '@gorhom/bottom-sheet';
export type SheetHandle = BottomSheet;

/**
 * A sheet that is dragged between several heights, over the dimmed view that it stands in. It brings the gesture and
 * animation libraries with it: a sheet of one height is a `ModalSheet`.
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
      {...others}
    />
  );
}

/** The library's own ground calls itself a slider, without being one. */
const Ground = ({ style }: BottomSheetBackgroundProps) => <View style={style} />;

const Backdrop = (props: BottomSheetBackdropProps & { pressBehavior?: 'none' }) => (
  <BottomSheetBackdrop
    {...props}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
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
