import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import type { DeliveryAnimationName } from '@/rules/bag/delivery-pictures';
import { Images } from '../pictures/images';
import { Theme } from '../tokens/design-tokens';
import { AppImage } from './AppImage';
import { useLoop } from './use-loop';

const pictures = {
  home: Images.icon_home_delivery_selected,
  locker: Images.icon_sf_locker_selected,
  convenienceStore: Images.icon_cvs_store_selected,
  store: Images.icon_cnc_store_selected,
};

interface Props {
  name: DeliveryAnimationName | 'icon_default_square';
  style?: StyleProp<ViewStyle>;
}

/** An animation of how an order is delivered: the van drives, other pictures hop. */
export function DeliveryAnimation({ name, style }: Props) {
  const time = useLoop(1600);
  if (name === 'icon_default_square') return <AppImage source={Images.icon_default_square()} style={size} />;
  const there = name === 'home' ? Theme.zeplinSize(4) : -Theme.zeplinSize(3);
  const move = time.interpolate({ inputRange: [0, 0.25, 0.5, 1], outputRange: [0, there, 0, 0] });
  return (
    <Animated.View style={[style, { transform: [name === 'home' ? { translateX: move } : { translateY: move }] }]}>
      <AppImage source={pictures[name]()} style={size} />
    </Animated.View>
  );
}

const size = { width: Theme.zeplinSize(24), height: Theme.zeplinSize(24) };
