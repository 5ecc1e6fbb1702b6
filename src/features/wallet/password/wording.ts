import { I18n } from '@/config/language/i18n';
import type { OperationType } from './types';

/** Title and subtitle of each page, by the purpose of the password. */
const keys = {
  setUp: {
    EGIFT: ['eWallet_active_egift_set_password_title', 'eWallet_active_egift_set_password_subtitle'],
    PREPAID: ['eWallet_active_prepaid_set_password_title', 'eWallet_active_prepaid_set_password_subtitle'],
    other: ['eWallet_password_title', 'eWallet_password_label_password'],
  },
  enter: {
    EGIFT: ['eWallet_active_egift_enter_password_bind_title', 'eWallet_bind_subtitle'],
    PREPAID: ['eWallet_active_prepaid_enter_password_bind_title', 'eWallet_bind_subtitle'],
    other: ['eWallet_bind_title', 'eWallet_bind_subtitle'],
  },
} as const;

export function wordingOf(page: keyof typeof keys, type: OperationType) {
  const card = (['EGIFT', 'PREPAID'] as const).find((name) => type.includes(name));
  const [title, subtitle] = keys[page][card ?? 'other'];
  return { title: I18n.translate(title), subtitle: I18n.translate(subtitle) };
}
