import { FlatList, StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { DeepLink } from '@/navigation/deep-link';
import { NavigationService } from '@/navigation/navigation-service';
import type { RewardVoucher } from '@/records/coupon';
import { isReady } from '@/rules/coupons/coupon-status';
import { MemberSession, MemberType } from '@/session/member-session';
import { useBottomInset } from '@/ui/layout/use-insets';
import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';
import { Spacing } from '@/ui/tokens/design-tokens';
import { RewardItem } from './RewardItem';

/** The centre may be open below. An online account is offered a member card by the link. */
const openCentre = () =>
  MemberSession.getMemberType() === MemberType.eshopper
    ? DeepLink.follow('REDEMPTIONMAIN')
    : NavigationService.navigate('RedemptionCentreHome');

interface Props {
  /** All of the member's rewards. */
  rewards: RewardVoucher[];
  /** Lists the usable ones; otherwise all others. */
  active: boolean;
  onShowCode: (reward: RewardVoucher) => void;
}

function NoRewards({ active }: Pick<Props, 'active'>) {
  const uri = MessageCatalogue.getMessage('Redemption_MyReward_Empty');
  return (
    <EmptyState
      picture={uri ? { uri } : PageImages.icon_redemption_centre_gift()}
      text={I18n.translate(active ? 'redemption_member_my_reward_no_item' : 'redemption_member_my_reward_no_records')}
      button={
        active
          ? { label: I18n.translate('redemptionCentreHome_navTitle_redemptionCentre'), onPress: openCentre }
          : undefined
      }
    />
  );
}

export function RewardTab({ rewards, active, onShowCode }: Props) {
  const paddingBottom = Spacing.base + useBottomInset();
  const shown = rewards.filter((reward) => isReady(reward) === active);
  if (shown.length === 0) return <NoRewards active={active} />;
  return (
    <FlatList
      data={shown}
      renderItem={({ item }) => <RewardItem reward={item} onShowCode={onShowCode} />}
      contentContainerStyle={[styles.list, { paddingBottom }]}
    />
  );
}

const styles = StyleSheet.create({ list: { padding: Spacing.base, gap: Spacing.small } });
