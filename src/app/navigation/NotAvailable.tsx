import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/i18n';
import { AppBar } from '@/ui/AppBar';
import { CustomText } from '@/ui/CustomText';
import { Colors, Theme, Typography } from '@/ui/design-tokens';

/** Tells developers which screen a button asked for; no feature offers it. */
export function NotAvailable({ route }: { route: { params?: { name?: string } } }) {
  return (
    <View style={styles.page}>
      <AppBar title={I18n.translate('shell_notAvailable_title')} showBack />
      <View style={styles.content}>
        <CustomText style={styles.text}>{I18n.translate('shell_notAvailable_label_description')}</CustomText>
        <CustomText style={styles.name}>{route.params?.name}</CustomText>
      </View>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background.white },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: zeplinSize(32) },
  text: { fontSize: Typography.zeplin.font14, color: Colors.brownishGrey, textAlign: 'center' },
  name: { marginTop: zeplinSize(8), fontSize: Typography.zeplin.font14, fontFamily: Typography.fontFamily.medium },
});
