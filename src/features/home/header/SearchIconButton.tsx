import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { Colors, Theme } from '@/ui/tokens/design-tokens';
import { iconHitSlop } from './SearchField';

interface Props {
  onFocus: () => void;
  onScanAndGoBtnClick?: () => void;
  isExpress: boolean;
}

/** Opens the search; next to it, where the stores support it, the button for Scan and Go. */
export function SearchIconButton({ onFocus, onScanAndGoBtnClick, isExpress }: Props) {
  const scanIcon = marketFacts().hasOwnScanIcon ? Images.icon_scanGoHk() : Images.icon_scanGoRegional();
  return (
    <View style={styles.row}>
      <CustomTouchableOpacity
        {...TestIds.testID(TestIds.buttonSearch)}
        hitSlop={iconHitSlop}
        aria-label={I18n.translate('home_button_search')}
        onPress={onFocus}
      >
        <AppImage source={isExpress ? Images.icon_search() : Images.icon_search_blue()} style={styles.search} />
      </CustomTouchableOpacity>
      {BuConfigFlags.getIsScanNGoEnabled() && onScanAndGoBtnClick && (
        <CustomTouchableOpacity
          {...TestIds.testID(TestIds.buttonScanAndGo)}
          hitSlop={iconHitSlop}
          aria-label={I18n.translate('home_button_scanAndGo')}
          onPress={onScanAndGoBtnClick}
          style={styles.scan}
        >
          <AppImage source={scanIcon} style={styles.scanIcon} />
        </CustomTouchableOpacity>
      )}
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: zeplinSize(8) },
  search: { width: zeplinSize(25), height: zeplinSize(25) },
  scan: {
    padding: zeplinSize(4),
    borderRadius: 14,
    backgroundColor: Colors.aquaBlue,
  },
  scanIcon: { width: zeplinSize(19), height: zeplinSize(19) },
});
