/*
 * Renders an icon button that hands one phone number to onPick. A press opens the contact picker,
 * after a permission request where the platform needs one. A lone number goes straight to the
 * caller, while several wait in state and open a sheet whose rows offer the choice. The sheet is
 * open exactly while that state is non-empty, so emptying it is what closes the sheet.
 */
import { useState } from 'react';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { Permissions } from '@/flows/permissions';
import { ContactPicker } from '@/platform/contact-picker';
import { IconButton } from '@/ui/buttons/IconButton';
import { ListRow } from '@/ui/layout/ListRow';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { WalletImages } from '../pictures';

const showRefusal = () => Toast.show(I18n.translate('eWallet_EWalletCR_share_contactsRefused'));

/** Reads a phone number from the device's contacts, and asks which one when a contact has several. */
export function ContactButton({ onPick }: { onPick(number: string): void }) {
  const [numbers, setNumbers] = useState<string[]>([]);
  // Stays below useState, because hooks must run in the same order on every render.
  if (!ContactPicker.isAvailable()) return null;

  function offer(found: string[]) {
    // The numbers serve as row keys, so duplicates are dropped. An empty result calls nothing.
    if (found.length > 1) setNumbers([...new Set(found)]);
    else if (found[0]) onPick(found[0]);
  }
  const pick = () => ContactPicker.pickNumbers().then(offer, showRefusal);
  const label = I18n.translate('eWallet_EWalletCR_share_button_contacts');
  return (
    <>
      <IconButton
        icon={WalletImages.contacts()}
        label={label}
        onPress={() =>
          ContactPicker.needsPermission ? Permissions.requestContactPermission(pick, showRefusal) : pick()
        }
      />
      <ModalSheet isOpen={numbers.length > 0} title={label} isPadded={false} onClose={() => setNumbers([])}>
        {numbers.map((number) => (
          <ListRow
            key={number}
            title={number}
            onPress={() => {
              setNumbers([]);
              onPick(number);
            }}
          />
        ))}
      </ModalSheet>
    </>
  );
}
