import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { DeepLink } from '@/navigation/deep-link';
import { useAppSelector } from '@/store/use-app-selector';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { useLoad } from '@/ui/states/page-load';
import { TestIds } from '@/ui/test-ids';
import { Spacing } from '@/ui/tokens/design-tokens';
import { LoadedList } from '../../LoadedList';
import { WideBanner } from '../WideBanner';
import { fetchLinkGroups } from './link-groups';

function TopBanner() {
  const entry = useAppSelector(({ app }) =>
    app.staticContentList?.find(({ key }) => key === 'PROMOTION_OFFER_TOP_BANNER'),
  );
  if (!entry) return null;
  const { image, title, value } = entry;
  const open = () => DeepLink.follow(value, { title });
  return <WideBanner testID={TestIds.viewBanner} image={image} label={title} onPress={value ? open : undefined} />;
}

/** The offers as a banner and groups of links, from the commerce backend. */
export function OfferLinks() {
  const load = useLoad(fetchLinkGroups);
  return (
    <>
      <TopBanner />
      <LoadedList load={load} empty={{ text: I18n.translate('promotion_main_empty') }}>
        {(groups) =>
          groups.map(({ uid, header, links }) => (
            <Card key={uid} title={header} isList style={styles.group}>
              {links.map(({ uid: key, linkName = '', url }) => (
                <ListRow key={key} title={linkName} onPress={() => DeepLink.follow(url || 'PromotionLandingPage')} />
              ))}
            </Card>
          ))
        }
      </LoadedList>
    </>
  );
}

const styles = StyleSheet.create({ group: { marginHorizontal: Spacing.base } });
