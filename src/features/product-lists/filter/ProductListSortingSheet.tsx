import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { GestureRoot } from '@/platform/gesture-root';
import type { SortOption } from '@/records/product';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { RadioButtonGroupWithText } from '@/ui/inputs/RadioButtonGroupWithText';
import { AppImage } from '@/ui/media/AppImage';
import { Sheet, type SheetHandle } from '@/ui/overlays/Sheet';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';
import type { ProductListSortingSheetProps } from '../types';

const { zeplinSize } = Theme;
const { screenHeight } = ScreenDimensions;
const HEAD_HEIGHT = zeplinSize(66);

function withOneSelected(sorts: SortOption[]): SortOption[] {
  const [first] = sorts;
  // The owner's own record: its toolbar names the sort in force.
  if (first && !sorts.some(({ selected }) => selected === true)) first.selected = true;
  return sorts;
}

/** The ways to sort a list. A choice is told at once; the sheet stays until its owner takes it away. */
export function ProductListSortingSheet(props: ProductListSortingSheetProps) {
  const { ref, sorterData, onSortingConfirm, onStopSort } = props;
  const sheet = useRef<SheetHandle>(null);
  const [isShown, setShown] = useState(true);
  const [rows] = useState(() => withOneSelected(sorterData ?? []).map((sort) => ({ ...sort, display: sort.name })));
  const [listHeight, setListHeight] = useState(screenHeight * 0.4);

  const hideSheet = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({ showSheet: () => setShown(true), hideSheet }));
  const onClose = () => {
    setShown(false);
    onStopSort?.();
  };

  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={isShown}
      onRequestClose={hideSheet}
      aria-label={I18n.translate('plp_sort')}
    >
      <GestureRoot style={styles.whole}>
        <Sheet
          ref={sheet}
          snapPoints={[Math.min(HEAD_HEIGHT + listHeight + zeplinSize(20), screenHeight * 0.8)]}
          // The list scrolls; the head is what the sheet is pulled by.
          enableContentPanningGesture={false}
          handleComponent={Head}
          backgroundStyle={styles.ground}
          onClose={onClose}
        >
          <RadioButtonGroupWithText
            typeValue="sorting"
            dataList={rows}
            needSeparator={false}
            clickAction={onSortingConfirm}
            onContentSizeChange={(_, height) => setListHeight(height)}
            backgroundStyle={styles.whole}
          />
        </Sheet>
      </GestureRoot>
    </Modal>
  );
}

function Head() {
  const { close } = useBottomSheet();
  return (
    <View style={styles.head}>
      <View style={styles.handle} />
      <View style={styles.header}>
        <CustomTouchableOpacity
          aria-label={I18n.translate('ui_button_close')}
          testID={TestIds.plpBtnSortingClose}
          onPress={() => close()}
          customHitSlop={reach}
          style={styles.close}
        >
          <AppImage source={Images.icon_close()} style={styles.cross} />
        </CustomTouchableOpacity>
        <CustomText role="heading" style={styles.title}>
          {I18n.translate('plp_sort')}
        </CustomText>
        <View style={styles.close} />
      </View>
    </View>
  );
}

const reach = { top: -zeplinSize(15), left: -zeplinSize(15), right: -zeplinSize(15), bottom: -zeplinSize(30) };
const styles = StyleSheet.create({
  ground: {
    backgroundColor: Colors.whiteSeven,
  },
  head: { height: HEAD_HEIGHT },
  handle: {
    alignSelf: 'center',
    width: zeplinSize(65),
    height: zeplinSize(5),
    marginTop: zeplinSize(10),
    borderRadius: 3.5,
    backgroundColor: Colors.veryLightPinkFour,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: zeplinSize(14),
    paddingHorizontal: zeplinSize(20),
  },
  close: { width: zeplinSize(20), height: zeplinSize(20), alignItems: 'center', justifyContent: 'center' },
  cross: { width: zeplinSize(14), height: zeplinSize(14) },
  title: { fontFamily: Typography.fontFamily.medium, fontSize: Typography.zeplin.font16, color: Colors.black },
  whole: { flex: 1 },
});
