import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

interface Props {
  /** For screen readers. */
  name: string;
  prefix: string;
  value: number;
  onEnd: (typed: number) => void;
}

/** One end of a range, typed. What is typed counts when the field is left. */
export function BoundField({ name, prefix, value, onEnd }: Props) {
  const [typed, setTyped] = useState<string>();
  const end = () => {
    if (typed !== undefined) onEnd(Number.parseFloat(typed) || 0);
    setTyped(undefined);
  };
  return (
    <TextInput
      aria-label={name}
      value={`${prefix}${typed ?? value}`}
      onChangeText={(text) =>
        setTyped(
          text
            .replace(prefix, '')
            .replace(/[^\d.]/g, '')
            .replace(/^0+(?=\d)/, ''),
        )
      }
      onBlur={end}
      keyboardType="numeric"
      returnKeyType="done"
      contextMenuHidden
      style={styles.field}
    />
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  field: {
    width: zeplinSize(90),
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
