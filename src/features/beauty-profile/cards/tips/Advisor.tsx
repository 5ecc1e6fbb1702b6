import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { openAddress } from '@/platform/open-address';
import type { Weather } from '@/records/beauty-profile';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { say } from '../../page/catalogue';
import { excerptOf } from './tips';

/** Members see personal advice, guests a general one. */
export function Advisor({ weather }: { weather: Weather }) {
  const isMember = useAppSelector(MemberSession.isLogin);
  const [collapsed, setCollapsed] = useState(true);
  const advice = isMember ? (weather.beauticianAnswer ?? '') : say('BP_ADVISOR_DESC_BEFORE_LOGIN');
  const portrait = weather.beauticianImage || say('BP_ADVISOR_IMG_BEFORE_LOGIN');
  function readMore() {
    const address = isMember ? weather.beauticianLink : say('BP_ADVISRO_URL_BEFORE_LOGIN');
    if (address) openAddress(address);
    FaEventLog.sendFAEventLog(FaEventName.BP_BEAUTY_TIPS, {});
  }
  return (
    <View style={styles.box}>
      <View style={styles.advice}>
        {!!portrait && <AppImage source={{ uri: portrait }} resizeMode="contain" style={styles.portrait} />}
        <CustomText variant="caption" style={styles.words}>
          {collapsed ? excerptOf(advice) : advice}
        </CustomText>
      </View>
      <View style={styles.links}>
        <Button
          kind="plain"
          isSmall
          label={say(collapsed ? 'BP_MORE_TEXT' : 'BP_LESS_TEXT')}
          onPress={() => setCollapsed(!collapsed)}
        />
        {!!weather.beauticianLinkText && (
          <Button kind="plain" isSmall label={weather.beauticianLinkText} onPress={readMore} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: Spacing.smallest, borderRadius: 20, backgroundColor: Palette.surface },
  advice: { paddingHorizontal: Spacing.small, flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  // The adviser stands on the line above the links.
  portrait: { width: 76, height: 90, marginTop: -10, alignSelf: 'flex-end' },
  words: { flex: 1, paddingVertical: Spacing.small },
  links: {
    padding: Spacing.smallest,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderTopColor: Palette.divider,
  },
});
