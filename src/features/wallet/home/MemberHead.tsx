import { useEffect, useState } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { loadPoints, MemberCardPopUps, pointBalance, tillNumber } from '@/features/account';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { useOnLateReturn } from '@/ui/layout/use-on-foreground';
import { formatPoints } from '@/ui/text/format-points';
import { TimedQrCode } from '../pay-code/TimedQrCode';
import { WalletImages } from '../pictures';
import { useCodeTimer } from '../vouchers/use-code-timer';
import { AddTile } from './CardTiles';
import { WalletFace, WalletHead } from './WalletHead';

/** The timer restarts each time it is shown. */
const MemberCode = ({ code }: { code: string }) => (
  <Card>
    <TimedQrCode
      kind="wallet"
      code={code}
      hint={I18n.translate('eWallet_NotReg_label_MemberCardIntro')}
      {...useCodeTimer(BuConfigFlags.getMemberCardCodeTimer())}
    />
  </Card>
);

/** A card holder's points, and on request the member code for the till. */
export function MemberHead() {
  const code = useAppSelector(({ store }) =>
    tillNumber(MemberSession.getUserProfile()?.loyaltyInformation, store.region),
  );
  const balance = useAppSelector(pointBalance);
  const [isShowQRcode, setShowQRcode] = useState(false);
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront) loadPoints();
    else setShowQRcode(false);
  }, [isInFront]);
  useOnLateReturn(() => isInFront && loadPoints());

  return (
    <WalletHead>
      {isShowQRcode ? (
        <MemberCode code={code} />
      ) : (
        <WalletFace
          caption={I18n.translate('eWallet_NotReg_label_MenberPoint')}
          figure={balance ? formatPoints(balance.overallPointsBalance) : '–'}
        />
      )}
      {!!code && (
        <Button
          icon={isShowQRcode ? undefined : WalletImages.qrCode()}
          label={I18n.translate(
            isShowQRcode ? 'eWallet_EWalletCR_button_hideCode' : 'eWallet_EWalletCR_button_showCode',
          )}
          onPress={() => setShowQRcode(!isShowQRcode)}
        />
      )}
    </WalletHead>
  );
}

/** An online account has neither points nor a code, and is offered a card. */
export const EShopperHead = () => (
  <WalletHead>
    <WalletFace caption={I18n.translate('eWallet_EShopper_label_myEWalletSubtitle')}>
      <AddTile
        label={I18n.translate('eWallet_EShopper_button_CreateMemberCard')}
        onPress={() => MemberCardPopUps.showLinkCardPopUp({ isDirectToLinkCard: true })}
      />
    </WalletFace>
  </WalletHead>
);
