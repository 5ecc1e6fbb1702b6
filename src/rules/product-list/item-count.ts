import { I18n } from '@/config/language/i18n';

export const itemCountText = (count: number): string => I18n.translate('plp_label_itemCount', { R1: count });
