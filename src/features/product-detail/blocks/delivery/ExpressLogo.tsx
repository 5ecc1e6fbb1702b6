import { expressModeIcon } from '@/rules/bag/express-mode-icon';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';

export function ExpressLogo({ size }: { size: number }) {
  const name = expressModeIcon('pdp_delivery_method_logo');
  return name ? <AppImage source={Images[name]()} resizeMode="contain" style={{ width: size, height: size }} /> : null;
}
