import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldMessage } from '@/ui/inputs/FieldMessage';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { lookOf } from './look';
import type { FieldWidgetProps } from './widget';

interface Props {
  of: FieldWidgetProps;
  role?: 'group' | 'radiogroup';
  children: ReactNode;
}

/** The label and the message of a field that consists of several controls. */
export function FieldGroup({ of, role = 'group', children }: Props) {
  const { label, hint, error, isRequired, testID } = lookOf(of);
  return (
    <View role={role} aria-label={label} testID={testID}>
      {label !== '' && (
        <CustomText variant="body" color={error ? 'error' : 'text'} style={styles.label}>
          {isRequired ? `${label} *` : label}
        </CustomText>
      )}
      {children}
      <FieldMessage error={error} hint={hint} />
    </View>
  );
}

const styles = StyleSheet.create({ label: { paddingVertical: Spacing.smaller } });
