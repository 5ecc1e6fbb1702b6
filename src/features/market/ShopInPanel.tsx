import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { useTopInset } from '@/ui/layout/use-insets';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';

interface DropDownProps {
  name?: string;
  /** The number of options. */
  count: number;
  onPress: () => void;
}

function DropDown({ label, name = '', count, onPress }: DropDownProps & { label: string }) {
  return (
    <CustomTouchableOpacity
      aria-label={`${label} ${name}`}
      disabled={count < 2}
      onPress={onPress}
      style={styles.dropDown}
    >
      <CustomText numberOfLines={1} style={styles.name}>
        {name}
      </CustomText>
      {count > 1 && <AppImage source={Images.icon_arrow_down()} style={styles.arrow} />}
    </CustomTouchableOpacity>
  );
}

/** Market and language side by side; each opens its list when there is a choice. */
export function ShopInPanel({ market, language }: { market: DropDownProps; language: DropDownProps }) {
  const shopIn = I18n.translate('splash_regionConfirm_shopIn');
  return (
    <View style={[styles.panel, { marginTop: useTopInset() + Spacing.large }]}>
      <CustomText aria-hidden variant="caption" style={styles.label}>
        {shopIn}
      </CustomText>
      <View style={styles.choices}>
        <DropDown {...market} label={shopIn} />
        <View style={styles.separator} />
        <DropDown {...language} label={I18n.translate('splash_selectLanguage_title')} />
      </View>
    </View>
  );
}

const { zeplinSize } = Theme;
const fontSize = Typography.zeplin.font14;
const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    marginHorizontal: Spacing.base,
    paddingTop: Spacing.small,
    paddingHorizontal: Spacing.small,
    borderRadius: Spacing.rounded.large,
    backgroundColor: Colors.white,
    boxShadow: `0 4px 16px ${Colors.black20}`,
  },
  label: { color: Colors.brownishGrey },
  choices: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  separator: { width: 1, height: 16, backgroundColor: Colors.coolGrey },
  dropDown: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: zeplinSize(2), height: Spacing.touch },
  name: { flexShrink: 1, fontSize, fontFamily: Typography.fontFamily.medium },
  arrow: { width: zeplinSize(16), height: zeplinSize(16) },
});
