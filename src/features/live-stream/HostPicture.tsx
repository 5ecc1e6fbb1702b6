import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Palette } from '@/ui/tokens/design-tokens';
import { pictureAt } from './videos';

export const HostPicture = ({ address, size = 40 }: { address?: string; size?: number }) => (
  <AppImage
    source={pictureAt(address) ?? Images.icon_default_square()}
    resizeMode="cover"
    style={{ width: size, height: size, borderRadius: size / 2, overflow: 'hidden', backgroundColor: Palette.fill }}
  />
);
