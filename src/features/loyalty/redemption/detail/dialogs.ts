import type { AlertOptions } from '@/alerts/alert-model';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { NavigationService } from '@/navigation/navigation-service';
import { PageImages } from '@/ui/pictures/page-images';
import { formatPoints } from '@/ui/text/format-points';
import { Theme } from '@/ui/tokens/design-tokens';

function show(code: string, options?: Partial<AlertOptions>, points?: number): void {
  const message = MessageCatalogue.getMessage(code).replace('{R1}', points ? formatPoints(points) : '');
  Dialogs.showLocalWithTitle(MessageCatalogue.getHeader(code), message, options);
}

export function confirmRedemption(points: number | undefined, onRightBtnPress: () => void): void {
  const leftBtnTxt = I18n.translate('general_cancel');
  const rightBtnTxt = I18n.translate('redemptionProduct_label_redeemNow');
  show('redemption.alert.redeem.message', { leftBtnTxt, rightBtnTxt, onRightBtnPress }, points);
}

export const showInsufficientPoints = () => show('redemption.alert.redeem.insufficient.message');

export const showRedeemed = () =>
  show('redemption.alert.redeem.success.message', {
    topImage: { source: PageImages.rewards_giftbox_open() },
    topImageStyle: { width: Theme.zeplinSize(130), height: Theme.zeplinSize(104), alignSelf: 'center' },
    leftBtnTxt: I18n.translate('general_ok'),
    rightBtnTxt: I18n.translate('redemptionProduct_label_viewInMyRewards'),
    onRightBtnPress: () => NavigationService.navigate('MyRewards'),
  });
