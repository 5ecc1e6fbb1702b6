import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { isSubscriptionMode } from '@/rules/bag/cart-kinds';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import type { BlockProps } from '../scene/types';
import { SectionButton } from './SectionButton';

export function FreeSampleButton() {
  const hasSamples = useAppSelector((state) => Boolean(state.freeSample.freeSampleList?.products?.length));
  if (!hasSamples || !BuConfigFlags.myBagShowProductSample()) return null;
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
  // The page of an empty list closes as soon as it opens.
  const isEmpty = useAppSelector((state) => state.cart.nexttimepurchase?.orderEntries?.length === 0);
  if (isEmpty || !BuConfigFlags.myBagShowSaveForLater() || !MemberSession.isLogin()) return null;
  return (
    <SectionButton
      icon={Images.icon_save_for_later()}
      title={I18n.translate('mybag_label_saveForLate')}
      onPress={() => NavigationService.navigate('SaveForLater')}
    />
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
