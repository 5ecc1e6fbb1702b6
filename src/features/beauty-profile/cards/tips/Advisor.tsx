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
import { beginningOf } from './tips';

/** Members read the advice that was chosen for them, guests a general one. */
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
      {!!portrait && <AppImage source={{ uri: portrait }} resizeMode="contain" style={styles.portrait} />}
      <View style={styles.words}>
        <CustomText variant="caption">{collapsed ? beginningOf(advice) : advice}</CustomText>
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
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: Spacing.smallest,
    paddingHorizontal: Spacing.small,
    flexDirection: 'row',
    gap: Spacing.small,
    borderRadius: 20,
    backgroundColor: Palette.surface,
  },
  portrait: { width: 76, height: 90, marginTop: -10 },
  words: { flex: 1, paddingTop: Spacing.small, paddingBottom: Spacing.smallest },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginHorizontal: -Spacing.smaller,
  },
});
