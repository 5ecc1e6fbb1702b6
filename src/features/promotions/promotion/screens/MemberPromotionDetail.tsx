import type { ScreenProps } from '@/navigation/routes';
import { PromotionDetail } from '../PromotionDetail';

export default function MemberPromotionDetail({ route }: ScreenProps<'MemberPromotionDetail'>) {
  return <PromotionDetail kind="MemberPromotion" {...route.params} />;
}
