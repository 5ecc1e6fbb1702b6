import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenNavigation, ScreenProps } from '@/navigation/routes';
import { change } from '@/store/ask';
import { EGiftCardActions } from '@/store/e-gift-card/actions';
import { underOverlay } from '@/store/under-overlay';
import { useAppSelector } from '@/store/use-app-selector';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { Screen } from '@/ui/layout/Screen';
import { TransactionPasswordFlow } from '../password/transaction-password-flow';

const modes = {
  gift: { title: 'eWallet_EgiftRedeemTC_appBar_getEgift', terms: 'EGIFT_CARD_TNC', type: 'TYPE_EGIFT_ACTIVE' },
  prepaid: { title: 'eWallet_EgiftRedeemTC_appBar_getEprepay', terms: 'PREPAID_CARD_TNC', type: 'TYPE_PREPAID_ACTIVE' },
} as const;

async function collect(page: ScreenNavigation, giftCardId = '', checkCode = ''): Promise<void> {
  const outcome = await underOverlay(() =>
    change((done, failed) => EGiftCardActions.postCollectEGiftCard(giftCardId, checkCode, done, failed)),
  );
  if (outcome.kind === 'done') {
    if (!page.isFocused()) {
      Toast.show(I18n.translate('egift_toast_botton_addedGiftCard'), { isDone: true });
      return;
    }
    NavigationService.popToTop();
    NavigationService.push('PrepayGiftPage', { isAddGiftCard: true });
  } else if (outcome.kind === 'refused' && page.isFocused()) {
    NavigationService.push('EgiftRedeemAddCardFail', { giftCardId });
  } else showFailure(outcome.error);
}

/** The terms of a gift card or of the prepaid card. Accepting them claims the one and activates the other. */
export default function EgiftRedeemTC({ route: { params }, navigation }: ScreenProps<'EgiftRedeemTC'>) {
  const mode = params?.isFromEGift ? modes.gift : modes.prepaid;
  const terms = useAppSelector(({ app }) => app.staticContentList?.find(({ key }) => key === mode.terms)?.value);
  const accept = useOneAtATime(() =>
    TransactionPasswordFlow.transactionPassword({
      type: mode.type,
      isFullScreen: true,
      skipEnterPW: true,
      onSuccess: params?.isFromEGift ? () => collect(navigation, params.giftCardId, params.checkCode) : undefined,
    }),
  );
  return (
    <Screen
      title={I18n.translate(mode.title)}
      back="close"
      isPadded
      button={{
        label: I18n.translate('eWallet_EgiftRedeemTC_button_confirm'),
        onPress: accept,
        secondary: { label: I18n.translate('eWallet_EgiftRedeemTC_button_cancel'), onPress: () => navigation.goBack() },
      }}
    >
      <HtmlContentView source={terms} />
    </Screen>
  );
}
