import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { CustomText } from '../text/CustomText';
import { CustomTextInput } from '../text/CustomTextInput';
import { Colors, Spacing, Theme, Typography } from '../tokens/design-tokens';
import { CheckMark } from './Checkbox';
import { SwitchMark } from './Switch';

/** A row of RadioButtonGroupWithText; further fields of the caller are returned on a press. */
export interface RadioRow {
  display?: string;
  /** A second line. */
  message?: string;
  selected?: boolean;
  /** Set for a row that opens a further page. */
  rowType?: string;
  /** The value at the end of such a row. */
  selectedDisplay?: string;
  /** "version" is the row that only shows the app's version, "eGiftAmount" one with a field. */
  type?: string;
  /** The row's position, set by the group. */
  radioID?: number;
}

export interface VersionLook {
  isVersionFontBold?: boolean;
  isVersionFontColor?: string;
  isVersionFontHide?: boolean;
}

const Label = ({ row, isStrong }: { row: RadioRow; isStrong?: boolean }) => (
  <View style={styles.texts}>
    <CustomText style={[styles.label, isStrong && styles.strong]}>{row.display}</CustomText>
    {!!row.message && <CustomText style={styles.message}>{row.message}</CustomText>}
  </View>
);

interface ChoiceProps {
  row: RadioRow;
  isChosen: boolean;
  /** How the choice is shown: a radio button, a tick on the chosen row only, or a switch. */
  look: 'mark' | 'tick' | 'switch';
  /** Several rows can be chosen. */
  isOneOfSeveral?: boolean;
  onPress: () => void;
  onEdit?: () => void;
}

export function ChoiceRow({ row, isChosen, look, isOneOfSeveral, onPress, onEdit }: ChoiceProps) {
  return (
    <View style={styles.line}>
      <CustomTouchableOpacity
        role={look === 'switch' ? 'switch' : isOneOfSeveral ? 'checkbox' : 'radio'}
        aria-checked={isChosen}
        aria-label={row.message ? `${row.display}, ${row.message}` : row.display}
        onPress={onPress}
        style={styles.row}
      >
        <Label row={row} isStrong={isChosen && look !== 'switch'} />
        {look === 'switch' && <SwitchMark isOn={isChosen} />}
        {look === 'tick' && isChosen && <AppImage source={Images.filter_option_selected()} style={styles.mark} />}
        {look === 'mark' && isOneOfSeveral && <CheckMark isChecked={isChosen} />}
        {look === 'mark' && !isOneOfSeveral && (
          <AppImage
            source={isChosen ? Images.tolvary_tick_selected() : Images.tolvary_tick_unselected()}
            style={styles.mark}
          />
        )}
      </CustomTouchableOpacity>
      {onEdit && (
        <CustomTouchableOpacity onPress={onEdit} hitSlop={10} style={styles.edit}>
          <CustomText style={styles.editText}>{I18n.translate('general_edit')}</CustomText>
        </CustomTouchableOpacity>
      )}
    </View>
  );
}

interface SelectionProps {
  row: RadioRow;
  isStrong?: boolean;
  onPress: () => void;
}

export const SelectionRow = ({ row, isStrong, onPress }: SelectionProps) => (
  <CustomTouchableOpacity onPress={onPress} style={styles.row}>
    <Label row={row} isStrong={isStrong} />
    {!!row.selectedDisplay && (
      <CustomText numberOfLines={1} style={styles.value}>
        {row.selectedDisplay}
      </CustomText>
    )}
    <AppImage source={Images.icon_arrow_gray()} style={styles.arrow} />
  </CustomTouchableOpacity>
);

/** The amount of a gift card, typed by the shopper. */
export function AmountRow({ row, onChange }: { row: RadioRow; onChange?: (text: string) => void }) {
  const [text, setText] = useState('');
  const change = (next: string) => {
    setText(next);
    onChange?.(next);
  };
  return (
    <View style={styles.row}>
      <Label row={row} />
      <View style={styles.field}>
        <CustomTextInput
          aria-label={row.display}
          allowFontScaling={false}
          inputMode="decimal"
          value={text}
          onChangeText={change}
          style={styles.amount}
        />
        {text !== '' && (
          <CustomTouchableOpacity
            aria-label={I18n.translate('ui_button_clear')}
            hitSlop={12}
            onPress={() => change('')}
          >
            <AppImage source={Images.icon_del_text()} style={styles.mark} />
          </CustomTouchableOpacity>
        )}
      </View>
    </View>
  );
}

export function VersionRow({
  row,
  isVersionFontBold,
  isVersionFontColor,
  isVersionFontHide,
}: { row: RadioRow } & VersionLook) {
  if (isVersionFontHide) return null;
  const look = { color: isVersionFontColor, ...(isVersionFontBold && { fontFamily: Typography.fontFamily.bold }) };
  return (
    <View style={styles.row}>
      <Label row={row} />
      <CustomText style={[styles.value, look]}>{row.selectedDisplay}</CustomText>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  row: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: zeplinSize(52),
    paddingVertical: Spacing.smaller,
    paddingHorizontal: Spacing.base,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
  },
  texts: { flex: 1, gap: Spacing.smallest },
  label: { fontSize: Typography.zeplin.font14, lineHeight: zeplinSize(20) },
  strong: { fontFamily: Typography.fontFamily.medium },
  message: { fontSize: Typography.zeplin.font12, lineHeight: zeplinSize(17), color: Colors.warmGrey },
  value: { flexShrink: 1, fontSize: Typography.zeplin.font14, color: Colors.warmGrey },
  mark: { width: 20, height: 20 },
  arrow: { width: 16, height: 16 },
  edit: { paddingHorizontal: Spacing.base },
  editText: { fontSize: Typography.zeplin.font14, color: Colors.purpleBlue },
  field: {
    width: zeplinSize(130),
    height: zeplinSize(36),
    paddingHorizontal: Spacing.smaller,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: Colors.coolGrey,
    borderRadius: Spacing.rounded.tiny,
  },
  amount: { ...Typography.base, flex: 1, minWidth: 0, padding: 0, fontSize: Typography.zeplin.font14 },
});
