import { confirm } from '@/alerts/confirm';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { RegionService } from '@/config/region-service';
import { openLinkCard } from '@/flows/link-card';

const wantsToLink = () =>
  confirm({
    message: I18n.translate('eWallet_EgiftRedeem_label_popup_msg'),
    no: I18n.translate('eWallet_EgiftRedeem_label_button_cancel'),
    yes: I18n.translate('eWallet_EgiftRedeem_label_button_upgrade'),
  });

/** Explain to an online account that a service needs a member card, and offer to link one. */
export const MemberCardPopUps = {
  orvelleOnlyPopUp(): void {
    Dialogs.showLocal('myAccount_card_onlyForMembers');
  },

  async showLinkCardPopUp({ isDirectToLinkCard }: { isDirectToLinkCard?: boolean } = {}): Promise<void> {
    if (RegionService.isAbroad() && marketFacts(RegionService.getRegion()).linksCardsAtHomeOnly) {
      return Dialogs.showLocalWithTitle('linkCard_cannot_link_overseas_title', 'linkCard_cannot_link_overseas_msg');
    }
    if (!isDirectToLinkCard && !(await wantsToLink())) return;
    FaEventLog.sendFAEventLog(FaEventName.LINK_MEMBERSHIP_CARD);
    openLinkCard();
  },
};
