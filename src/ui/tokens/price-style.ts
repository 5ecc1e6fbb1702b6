import { Platform, type TextStyle } from 'react-native';
import { Colors, Typography } from './design-tokens';

export const PRICETYPE = { NORMAL: '1', OLD: '2' } as const;

const { fontFamily, zeplin } = Typography;
const struck: TextStyle = { color: Colors.warmGreyTwo, textDecorationLine: 'line-through' };
const plain: TextStyle = { fontStyle: 'normal', textAlignVertical: 'bottom' };

const styles: Record<'wide' | 'compact', Record<'old' | 'normal', TextStyle>> = {
  wide: {
    old: { ...struck, fontFamily: fontFamily.regular, fontSize: zeplin.font10 },
    normal: { color: Colors.strongPink, fontFamily: fontFamily.medium, fontSize: zeplin.font14 },
  },
  compact: {
    old: { ...struck, ...plain, fontSize: 9, fontWeight: 'normal', marginStart: 5, height: 10 },
    normal: { ...plain, color: Colors.strongPink, fontSize: 12, fontWeight: '500', height: 14 },
  },
};

const getPriceStyle = (type?: string, compact = false): TextStyle =>
  styles[compact ? 'compact' : 'wide'][type === PRICETYPE.OLD ? 'old' : 'normal'];

/** A number in the format of the device's language, which Android does not know in all places. */
function priceWithComma(value: number, minimumFractionDigits = 0, maximumFractionDigits?: number): string {
  if (maximumFractionDigits !== undefined) return value.toLocaleString(undefined, { maximumFractionDigits });
  if (Platform.OS !== 'android' || minimumFractionDigits !== 0) {
    return value.toLocaleString(undefined, { minimumFractionDigits });
  }
  return String(value).replace(/^-?\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ','));
}

/** The looks of a current and of a struck-through price. New screens write money with `formatMoney`. */
export const PriceStyle = { getPriceStyle, priceWithComma };
