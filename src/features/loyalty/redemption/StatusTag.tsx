import type { StyleProp, TextStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Tag } from '@/ui/text/Tag';
import type { ProductStatus } from './reward-rules';

const tones = { new: 'highlight', hot: 'offer', outOfStock: 'error', lowStock: 'warning' } as const;

export const statusText = (status: ProductStatus) =>
  status === 'none' ? '' : I18n.translate(`redemptionProduct_label_${status}`);

export const StatusTag = ({ status, style }: { status: ProductStatus; style?: StyleProp<TextStyle> }) =>
  status === 'none' ? null : <Tag text={statusText(status)} tone={tones[status]} style={style} />;
