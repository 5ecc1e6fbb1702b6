import { StyleSheet, View } from 'react-native';
import { asList } from '@/basics/as-list';
import { DateUtils } from '@/basics/date-utils';
import { formatDate } from '@/config/language/format-date';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { chooseSubject } from '@/features/try-on';
import { NavigationService } from '@/navigation/navigation-service';
import type { TintlyResult } from '@/records/beauty-profile';
import { Button } from '@/ui/buttons/Button';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { ProfileCard } from '../ProfileCard';
import { Invitation } from '../parts/Invitation';
import { smears } from '../parts/pictures';
import { TintlyResultView } from './TintlyResultView';

interface Props {
  tintlyData: TintlyResult | null | undefined;
  /** Of the page's weather. */
  theme: number | undefined;
}

const NIGHT = 5;
const lipColours = smears(['#C8324A', '#F2A7A0', '#8C2F39']);

async function tryOn(isDoAgain: boolean): Promise<void> {
  if (await chooseSubject())
    NavigationService.push('ModifaceLandingPage', { tintly: true, fromBeautyProfile: true, isDoAgain });
}

/** The member's colours from the try-on, or the invitation to find some. */
export function TintlyModule({ tintlyData, theme }: Props) {
  const { getMessage } = MessageCatalogue;
  const events = asList(tintlyData?.events);
  if (events.length === 0) {
    return (
      <ProfileCard testID="tintly-card" title={getMessage('BP_TINTLY_HEADER_TITLE_BEFORE')}>
        <Invitation
          ground={Images.bp_tintly_try_background()}
          text={getMessage('BP_TINTLY_DESCRIPTION')}
          label={getMessage('BP_TINTLY_TRY_IT_ON_BUTTON')}
          onPress={() => tryOn(false)}
        >
          <AppImage source={lipColours} />
        </Invitation>
      </ProfileCard>
    );
  }
  const isNight = theme === NIGHT;
  const date = formatDate(DateUtils.convertDateStringToDate(tintlyData?.lastUpdated, 'MM/DD/YYYY'), 'DD/MM/YYYY');
  return (
    <ProfileCard testID="tintly-card" style={isNight && styles.night}>
      <CustomText role="heading" variant="title" color={isNight ? 'textOnDark' : 'text'}>
        {getMessage('BP_TINTLY_HEADER_TITLE_AFTER')}
      </CustomText>
      <TintlyResultView events={events} />
      <View style={styles.foot}>
        <CustomText variant="caption" color={isNight ? 'textOnDark' : 'textMuted'}>
          {`${getMessage('BP_TINTLY_LAST_UPDATE')} ${date}`}
        </CustomText>
        <Button
          kind="plain"
          isSmall
          label={getMessage('BP_DO_TINTLY_AGAIN')}
          inkColor={isNight ? Palette.textOnDark : undefined}
          onPress={() => tryOn(true)}
          style={styles.again}
          labelStyle={styles.link}
        />
      </View>
    </ProfileCard>
  );
}

const styles = StyleSheet.create({
  night: { backgroundColor: '#24356B' },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.smaller,
    marginVertical: -Spacing.smallest,
  },
  again: { paddingHorizontal: 0 },
  link: { textDecorationLine: 'underline' },
});
