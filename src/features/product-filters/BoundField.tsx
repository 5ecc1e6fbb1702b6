import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { groupMark } from '@/rules/product/currency';
import { CustomTextInput } from '@/ui/text/CustomTextInput';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

interface Props {
  /** For screen readers. */
  name: string;
  /** The currency sign; absent for points. */
  prefix?: string;
  value: number;
  onEnd: (typed: number) => void;
}

/** A field for one end of a range. Its value is used when the field is left. */
export function BoundField({ name, prefix = '', value, onEnd }: Props) {
  const [typed, setTyped] = useState<string>();
  const end = () => {
    if (typed !== undefined) onEnd(Number.parseFloat(typed) || 0);
    setTyped(undefined);
  };
  return (
    <CustomTextInput
      aria-label={name}
      value={`${prefix}${typed ?? Math.trunc(value)}`}
      onChangeText={(text) =>
        setTyped(
          text
            .replace(prefix, '')
            .replaceAll(groupMark(), '')
            .replace(/[^\d.]/g, '')
            .replace(/^0+(?=\d)/, '') || '0',
        )
      }
      onBlur={end}
      keyboardType="numeric"
      returnKeyType="done"
      contextMenuHidden
      selectTextOnFocus
      style={styles.field}
    />
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  field: {
    flex: 1,
    minWidth: 0,
    maxWidth: zeplinSize(110),
    height: zeplinSize(35),
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: Colors.coolGrey,
    borderRadius: zeplinSize(18),
    fontFamily: Typography.fontFamily.regular,
    fontSize: Typography.zeplin.font14,
    textAlign: 'center',
    color: Colors.black,
  },
});
