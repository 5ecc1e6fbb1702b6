import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { loadTolvaryPayManager } from '@/features/payment';
import type { TolvaryPayCard } from '@/records/payment';
import { Input } from '@/ui/inputs/Input';
import { ModalSheet } from '@/ui/overlays/ModalSheet';

interface Props {
  card: TolvaryPayCard;
  onRenamed(): void;
  onClose(): void;
}

export function RenameCardSheet({ card: { cardNumber = '', token = '', cardName = '' }, onRenamed, onClose }: Props) {
  const [typed, setTyped] = useState(cardName);
  const [state, setState] = useState<'typing' | 'saving' | 'failed'>('typing');
  const name = typed.trim();

  async function save(): Promise<void> {
    if (!name || state === 'saving') return;
    setState('saving');
    const manager = await loadTolvaryPayManager();
    manager.tolvaryPayUpdateCard(cardNumber, token, name, onRenamed, () => setState('failed'));
  }

  return (
    <ModalSheet
      isOpen
      title={I18n.translate('eWallet_paymentDetail_button_rename')}
      onClose={onClose}
      button={{ label: I18n.translate('general_done'), disabled: !name, isBusy: state === 'saving', onPress: save }}
    >
      <Input
        label={I18n.translate('tolvaryPay_cardName_label')}
        maxLength={30}
        value={typed}
        error={state === 'failed' ? I18n.translate('general_default_error_message') : undefined}
        onChange={setTyped}
        onSubmitEditing={save}
      />
    </ModalSheet>
  );
}
