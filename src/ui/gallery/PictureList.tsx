import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../buttons/Button';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { CustomText } from '../text/CustomText';
import { Colors, Spacing, Theme, Typography } from '../tokens/design-tokens';

const { zeplinSize } = Theme;
const { modiface, hair_ar, ...others } = Images;
const groups = { Pictures: others, 'Make-up try-on': modiface, 'Hair try-on': hair_ar };

/** Every picture of the app under its key, on request: they are hundreds. */
export function PictureList() {
  const [isShown, setIsShown] = useState(false);
  if (!isShown) return <Button kind="secondary" label="Show all pictures" onPress={() => setIsShown(true)} />;
  return Object.entries(groups).map(([title, pictures]) => (
    <View key={title} style={styles.group}>
      <CustomText role="heading" style={styles.title}>
        {title}
      </CustomText>
      {Object.entries(pictures).map(([key, picture]) => (
        <View key={key} style={styles.cell}>
          <AppImage source={picture()} style={styles.picture} resizeMode="contain" />
          <CustomText numberOfLines={2} style={styles.key}>
            {key}
          </CustomText>
        </View>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smallest },
  title: { width: '100%', fontFamily: Typography.fontFamily.medium, fontSize: Typography.zeplin.font18 },
  // White pictures need a ground to be seen on.
  cell: {
    width: zeplinSize(81),
    padding: Spacing.smallest,
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Colors.lineGrey,
  },
  picture: { width: '100%', height: zeplinSize(60) },
  key: { fontSize: Typography.zeplin.font7, textAlign: 'center' },
});
