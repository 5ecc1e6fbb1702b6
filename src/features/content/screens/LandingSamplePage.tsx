import { ScrollView, StyleSheet, View } from 'react-native';
import { AppBar } from '@/ui/layout/AppBar';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { LandingComponents } from '../landing-components';
import type { Navigator } from '../page-context';

const slots = [
  ['sectionNameImage', 'BannerComponent'],
  ['servicesAndEventMainBanner', 'RotatingImagesComponent'],
  ['servicesAndEventOurEvent', 'R7StoreLocatorEventComponentContainerComponent'],
] as const;

/** Blocks of the services page without content, to look at while developing. */
export default function LandingSamplePage({ navigation }: { navigation?: Navigator }) {
  return (
    <View style={styles.page}>
      <AppBar showBack title="LandingSamplePage" />
      <ScrollView>
        <View style={styles.strip}>
          <CustomText style={styles.stripText}>Store Service</CustomText>
        </View>
        {slots.map(([position, type]) => (
          <View key={position} style={styles.block}>
            {LandingComponents.getLandingComponentsWith(position, type, {}, navigation)}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  block: { marginTop: Theme.zeplinSize(10) },
  strip: { height: Theme.zeplinSize(30), justifyContent: 'center', backgroundColor: Colors.raspberry },
  stripText: { textAlign: 'center', fontSize: Typography.zeplin.font14, color: Colors.white },
});
