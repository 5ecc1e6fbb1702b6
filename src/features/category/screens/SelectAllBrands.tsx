import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { CustomTextInput } from '@/ui/text/CustomTextInput';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { LetterList } from '../brands/LetterList';
import { openBrandList } from '../samples/open-brand-list';
import { sampleBrands } from '../samples/sample-brands';

const Row = ({ name }: { name: string }) => (
  <>
    <AppImage source={Images.tolvary_tick_unselected()} style={styles.sign} />
    <CustomText numberOfLines={1} style={styles.name}>
      {name}
    </CustomText>
    <AppImage source={Images.ic_clock()} tintColor={Colors.coolGrey} style={styles.sign} />
  </>
);

/** A draft of the brand index, with sample names. Nothing leads here: shoppers use the category tab's. */
export default function SelectAllBrands() {
  return (
    <Screen title={I18n.translate('category_allBrands_title')} scrolls={false} reachesEnd>
      <View style={styles.bar}>
        <View style={styles.field}>
          <AppImage source={Images.icon_search()} tintColor={Colors.warmGrey} style={styles.glass} />
          <CustomTextInput
            aria-label={I18n.translate('search_bar_label_field')}
            placeholder={I18n.translate('search_bar_label_field')}
            placeholderTextColor={Colors.warmGrey}
            style={styles.input}
          />
        </View>
      </View>
      <LetterList entries={sampleBrands} rowHeight={50} renderRow={Row} onPress={openBrandList} />
    </Screen>
  );
}

const { zeplinSize } = Theme;
const { font14 } = Typography.zeplin;
const styles = StyleSheet.create({
  bar: { height: 45, justifyContent: 'center', paddingHorizontal: zeplinSize(16) },
  field: {
    height: 27,
    flexDirection: 'row',
    alignItems: 'center',
    gap: zeplinSize(6),
    paddingHorizontal: zeplinSize(10),
    borderRadius: 14,
    backgroundColor: Colors.grey,
  },
  glass: { width: 18, height: 18 },
  input: { flex: 1, padding: 0, fontSize: font14, fontFamily: Typography.fontFamily.regular, color: Colors.black },
  sign: { width: zeplinSize(20), height: zeplinSize(20) },
  name: { flex: 1, fontSize: font14, color: Colors.black },
});
