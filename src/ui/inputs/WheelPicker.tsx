import { useState } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { useBrowserBack } from '../overlays/use-browser-back';
import { CustomText } from '../text/CustomText';
import { Colors, Spacing, Theme, Typography } from '../tokens/design-tokens';
import { WheelColumn } from './WheelColumn';

interface Props {
  isOpen: boolean;
  /** One list of texts for each wheel. */
  columns: string[][];
  /** The text to begin with in each; one that is not in its list gives way to the first. */
  selected?: string[];
  title?: string;
  confirmText?: string;
  cancelText?: string;
  /** Names of the wheels, for screen readers. */
  names?: string[];
  /** The wheels have stopped: where one depends on another, hand in new columns now. */
  onSelect?: (chosen: string[]) => void;
  onConfirm: (chosen: string[], indexes: number[]) => void;
  onCancel: () => void;
}

/** Wheels at the bottom of the screen from which the shopper chooses a text, a date or the like. */
export function WheelPicker({ isOpen, onCancel, ...others }: Props) {
  useBrowserBack(onCancel, isOpen);
  return (
    <Modal transparent visible={isOpen} animationType="fade" statusBarTranslucent onRequestClose={onCancel}>
      <View style={styles.layer}>
        <Pressable aria-hidden tabIndex={-1} accessible={false} onPress={onCancel} style={StyleSheet.absoluteFill} />
        <Wheels onCancel={onCancel} {...others} />
      </View>
    </Modal>
  );
}

function Wheels({
  columns,
  selected = [],
  title = '',
  confirmText = I18n.translate('common_confirm'),
  cancelText = I18n.translate('general_cancel'),
  names = [],
  onSelect,
  onConfirm,
  onCancel,
}: Omit<Props, 'isOpen'>) {
  const [wanted, setWanted] = useState(selected);
  const indexes = columns.map((texts, column) => Math.max(0, texts.indexOf(wanted[column] ?? '')));
  const textsAt = (places: number[]) => columns.map((texts, column) => texts[places[column] ?? 0] ?? '');

  const turn = (column: number, index: number) => {
    const chosen = textsAt(indexes.map((old, other) => (other === column ? index : old)));
    setWanted(chosen);
    onSelect?.(chosen);
  };
  return (
    <View role="dialog" aria-modal aria-label={title || confirmText} style={styles.sheet}>
      <View style={styles.header}>
        <CustomTouchableOpacity onPress={onCancel} style={styles.button}>
          <CustomText style={styles.cancel}>{cancelText}</CustomText>
        </CustomTouchableOpacity>
        <CustomText role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </CustomText>
        <CustomTouchableOpacity onPress={() => onConfirm(textsAt(indexes), indexes)} style={styles.button}>
          <CustomText style={styles.confirm}>{confirmText}</CustomText>
        </CustomTouchableOpacity>
      </View>
      <View style={styles.wheels}>
        {columns.map((texts, column) => (
          <WheelColumn
            // biome-ignore lint/suspicious/noArrayIndexKey: a wheel is its place
            key={column}
            name={names[column] ?? title}
            texts={texts}
            index={indexes[column] ?? 0}
            onChange={(index) => turn(column, index)}
          />
        ))}
      </View>
    </View>
  );
}

const { zeplinSize } = Theme;
const { fontFamily, zeplin } = Typography;
const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end', backgroundColor: Colors.black50 },
  sheet: {
    paddingBottom: Spacing.base + Theme.iPhoneXPaddingBottom,
    backgroundColor: Colors.white,
    borderTopLeftRadius: Spacing.rounded.base,
    borderTopRightRadius: Spacing.rounded.base,
  },
  header: { minHeight: zeplinSize(56), flexDirection: 'row', alignItems: 'center' },
  button: { minWidth: 88, minHeight: 44, paddingHorizontal: Spacing.base, justifyContent: 'center' },
  title: { flex: 1, textAlign: 'center', fontFamily: fontFamily.medium, fontSize: zeplin.font16 },
  cancel: { fontSize: zeplin.font14, color: Colors.warmGrey },
  confirm: { fontFamily: fontFamily.medium, fontSize: zeplin.font14, textAlign: 'right', color: Colors.purpleBlue },
  wheels: { flexDirection: 'row', paddingHorizontal: Spacing.base, gap: Spacing.smaller },
});
