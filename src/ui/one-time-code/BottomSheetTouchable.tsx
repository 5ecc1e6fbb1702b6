import { CustomTouchableOpacity, type CustomTouchableOpacityProps } from '../buttons/CustomTouchableOpacity';

/** The press area of controls in a sheet, where Android would send the press to the sheet. */
export const BottomSheetTouchable = (props: CustomTouchableOpacityProps) => (
  <CustomTouchableOpacity fixAndroid {...props} />
);
