import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { ModalSheet } from '../overlays/ModalSheet';
import { Spacing } from '../tokens/design-tokens';
import { WheelColumn } from './WheelColumn';

interface Props {
  isOpen: boolean;
  /** One list of texts for each wheel. */
  columns: string[][];
  /** The initial text of each; one that is not in its list is replaced by the first. */
  selected?: string[];
  /** An alternative to `selected`, for a parent that controls the positions of the wheels. */
  indexes?: number[];
  title?: string;
  confirmText?: string;
  cancelText?: string;
  /** Names of the wheels, for screen readers. */
  names?: string[];
  /** A wheel has stopped: if another one depends on it, pass new columns now. */
  onSelect?: (chosen: string[], indexes: number[]) => void;
  onConfirm: (chosen: string[], indexes: number[]) => void;
  onCancel: () => void;
}

/** A sheet with wheels to choose a date or the like. Each opening starts again. */
export const WheelPicker = ({ isOpen, ...others }: Props) => (isOpen ? <Wheels {...others} /> : null);

function Wheels({
  columns,
  selected = [],
  title = I18n.translate('input_picker_title'),
  confirmText = I18n.translate('common_confirm'),
  cancelText = I18n.translate('general_cancel'),
  names = [],
  onSelect,
  onConfirm,
  onCancel,
  ...owner
}: Omit<Props, 'isOpen'>) {
  const [wanted, setWanted] = useState(selected);
  const indexes = owner.indexes ?? columns.map((texts, column) => Math.max(0, texts.indexOf(wanted[column] ?? '')));
  const textsAt = (rows: number[]) => columns.map((texts, column) => texts[rows[column] ?? 0] ?? '');

  const turn = (column: number, index: number) => {
    const selected = indexes.map((old, other) => (other === column ? index : old));
    setWanted(textsAt(selected));
    onSelect?.(textsAt(selected), selected);
  };
  const confirm = () => onConfirm(textsAt(indexes), indexes);
  return (
    <ModalSheet
      isOpen
      title={title}
      scrolls={false}
      onClose={onCancel}
      button={{ label: confirmText, onPress: confirm, secondary: { label: cancelText, onPress: onCancel } }}
    >
      <View style={styles.wheels}>
        {columns.map((texts, column) => (
          <WheelColumn
            // biome-ignore lint/suspicious/noArrayIndexKey: a wheel is identified by its position
            key={column}
            name={names[column] ?? title}
            texts={texts}
            index={indexes[column] ?? 0}
            takesFocus={column === 0}
            onChange={(index) => turn(column, index)}
            onEnter={confirm}
          />
        ))}
      </View>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', gap: Spacing.smaller, paddingBottom: Spacing.smaller },
});
