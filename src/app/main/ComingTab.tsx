import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/i18n';
import { CustomText } from '@/ui/CustomText';
import { Colors, Theme, Typography } from '@/ui/design-tokens';
import { mainTabs, type TabBarType } from './main-tabs';

/** Stands in a tab whose feature is not part of this version. */
export function ComingTab({ route }: { route: { name: string } }) {
  const { label, source } = mainTabs[route.name as TabBarType];
  return (
    <View style={styles.page}>
      <View style={styles.picture}>{source.draw({ size: Theme.zeplinSize(56), isFocused: true })}</View>
      <CustomText role="heading" style={styles.title}>
        {I18n.translate(label)}
      </CustomText>
      <CustomText style={styles.text}>{I18n.translate('main_coming_label_description')}</CustomText>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: zeplinSize(40),
    backgroundColor: Colors.background.white,
  },
  picture: {
    width: zeplinSize(112),
    height: zeplinSize(112),
    borderRadius: zeplinSize(56),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.iceBlue,
  },
  title: {
    marginTop: zeplinSize(24),
    fontSize: Typography.zeplin.font20,
    fontFamily: Typography.fontFamily.medium,
  },
  text: {
    marginTop: zeplinSize(8),
    fontSize: Typography.zeplin.font14,
    lineHeight: Typography.zeplin.font14 * 1.5,
    color: Colors.brownishGrey,
    textAlign: 'center',
  },
});
