import { View } from 'react-native';
import { AppBar } from '@/ui/layout/AppBar';

/** An empty page. */
export default function CouponListPage() {
  return (
    <View>
      <AppBar showBack />
    </View>
  );
}
