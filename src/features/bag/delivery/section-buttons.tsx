import { useRef } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { isSubscriptionMode } from '@/rules/bag/cart-kinds';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Images } from '@/ui/pictures/images';
import { SkeletonBanner } from '@/ui/states/Skeleton';
import { CustomText } from '@/ui/text/CustomText';
import type { BlockProps } from '../scene/types';
import { SECTION_BUTTON_HEIGHT, SectionButton } from './SectionButton';

export function FreeSampleButton() {
  const samples = useAppSelector((state) => state.freeSample.freeSampleList);
  if (!BuConfigFlags.myBagShowProductSample()) return null;
  // The place is kept until they are there.
  if (!samples) return <SkeletonBanner height={SECTION_BUTTON_HEIGHT} />;
  if (!samples.products?.length) return null;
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
  // It is there until the list is known. If that is empty, it stays for this visit: the summary is below.
  const isKept = useRef(count === undefined);
  if (count) isKept.current = false;
  if ((count === 0 && !isKept.current) || !BuConfigFlags.myBagShowSaveForLater() || !MemberSession.isLogin())
    return null;
  return (
    <SectionButton
      // The page of an empty list closes as soon as it opens.
      isDisabled={count === 0}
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
