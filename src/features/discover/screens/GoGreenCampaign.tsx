import { useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { formatCount } from '@/rules/product/currency';
import { Button } from '@/ui/buttons/Button';
import { useBottomInset, useTopInset } from '@/ui/layout/use-insets';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { CampaignCountdown } from '../go-green/CampaignCountdown';
import { DiscoverImages } from '../pictures';

const PARTICIPANTS = 3880;
const phases = [
  { titleKey: 'gg_campaign_phase1_title', subtitleKey: 'gg_campaign_phase1_subtitle' },
  { titleKey: 'gg_campaign_phase2_title', subtitleKey: 'gg_campaign_phase2_subtitle' },
  { titleKey: 'gg_campaign_phase3_title', subtitleKey: 'gg_campaign_phase3_subtitle' },
] as const;

/** The three phases of the go-green campaign. The last one opens its web page. */
export default function GoGreenCampaign() {
  const [phase, setPhase] = useState(1);
  const { titleKey, subtitleKey } = phases[phase - 1] ?? phases[0];
  const isInFront = useIsInFront();
  const insets = { paddingTop: useTopInset(), paddingBottom: useBottomInset() };
  return (
    <View style={[styles.page, insets]}>
      {isInFront && <StatusBar barStyle="dark-content" />}
      <ScrollView contentContainerStyle={styles.content}>
        <AppImage source={DiscoverImages.goGreen} resizeMode="contain" style={styles.picture} />
        <View aria-live="polite" style={styles.words}>
          <CustomText role="heading" variant="headline" style={styles.centred}>
            {I18n.translate(titleKey)}
          </CustomText>
          <CustomText variant="body" color="textSecondary" style={styles.centred}>
            {I18n.translate(subtitleKey)}
          </CustomText>
        </View>
        <View style={styles.participants}>
          <CustomText variant="display" color="accent">
            {formatCount(PARTICIPANTS)}
          </CustomText>
          <CustomText variant="body">{I18n.translate('gg_campaign_user_count_unit')}</CustomText>
        </View>
        {phase === 2 && <CampaignCountdown />}
        {/* There is nothing to watch while the countdown runs. */}
        {phase === 2 && (
          <Button kind="secondary" disabled label={I18n.translate('gg_campaign_facebook_button_label')} />
        )}
        {phase === 3 && (
          <Button
            kind="secondary"
            label={I18n.translate('gg_campaign_play_label')}
            onPress={() => NavigationService.navigate('GoGreenWebView')}
          />
        )}
      </ScrollView>
      <View style={styles.foot}>
        <Button
          label={I18n.translate('gg_campaign_join_button_label')}
          onPress={() => setPhase((phase % phases.length) + 1)}
        />
        <Button
          kind="plain"
          label={I18n.translate('gg_campaign_back_home_button_label')}
          onPress={() => NavigationService.pop()}
        />
      </View>
    </View>
  );
}

const side = Math.min(Theme.zeplinSize(180), Theme.deviceHeight * 0.2);
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.accentTint },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.base, padding: Spacing.larger },
  picture: { width: side, height: side },
  words: { gap: Spacing.smaller },
  centred: { textAlign: 'center' },
  participants: { flexDirection: 'row', alignItems: 'baseline', gap: Spacing.smaller },
  foot: { gap: Spacing.smallest, paddingHorizontal: Spacing.larger, paddingBottom: Spacing.small },
});
