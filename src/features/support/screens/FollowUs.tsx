import { Platform } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { asList } from '@/basics/as-list';
import { I18n } from '@/config/language/i18n';
import { openAddress } from '@/platform/open-address';
import type { StaticContentEntry } from '@/records/app-config';
import { ask } from '@/store/ask';
import { StaticContentActions } from '@/store/static-content/actions';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';

/**
 * The addresses to try in turn. A browser reports success for any address, so there the channel's own app is left out.
 */
const addressesOf = ({ key, content }: StaticContentEntry): string[] =>
  [Platform.OS !== 'web' && key, content].flatMap((address) => address || []);

async function loadChannels(): Promise<StaticContentEntry[]> {
  const reply = await ask((done, failed) =>
    StaticContentActions.getStaticContentListCategory({ category: 'followUs' }, done, failed),
  );
  return asList(reply?.data);
}

async function openChannel(channel: StaticContentEntry): Promise<void> {
  for (const address of addressesOf(channel)) if (await openAddress(address)) return;
  Dialogs.showApiError();
}

/** The chain's channels on social media. */
export default function FollowUs() {
  const load = useLoad(loadChannels);
  return (
    <Screen title={I18n.translate('follow_us_title')} load={load} isEmpty={!load.data?.length} ground="page" isPadded>
      {(channels) => (
        <Card isList>
          {channels.map((channel) => (
            <ListRow key={channel.id} title={channel.title ?? ''} onPress={() => openChannel(channel)} />
          ))}
        </Card>
      )}
    </Screen>
  );
}
