import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../buttons/Button';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { PageImages } from '../pictures/page-images';
import { CustomText } from '../text/CustomText';
import { Colors, Spacing, Theme, Typography } from '../tokens/design-tokens';

const { zeplinSize } = Theme;

/** Every picture of the app under its key, on request: there are hundreds. */
export function PictureList() {
  const [isShown, setIsShown] = useState(false);
  if (!isShown) return <Button kind="secondary" label="Show all pictures" onPress={() => setIsShown(true)} />;
  return (
    <View style={styles.group}>
      {Object.entries({ ...Images, ...PageImages }).map(([key, picture]) => (
        <View key={key} style={styles.cell}>
          <AppImage source={picture()} style={styles.picture} resizeMode="contain" />
          <CustomText numberOfLines={2} style={styles.key}>
            {key}
          </CustomText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smallest },
  // White pictures need a background to be visible.
  cell: {
    width: zeplinSize(81),
    padding: Spacing.smallest,
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Colors.lineGrey,
  },
  picture: { width: '100%', height: zeplinSize(60) },
  key: { fontSize: Typography.zeplin.font11, textAlign: 'center' },
});
