/*
 * Lays out one mini Tag for each colour and keeps the chosen one in its own state. A tap stores
 * the colour and then reports it through `onChange`. The parent's `active` counts only at the
 * first render, so a later change to it has no effect until the component is mounted anew.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomText } from '@/ui/text/CustomText';
import { Colors } from '@/ui/tokens/design-tokens';
import { Tag } from './Tag';

export interface TagColor {
  itemCode?: string;
  colorHexCode?: string;
  colorDescription?: string;
}

interface Props {
  colors?: TagColor[];
  /** The colour chosen at the start. */
  active?: TagColor;
  showName?: boolean;
  style?: StyleProp<ViewStyle>;
  onChange?: (color: TagColor) => void;
}

/** A row of colours of which one is chosen. */
export function TagColorList({ colors, active, showName = false, style, onChange }: Props) {
  // Matched by code, so the state holds the entry from `colors` with its description, not the
  // `active` object.
  const [chosen, setChosen] = useState(() => colors?.find(({ itemCode }) => itemCode === active?.itemCode));
  // A tap on the chosen colour reports it again; it does not deselect it.
  const choose = (color: TagColor) => {
    setChosen(color);
    onChange?.(color);
  };
  return (
    <View style={[styles.row, style]}>
      {colors?.map((color) => (
        <Tag
          key={color.itemCode}
          size="mini"
          aria-label={color.colorDescription}
          active={color.itemCode === chosen?.itemCode}
          backgroundColor={color.colorHexCode}
          onPress={() => choose(color)}
        />
      ))}
      {showName && chosen?.colorDescription ? (
        <CustomText style={styles.name}>{chosen.colorDescription}</CustomText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  name: { color: Colors.brownishGrey, fontSize: 12, lineHeight: 30 },
});
