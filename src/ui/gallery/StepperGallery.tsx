import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { NumberStep, type NumberStepProps } from '../inputs/NumberStep';
import { QuantityField } from '../inputs/QuantityField';
import { Card } from '../layout/Card';
import { CustomText } from '../text/CustomText';
import { Spacing, Typography } from '../tokens/design-tokens';

const answer = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** A bag that responds slowly, or refuses. */
function Line({
  label,
  start = 0,
  refuses,
  ...others
}: { label: string; start?: number; refuses?: boolean } & NumberStepProps) {
  const [held, setHeld] = useState(start);
  const change = async (quantity: number) => {
    await answer(900);
    if (!refuses) return setHeld(quantity);
    Toast.show('Only 2 left in stock');
    return false;
  };
  return (
    <View style={styles.line}>
      <CustomText style={styles.label}>{label}</CustomText>
      <NumberStep code={label} defaultValue={held} onChange={change} {...others} />
    </View>
  );
}

function Field({ label, ...others }: { label: string; isBusy?: boolean; disabled?: boolean }) {
  const [value, setValue] = useState('2');
  const step = (by: number) => setValue(String(Math.max(1, Number(value) + by)));
  return (
    <View style={styles.line}>
      <CustomText style={styles.label}>{label}</CustomText>
      <QuantityField
        value={value}
        onChangeText={setValue}
        onMinus={() => step(-1)}
        onPlus={() => step(1)}
        {...others}
      />
    </View>
  );
}

export const StepperGallery = () => (
  <Card title="Quantity">
    <Line label="Not in the bag" />
    <Line label="In the bag, at most 5" start={3} max={5} />
    <Line label="The bag refuses" start={2} refuses />
    <Line label="More than a hundred" start={120} />
    <Line label="Subscription" isSubscription jumpToPDP={() => Toast.show('Product page')} />
    <Line label="Not to be bought here" isButtonDisable />
    <Line label="In the bag, not to be changed" start={1} isButtonDisable />
    <Field label="Page and bag" />
    <Field label="Changing" isBusy />
    <Field label="Disabled" disabled />
  </Card>
);

const styles = StyleSheet.create({
  line: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.base,
  },
  label: { flex: 1, fontSize: Typography.zeplin.font14 },
});
