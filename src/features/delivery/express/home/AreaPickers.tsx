import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { Input } from '@/ui/inputs/Input';
import { PickerInput } from '@/ui/inputs/PickerInput';
import type { AreaEntry } from './use-area';

const labels = [
  'express_delivery_picker_1_label',
  'express_delivery_picker_2_label',
  'express_delivery_picker_3_label',
];

/** The levels of an area from the top down, then its postal code: typed, or derived from the last level. */
export function AreaPickers({ entry, onSubmit }: { entry: AreaEntry; onSubmit(): void }) {
  const isStreet = marketFacts(entry.form.market).postalCodeOf === 'street';
  const postalCode = I18n.translate('myAccountDetail_placeholder_postalCode');
  return (
    <>
      {entry.pickers.map(({ load, options, chosen }, level) => {
        const hasFailed = load.status === 'failed';
        return (
          <PickerInput
            key={labels[level]}
            isRequired
            testID={`express-level-${level + 1}`}
            label={I18n.translate(labels[level] ?? '')}
            data={options}
            value={chosen?.id}
            disabled={options.length === 0 && !hasFailed}
            error={hasFailed ? I18n.translate('express_delivery_list_failed') : undefined}
            onOpen={() => hasFailed && load.reload()}
            onChangeText={(id) => entry.pick(level, id)}
          />
        );
      })}
      {entry.form.typesPostalCode && (
        <Input
          isRequired
          testID="express-postal-code"
          label={isStreet ? I18n.translate('myAccountDetail_placeholder_address') : postalCode}
          hint={I18n.translate('express_delivery_postal_code_hint')}
          value={entry.text}
          keyboardType={isStreet ? 'default' : 'number-pad'}
          autoComplete="off"
          autoCorrect={false}
          returnKeyType="done"
          onChange={entry.setText}
          onSubmitEditing={onSubmit}
        />
      )}
      {entry.showsDerivedCode && <PickerInput disabled label={postalCode} value={entry.text} />}
    </>
  );
}
