import { View } from 'react-native';
import { asList } from '@/basics/as-list';
import type { HomeModuleProps } from '@/features/home';
import type { LanguageMap } from '@/records/home-layout';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { useLoad } from '@/ui/states/page-load';
import { Theme } from '@/ui/tokens/design-tokens';
import { fetchProfilePage } from '../page/fetch-profile-page';
import { DefaultBox } from './DefaultBox';
import { getHomepageBeautyProfileData, type ServiceConfig, textIn } from './home-cards';
import { openBeautyProfile } from './open-services';
import { SummaryBox } from './SummaryBox';

type TextName =
  'title' | 'description' | 'summaryTitle' | 'summaryTitleIconUri' | 'summaryDescription' | 'summaryBtnText';
type Settings = Record<TextName, LanguageMap> & { itemList: ServiceConfig[] };

/** Invites the shopper to the beauty services, and sums up their results once there are any. */
export default function BeautyProfileModule({ config, waiting }: HomeModuleProps<Settings>) {
  const { lang, marginLeftRight = 0, marginUpDown = 0 } = config;
  const services = asList(config.itemList);
  const isMember = useAppSelector(MemberSession.isLogin);
  // Without an answer the invitation stays.
  const { status, data } = useLoad(() => fetchProfilePage('homepage'), String(isMember));
  const cards = getHomepageBeautyProfileData(data ?? {}, services, lang);
  const open = useOneAtATime(openBeautyProfile);
  const text = (name: TextName) => textIn(config[name], lang);
  const margin = Theme.zeplinSize(marginLeftRight);
  if (isMember && status === 'loading') return waiting;
  return (
    <View testID="BeautyProfileModule" style={{ marginVertical: Theme.zeplinSize(marginUpDown) }}>
      {cards.some((card) => card.lastUpdated) ? (
        <SummaryBox
          title={text('summaryTitle')}
          iconUri={text('summaryTitleIconUri')}
          description={text('summaryDescription')}
          buttonText={text('summaryBtnText')}
          {...{ cards, margin }}
          onOpen={open}
        />
      ) : (
        <DefaultBox
          title={text('title')}
          description={text('description')}
          {...{ services, lang, margin }}
          onOpen={open}
        />
      )}
    </View>
  );
}
