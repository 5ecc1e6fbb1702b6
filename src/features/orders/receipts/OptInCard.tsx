import { useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { getMsgCodeFromError } from '@/features/dynamic-form';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { CustomText } from '@/ui/text/CustomText';
import { optIn } from './requests';

const hasOptedIn = () => Boolean(MemberSession.getUserProfile()?.preferencesInformation?.digitalReceiptFlag);

/** Offers digital receipts instead of paper, or says that the member gets them. */
export function OptInCard() {
  const [isOn, setIsOn] = useState(hasOptedIn);
  const story = useAppSelector(({ app }) =>
    app.staticContentList?.find(({ key }) => key === 'DIGITAL_RECEIPT_STORY_PAGR'),
  );
  const request = useOneRequest();

  const confirm = () =>
    Dialogs.showLocalWithTitle('account_my_digital_receipt_lets_go', 'account_my_digital_receipt_purchase_1_day', {
      leftBtnTxt: I18n.translate('eWallet_addEgift_button_back'),
      rightBtnTxt: I18n.translate('reg_confirm'),
      onRightBtnPress: () =>
        request(
          () => optIn().then(() => setIsOn(true)),
          (error) => Dialogs.showApiError(getMsgCodeFromError(error)),
        ),
    });

  return (
    <Card title={I18n.translate(isOn ? 'account_my_digital_receipt_on' : 'account_my_digital_receipt_offer')}>
      <CustomText variant="body" color="textSecondary">
        {I18n.translate('account_my_digital_receipt_purchase_1_day')}
      </CustomText>
      {!isOn && <Button label={I18n.translate('account_my_digital_receipt_enable')} onPress={confirm} />}
      {!!story?.value && (
        <Button
          isSmall
          kind="plain"
          label={I18n.translate('account_my_digital_receipt_story')}
          onPress={() => NavigationService.navigate('Webview', { url: story.value ?? '', title: story.title })}
        />
      )}
    </Card>
  );
}
