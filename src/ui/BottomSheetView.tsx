import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/root-reducer';
import { Colors, Spacing } from './design-tokens';
import { onEscape } from './key-presses';

const defaultHeights = ['20%', '80%'];

/** The one sheet that any screen can open, through `BottomSheetActions.setBottomSheet`, without owning it. */
export function BottomSheetView() {
  const sheet = useSelector((state: RootState) => state.bottomSheet);
  const { isScrollView = false, title = '', showSheet = false, sheetHeader, sheetContent } = sheet;
  const { snapPoints = defaultHeights, enablePanDownToClose } = sheet;
  const canClose = enablePanDownToClose !== false;
  const [isVisible, setIsVisible] = useState(false);

  // A sheet that was dragged closed opens again with the next change of what the screens ask for.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    setIsVisible(showSheet);
  }, [isScrollView, title, showSheet, sheetHeader, sheetContent, snapPoints, enablePanDownToClose]);

  const view = useRef<BottomSheet>(null);
  useEffect(() => (isVisible && canClose ? onEscape(() => view.current?.close()) : undefined), [isVisible, canClose]);

  if (!isVisible || !Array.isArray(snapPoints)) return null;
  return (
    <BottomSheet
      ref={view}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      enablePanDownToClose={canClose}
      handleComponent={null}
      backdropComponent={canClose ? Backdrop : FixedBackdrop}
      backgroundStyle={styles.ground}
      onChange={(index) => {
        setIsVisible(index !== -1);
        sheet.onChange?.(index);
      }}
      accessible={false}
      accessibilityRole="none"
    >
      {isScrollView ? (
        <BottomSheetScrollView>{sheetContent}</BottomSheetScrollView>
      ) : (
        <View style={styles.body}>
          {sheetHeader}
          {sheetContent}
        </View>
      )}
    </BottomSheet>
  );
}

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
  body: { flex: 1 },
});
