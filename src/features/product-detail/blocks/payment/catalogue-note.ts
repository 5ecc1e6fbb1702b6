import { MessageCatalogue } from '@/config/language/message-catalogue';

/** A message of the catalogue with a text in one of its two fields and an icon's address in the other. */
export function catalogueNote(code: string, iconField: 'heading' | 'message'): { icon?: string; text: string } {
  const record = MessageCatalogue.getHeaderAndMessageArray(code);
  if (typeof record === 'string') return { text: '' };
  const icon = record[iconField];
  return {
    icon: icon?.includes('http') ? icon : undefined,
    text: record[iconField === 'heading' ? 'message' : 'heading'] ?? '',
  };
}

/** Only markets that offer Atome's instalments describe them. */
export const atomeDescription = (): string => MessageCatalogue.getMessage('ATOME_PDP_DESCRIPTION_COMPONENT');
