import type { StyleProp, ViewStyle } from 'react-native';
import type { DeliveryAnimationName } from '@/rules/bag/delivery-pictures';
import { Images } from '../pictures/images';
import { Theme } from '../tokens/design-tokens';
import { AppImage } from './AppImage';
import { LoopingView } from './LoopingView';

const pictures = {
  home: Images.icon_home_delivery_selected,
  locker: Images.icon_sf_locker_selected,
  convenienceStore: Images.icon_cvs_store_selected,
  store: Images.icon_cnc_store_selected,
};

const framesOf = (extent: number) =>
  [
    [0, 0],
    [0.25, Theme.zeplinSize(extent)],
    [0.5, 0],
    [1, 0],
  ] as const;
const drive = { property: 'translateX', frames: framesOf(4) } as const;
const hop = { property: 'translateY', frames: framesOf(-3) } as const;

interface Props {
  name: DeliveryAnimationName | 'icon_default_square';
  style?: StyleProp<ViewStyle>;
}

/** An animation of how an order is delivered: the van drives, other pictures hop. */
export function DeliveryAnimation({ name, style }: Props) {
  if (name === 'icon_default_square') return <AppImage source={Images.icon_default_square()} style={size} />;
  return (
    <LoopingView {...(name === 'home' ? drive : hop)} duration={1600} style={style}>
      <AppImage source={pictures[name]()} style={size} />
    </LoopingView>
  );
}

const size = { width: Theme.zeplinSize(24), height: Theme.zeplinSize(24) };
