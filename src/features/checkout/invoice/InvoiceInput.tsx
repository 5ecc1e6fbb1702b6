import { useEffect, useRef } from 'react';
import { I18n } from '@/config/language/i18n';
import { Input, type InputHandle, type InputProps } from '@/ui/inputs/Input';
import type { InputId, InvoiceDraft } from './invoice-rules';

/** The props that the page passes to each of its blocks. */
export interface InvoiceForm {
  draft: InvoiceDraft;
  change(values: Partial<InvoiceDraft>): void;
  /** Error texts, once the shopper has tried to save. */
  errorOf(id: InputId): string | undefined;
  /** The first invalid input: a new record at each attempt. */
  focus?: { id: InputId };
}

const kinds = {
  code: { autoCapitalize: 'characters', autoCorrect: false, autoComplete: 'off', maxLength: 20 },
  digits: { digitOnly: true, maxLength: 8 },
  street: { autoComplete: 'street-address', maxLength: 100 },
} satisfies Record<string, Partial<InputProps>>;

interface Props {
  form: InvoiceForm;
  id: InputId;
  kind: keyof typeof kinds;
  labelKey: string;
  hintKey?: string;
}

export function InvoiceInput({ form, id, kind, labelKey, hintKey }: Props) {
  const input = useRef<InputHandle>(null);
  const { focus } = form;
  useEffect(() => {
    if (focus?.id === id) input.current?.focus();
  }, [focus, id]);
  return (
    <Input
      {...kinds[kind]}
      ref={input}
      testID={`invoice-${id}`}
      label={I18n.translate(labelKey)}
      hint={hintKey && I18n.translate(hintKey)}
      value={form.draft[id]}
      // The codes consist of capitals, without spaces.
      onChange={(text) => form.change({ [id]: kind === 'code' ? text.toUpperCase().trim() : text })}
      error={form.errorOf(id)}
      returnKeyType="done"
    />
  );
}
