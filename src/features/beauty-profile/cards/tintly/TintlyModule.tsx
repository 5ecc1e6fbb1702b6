import { StyleSheet } from 'react-native';
import { asList } from '@/basics/as-list';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { chooseSubject } from '@/features/try-on';
import { NavigationService } from '@/navigation/navigation-service';
import type { TintlyResult } from '@/records/beauty-profile';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { ProfileCard } from '../ProfileCard';
import { Invitation } from '../parts/Invitation';
import { LastUpdate } from '../parts/LastUpdate';
import { smears } from '../parts/pictures';
import { isNight } from '../tips/tips';
import { TintlyResultView } from './TintlyResultView';

interface Props {
  tintlyData: TintlyResult | null | undefined;
  /** Of the page's weather. */
  theme: number | undefined;
}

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
          ground={PageImages.bp_tintly_try_background()}
          text={getMessage('BP_TINTLY_DESCRIPTION')}
          label={getMessage('BP_TINTLY_TRY_IT_ON_BUTTON')}
          onPress={() => tryOn(false)}
        >
          <AppImage source={lipColours} />
        </Invitation>
      </ProfileCard>
    );
  }
  const isDark = isNight(theme);
  return (
    <ProfileCard testID="tintly-card" style={isDark && styles.night}>
      <CustomText role="heading" variant="title" color={isDark ? 'textOnDark' : 'text'}>
        {getMessage('BP_TINTLY_HEADER_TITLE_AFTER')}
      </CustomText>
      <TintlyResultView events={events} />
      <LastUpdate
        label={getMessage('BP_TINTLY_LAST_UPDATE')}
        date={tintlyData?.lastUpdated}
        again={getMessage('BP_DO_TINTLY_AGAIN')}
        onAgain={() => tryOn(true)}
        isOnDark={isDark}
      />
    </ProfileCard>
  );
}

const styles = StyleSheet.create({ night: { backgroundColor: '#24356B' } });
