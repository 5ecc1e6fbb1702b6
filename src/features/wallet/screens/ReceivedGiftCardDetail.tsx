import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { EGiftCardActions } from '@/store/e-gift-card/actions';
import { useBusy } from '@/ui/buttons/use-busy';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';
import { GiftPreview } from '../gift/GiftPreview';
import { readAnnouncedGift } from '../gift/gift-rules';

/** An inbox message that announces a gift. */
export default function ReceivedGiftCardDetail({ route, navigation }: ScreenProps<'ReceivedGiftCardDetail'>) {
  const { title, postDate, langingRefVal } = route.params.inboxInfo;
  const { cardFaceUrl, message, token = '' } = readAnnouncedGift(langingRefVal);

  const [getNow, isBusy] = useBusy(async () => {
    try {
      const email = (await MemberSession.getUserEmail()) ?? '';
      await ask((done, failed) => EGiftCardActions.postValidateEGiftCardByToken({ email, token }, done, failed));
      if (navigation.isFocused()) navigation.push('EgiftRedeemAddCardPage', { isFromInbox: true });
    } catch (error) {
      showFailure(error);
    }
  });

  return (
    <Screen
      title={I18n.translate('eWallet_cards_label_giftCard')}
      isPadded
      button={{ label: I18n.translate('eWallet_ReceivedGift_label_getNow'), isBusy, onPress: getNow }}
    >
      <CustomText role="heading" variant="title">
        {title}
      </CustomText>
      <CustomText variant="caption" color="textMuted">
        {formatDate(postDate, 'YYYY/MM/DD')}
      </CustomText>
      <GiftPreview picture={cardFaceUrl} message={message} />
    </Screen>
  );
}
