import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { SortOption } from '@/records/product';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Theme, Typography } from '@/ui/tokens/design-tokens';
import { easeLayout, OptionSection } from './OptionSection';

/** The orders that make sense for rewards, some under a name of their own. */
const names: Record<string, string | undefined> = {
  'redemptionPoints-desc': undefined,
  'redemptionPoints-asc': undefined,
  bestSeller: 'redemptionCentreHome_filter_bestSeller',
  new: 'redemptionCentreHome_filter_new',
};

interface Props {
  sorts?: SortOption[];
  onClickSort: (code: string) => void;
}

export function SortOptions({ sorts = [], onClickSort }: Props) {
  const offered = sorts.filter(({ code = '' }) => code in names);
  if (offered.length === 0) return null;
  return (
    <OptionSection title={I18n.translate('redemptionCentreHome_filter_sorting')}>
      {offered.map(({ code = '', name, selected }) => {
        const key = names[code];
        const choose = () => {
          easeLayout();
          if (!selected) onClickSort(code);
        };
        return (
          <CustomTouchableOpacity key={code} role="radio" aria-checked={!!selected} onPress={choose} style={styles.row}>
            <CustomText style={styles.name}>{key ? I18n.translate(key) : (name ?? code)}</CustomText>
            {selected && <AppImage source={Images.filter_option_selected()} style={styles.tick} />}
          </CustomTouchableOpacity>
        );
      })}
    </OptionSection>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  row: { minHeight: zeplinSize(44), flexDirection: 'row', alignItems: 'center', paddingHorizontal: zeplinSize(20) },
  name: { flex: 1, fontSize: Typography.zeplin.font14 },
  tick: { width: zeplinSize(20), height: zeplinSize(20) },
});
