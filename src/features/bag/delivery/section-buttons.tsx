import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { isSubscriptionMode } from '@/rules/bag/cart-kinds';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Images } from '@/ui/pictures/images';
import { SkeletonBanner } from '@/ui/states/Skeleton';
import { SteadyPlace } from '@/ui/states/SteadyPlace';
import { CustomText } from '@/ui/text/CustomText';
import type { BlockProps } from '../scene/types';
import { SECTION_BUTTON_HEIGHT, SectionButton } from './SectionButton';

export function FreeSampleButton() {
  const samples = useAppSelector((state) => state.freeSample.freeSampleList);
  if (!BuConfigFlags.myBagShowProductSample()) return null;
  // The place is kept until they are there.
  if (!samples?.products?.length) {
    return (
      <SteadyPlace isStrict isEmpty={Boolean(samples)}>
        <SkeletonBanner height={SECTION_BUTTON_HEIGHT} />
      </SteadyPlace>
    );
  }
  const title = (
    <CustomText variant="bodyStrong" color="textOnDark">
      {`${I18n.translate('mybag_label_get')} `}
      <CustomText variant="bodyStrong" color="highlight">
        {I18n.translate('mybag_label_1FreeSample')}
      </CustomText>
      {` ${I18n.translate('mybag_label_withEveryOrder')}`}
    </CustomText>
  );
  return (
    <SectionButton
      isOffer
      icon={Images.icon_freesample()}
      title={title}
      onPress={() => NavigationService.navigate('MyBagFreeSample')}
    />
  );
}

export function SaveForLaterButton() {
  const count = useAppSelector((state) => state.cart.nexttimepurchase?.orderEntries?.length);
  if (!BuConfigFlags.myBagShowSaveForLater() || !MemberSession.isLogin()) return null;
  return (
    // It is there until the list is known: the summary is below.
    <SteadyPlace isStrict isEmpty={count === 0}>
      <SectionButton
        icon={Images.icon_save_for_later()}
        title={I18n.translate('mybag_label_saveForLate')}
        onPress={() => NavigationService.navigate('SaveForLater')}
      />
    </SteadyPlace>
  );
}

export function TimetableButton({ bag }: BlockProps) {
  if (!isSubscriptionMode(bag.cart)) return null;
  return (
    <SectionButton
      icon={Images.icon_subscriptionTimetable()}
      title={I18n.translate('section_rounded_button_subscription')}
      onPress={() => NavigationService.navigate('CheckoutSubscriptionTimeTable')}
    />
  );
}
