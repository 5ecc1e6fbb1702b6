import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { twoTone } from '@/ui/pictures/compose';
import * as icons from '@/ui/pictures/page-icons';

const picture = twoTone(icons.userPlus, '#FFC2D6');

/** Invites a card member to bring a friend. */
export const AccountReferralModule = () => (
  <Card isList>
    <ListRow
      icon={picture}
      title={I18n.translate('myAccount_referral_title')}
      description={I18n.translate('myAccount_referral_text')}
      onPress={() => NavigationService.navigate('FriendGetFriendPage')}
    />
  </Card>
);
