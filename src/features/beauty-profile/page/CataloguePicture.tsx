import { AppImage, type AppImageProps } from '@/ui/media/AppImage';
import { say } from './catalogue';

/** The picture whose address the catalogue has under a code; nothing without one. */
export function CataloguePicture({ code, ...image }: { code: string } & Omit<AppImageProps, 'source'>) {
  const uri = say(code);
  return uri ? <AppImage resizeMode="contain" {...image} source={{ uri }} /> : null;
}
