import { Screen } from '@/ui/layout/Screen';

/** An empty page. */
export default function CouponListPage() {
  return <Screen title="" />;
}
