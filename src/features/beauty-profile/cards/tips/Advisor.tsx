import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { wordSeparator } from '@/config/language/punctuation';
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
      <View style={styles.side}>
        {!!portrait && <AppImage source={{ uri: portrait }} resizeMode="contain" style={styles.portrait} />}
      </View>
      <View style={styles.advice}>
        <CustomText variant="caption" style={styles.words}>
          {collapsed ? excerptOf(advice) : advice}
          {wordSeparator()}
          <CustomText
            variant="caption"
            color="accent"
            role="link"
            onPress={() => setCollapsed(!collapsed)}
            style={styles.more}
          >
            {say(collapsed ? 'BP_MORE_TEXT' : 'BP_LESS_TEXT')}
          </CustomText>
        </CustomText>
        {!!weather.beauticianLinkText && (
          <Button kind="plain" isSmall label={weather.beauticianLinkText} onPress={readMore} style={styles.link} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: Spacing.small, flexDirection: 'row', borderRadius: 20, backgroundColor: Palette.surface },
  side: { flex: 3, alignItems: 'center' },
  portrait: { width: 76, height: 90, marginTop: -15 },
  advice: { flex: 7, paddingTop: Spacing.small, paddingRight: Spacing.small },
  words: { textAlign: 'justify' },
  more: { textDecorationLine: 'underline' },
  link: { alignSelf: 'flex-start', paddingHorizontal: 0 },
});
