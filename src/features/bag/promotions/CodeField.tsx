import { useEffect, useState } from 'react';
import { isRefusal, messageOf } from '@/basics/outcome';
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
  const [refusedCode, setRefusedCode] = useState<string>();
  const use = I18n.translate('mybag_promotioncentre_button_use');

  const code = text.trim();
  const send = () =>
    requests.run(
      name,
      async () => onApplied(await applyCode(code)),
      (failure) => {
        setError(textOf(failure));
        if (isRefusal(failure)) setRefusedCode(code);
      },
    );
  const apply = () => (code ? send() : setError(I18n.translate('mybag_promotioncentre_error_empty')));

  // The sheet's own button applies a typed code too, but not one that the shopper has seen refused.
  const { typedCodes } = requests;
  useEffect(() => {
    if (code && code !== refusedCode) typedCodes.set(name, send);
    return () => void typedCodes.delete(name);
  });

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
