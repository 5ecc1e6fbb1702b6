import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const Promotion = ({ text }: { text: string }) => (
  <CustomText variant="caption" color="price" style={styles.text}>
    {text}
  </CustomText>
);

/** The offers that apply to a line. Of several only the first shows, until it is pressed. */
export function LinePromotions({ texts, canExpand }: { texts: string[]; canExpand: boolean }) {
  const [isExpanded, setIsExpanded] = useState(false);
  const [first, ...others] = new Set(texts);
  if (first === undefined) return null;
  const heading = <Promotion text={others.length > 0 && !isExpanded ? `${first} (${others.length + 1})` : first} />;
  return (
    <View style={styles.box}>
      {others.length > 0 && canExpand ? (
        <CustomTouchableOpacity
          aria-expanded={isExpanded}
          hitSlop={Spacing.small}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.row}
        >
          {heading}
          <AppImage
            source={isExpanded ? Images.icon_arrow_up_black() : Images.icon_arrow_down_black()}
            tintColor={Palette.price}
            style={styles.arrow}
          />
        </CustomTouchableOpacity>
      ) : (
        heading
      )}
      {isExpanded && others.map((text) => <Promotion key={text} text={text} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingVertical: 2,
    paddingHorizontal: Spacing.smaller,
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Palette.priceTint,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  text: { flexShrink: 1 },
  arrow: { width: 14, height: 14 },
});
