import { Fragment, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { asList } from '@/basics/as-list';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CheckMark } from '@/ui/inputs/Checkbox';
import { Divider } from '@/ui/layout/Divider';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { FieldGroup } from './FieldGroup';
import { type FieldWidgetProps, useFieldExtras } from './widget';

interface Entry {
  product?: { code?: string; name?: string; masterBrand?: { name?: string } } | null;
}

interface Props {
  entries?: Entry[];
  /** The selected codes in the order of their selection, joined by ", ". */
  value: string;
  onChange(value: string): void;
  disabled?: boolean;
  ref?: Ref<View>;
}

/** The products of an order, from which the shopper selects those that an enquiry is about. */
export function EnquiryProductList({ entries, value, onChange, disabled, ref }: Props) {
  const marked = [...new Set(value.split(', ').filter(Boolean))];
  const toggle = (code: string) =>
    onChange((marked.includes(code) ? marked.filter((one) => one !== code) : [...marked, code]).join(', '));

  const products = asList(entries).map(({ product }) => product ?? {});
  return products.map(({ code = '', name, masterBrand }, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two entries may be of one product
    <Fragment key={at}>
      {at > 0 && <Divider />}
      <CustomTouchableOpacity
        ref={at === 0 ? ref : undefined}
        role="checkbox"
        aria-checked={marked.includes(code)}
        disabled={disabled || !code}
        onPress={() => toggle(code)}
        style={styles.row}
      >
        <View style={styles.texts}>
          {Boolean(masterBrand?.name) && <CustomText variant="bodyStrong">{masterBrand?.name}</CustomText>}
          <CustomText variant="body">{name}</CustomText>
          <CustomText variant="caption" color="textMuted">
            {I18n.translate('orderHistory_enquiry_label_productCode', { R1: code })}
          </CustomText>
        </View>
        <CheckMark isChecked={marked.includes(code)} />
      </CustomTouchableOpacity>
    </Fragment>
  ));
}

/** The order is the record that prefills the form. */
export function ProductsField(props: FieldWidgetProps) {
  const { field, value, onChange, ref } = props;
  const order: { entries?: Entry[] } | undefined = useFieldExtras().defaultValues;
  return (
    <FieldGroup of={props}>
      <EnquiryProductList {...{ ref, value, onChange }} entries={order?.entries} disabled={field.readOnly} />
    </FieldGroup>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: Spacing.small, flexDirection: 'row', alignItems: 'center', gap: Spacing.base },
  texts: { flex: 1 },
});
