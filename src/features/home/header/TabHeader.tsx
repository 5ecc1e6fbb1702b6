import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { ExpressKind } from './delivery-kind';

const looks = {
  HD: { icon: Images.icon_express_HDE_hk, selected: '#FFE498', time: '#FF7200', index: 0 },
  CC: { icon: Images.icon_express_CCE_hk, selected: '#CCFFF7', time: '#179F9A', index: 1 },
};

interface Props {
  route: { key: ExpressKind; title: string };
  selected: boolean;
  /** When an order of this kind arrives; may be empty. */
  time: string;
  onDeliveryChange: (index: number) => void;
}

/**
 * One kind of express delivery and its arrival time. A press on the other kind lets the shopper choose its address or
 * store.
 */
export function TabHeader({ route, selected, time, onDeliveryChange }: Props) {
  const look = looks[route.key];
  return (
    <CustomTouchableOpacity
      {...TestIds.testID(TestIds.btnTabExpressMode)}
      role="tab"
      aria-selected={selected}
      onPress={() => !selected && onDeliveryChange(look.index)}
      style={[styles.tab, { backgroundColor: selected ? look.selected : Colors.white }]}
    >
      <AppImage source={look.icon()} style={styles.icon} />
      <View {...TestIds.testID(TestIds.btnChangeDelivery)} style={styles.texts}>
        <CustomText numberOfLines={1} style={styles.title}>
          {route.title}
        </CustomText>
        {time !== '' && (
          <CustomText numberOfLines={1} style={[styles.time, { color: look.time }]}>
            {time}
          </CustomText>
        )}
      </View>
      {selected && <AppImage source={Images.soildDropdown()} tintColor={look.selected} style={styles.arrow} />}
    </CustomTouchableOpacity>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  tab: {
    flex: 1,
    height: zeplinSize(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: zeplinSize(8),
    paddingHorizontal: zeplinSize(10),
    borderRadius: zeplinSize(12),
  },
  icon: { width: zeplinSize(28), height: zeplinSize(28) },
  arrow: { position: 'absolute', left: '50%', bottom: zeplinSize(-13), width: zeplinSize(22), height: zeplinSize(22) },
  texts: { flex: 1 },
  title: { fontSize: Typography.zeplin.font13, fontFamily: Typography.fontFamily.medium },
  time: { fontSize: Typography.zeplin.font11 },
});
