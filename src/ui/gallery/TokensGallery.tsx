import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/config/language/format-date';
import { formatMoney } from '@/rules/product/currency';
import { Card } from '../layout/Card';
import { ListRow } from '../layout/ListRow';
import { CustomText } from '../text/CustomText';
import { Palette, Spacing, TextStyles } from '../tokens/design-tokens';
import type { TextVariant } from '../tokens/text-styles';

const dateStyles = ['date', 'dateTime', 'weekdayDate', 'monthYear'] as const;

/** Text styles, colours, money and dates, each under its name. */
export const TokensGallery = () => (
  <>
    <Card title="Texts">
      {(Object.keys(TextStyles) as TextVariant[]).map((variant) => (
        <CustomText key={variant} variant={variant} numberOfLines={1}>
          {`${variant} 呵護 ผิวนุ่ม dịu nhẹ`}
        </CustomText>
      ))}
    </Card>
    <Card title="Colours">
      <View style={styles.swatches}>
        {Object.entries(Palette).map(([role, backgroundColor]) => (
          <View key={role} style={styles.swatch}>
            <View style={[styles.colour, { backgroundColor }]} />
            <CustomText variant="caption" color="textSecondary" numberOfLines={1}>
              {role}
            </CustomText>
          </View>
        ))}
      </View>
    </Card>
    <Card title="Money and dates" isList>
      <ListRow title="formatMoney" value={formatMoney(12345.6)} />
      {dateStyles.map((style) => (
        <ListRow key={style} title={style} value={formatDate(Date.now(), style)} />
      ))}
    </Card>
  </>
);

const styles = StyleSheet.create({
  swatches: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smaller },
  swatch: { width: '31%' },
  colour: { height: 32, borderRadius: Spacing.rounded.tiny, borderWidth: 1, borderColor: Palette.divider },
});
