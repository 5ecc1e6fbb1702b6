import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessagePage } from '@/ui/states/MessagePage';
import { Colors, Theme } from '@/ui/tokens/design-tokens';
import { mainTabs, type TabBarType } from './main-tabs';

/** Stands in a tab whose feature is not part of this version. */
export function ComingTab({ route }: { route: { name: string } }) {
  const { label, source } = mainTabs[route.name as TabBarType];
  return (
    <MessagePage
      picture={<View style={styles.picture}>{source.draw({ size: Theme.zeplinSize(56), isFocused: true })}</View>}
      title={I18n.translate(label)}
      text={I18n.translate('main_coming_label_description')}
    />
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  picture: {
    width: zeplinSize(112),
    height: zeplinSize(112),
    borderRadius: zeplinSize(56),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.iceBlue,
  },
});
