import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { FinderColors } from '../look/colors';
import type { StaticContent } from '../routes';

/** What the campaign promises to members. */
export function MemberOffer({ content }: { content: StaticContent }) {
  const { LANDING_IMAGE: image, LANDING_STR_1: title, LANDING_STR_2: text, LANDING_STR_3: terms } = content;
  if (!image && !title && !text && !terms) return null;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {!!image && <AppImage source={{ uri: image }} resizeMode="contain" style={styles.image} />}
        <CustomText variant="heading" color="textOnDark" style={styles.title}>
          {title}
        </CustomText>
      </View>
      <CustomText variant="caption" color="textOnDark">
        {text}
      </CustomText>
      <CustomText variant="tag" color="textOnDark" style={styles.terms}>
        {terms}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'flex-end',
    maxWidth: '76%',
    gap: Spacing.smallest,
    padding: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: FinderColors.plum,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  image: { width: 60, height: 40 },
  title: { flexShrink: 1 },
  terms: { textAlign: 'right' },
});
