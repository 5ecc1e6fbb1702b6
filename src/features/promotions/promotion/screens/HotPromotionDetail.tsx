import type { ScreenProps } from '@/navigation/routes';
import { PromotionDetail } from '../PromotionDetail';

export default function HotPromotionDetail({ route }: ScreenProps<'HotPromotionDetail'>) {
  return <PromotionDetail kind="HotPromotion" {...route.params} />;
}
