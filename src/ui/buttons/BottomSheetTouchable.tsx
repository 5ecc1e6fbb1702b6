import { CustomTouchableOpacity, type CustomTouchableOpacityProps } from './CustomTouchableOpacity';

/** The press area inside sheets: Android would give the press to the sheet. */
export const BottomSheetTouchable = (props: CustomTouchableOpacityProps) => (
  <CustomTouchableOpacity fixAndroid {...props} />
);
