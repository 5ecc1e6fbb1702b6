import { useState } from 'react';
import { messageOf } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import type { AppliedVoucherDetail } from '@/records/cart';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/inputs/Input';
import { TestIds } from '@/ui/test-ids';
import { applyCode } from './code-requests';
import type { SheetRequests } from './use-sheet-requests';

const textOf = (error: unknown): string => messageOf(error) || I18n.translate('general_default_error_message');

interface Props {
  label: string;
  /** Distinguishes the button from that of the sheet's other field. */
  name: string;
  requests: SheetRequests;
  onApplied: (code: AppliedVoucherDetail) => void;
  testId?: string;
}

/** A field for a code. A refusal is shown under the field, where the code can be corrected. */
export function CodeField({ label, name, requests, onApplied, testId }: Props) {
  const [text, setText] = useState('');
  const [error, setError] = useState<string>();
  const use = I18n.translate('mybag_promotioncentre_button_use');

  const apply = () => {
    const code = text.trim();
    if (!code) return setError(I18n.translate('mybag_promotioncentre_error_empty'));
    return requests.run(
      name,
      async () => onApplied(await applyCode(code)),
      (refusal) => setError(textOf(refusal)),
    );
  };

  return (
    <Input
      {...(testId && TestIds.testID(testId))}
      label={label}
      value={text}
      error={error}
      onChange={(typed) => {
        setText(typed);
        setError(undefined);
      }}
      autoCapitalize="characters"
      autoCorrect={false}
      returnKeyType="done"
      onSubmitEditing={apply}
      rightButton={
        <Button
          isSmall
          label={use}
          aria-label={`${use}, ${name}`}
          isBusy={requests.busyWith === name}
          onPress={apply}
        />
      }
    />
  );
}
