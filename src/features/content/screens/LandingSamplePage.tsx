import { StyleSheet, View } from 'react-native';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { LandingComponents } from '../landing-components';
import { ServiceAndEventComponent } from '../services/ServiceAndEventComponent';

const slots = [
  ['sectionNameImage', 'BannerComponent'],
  ['servicesAndEventMainBanner', 'RotatingImagesComponent'],
  ['servicesAndEventOurEvent', 'R7StoreLocatorEventComponentContainerComponent'],
] as const;

/** Blocks of the services page without content, for developers. */
export default function LandingSamplePage() {
  return (
    <Screen title="LandingSamplePage">
      <View style={styles.strip}>
        <CustomText style={styles.stripText}>Store Service</CustomText>
      </View>
      {slots.map(([position, type]) => (
        <View key={position} style={styles.block}>
          {LandingComponents.getLandingComponentsWith(position, type, {})}
        </View>
      ))}
      <ServiceAndEventComponent />
    </Screen>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: Theme.zeplinSize(10) },
  strip: { height: Theme.zeplinSize(30), justifyContent: 'center', backgroundColor: Colors.raspberry },
  stripText: { textAlign: 'center', fontSize: Typography.zeplin.font14, color: Colors.white },
});
