import { AlertEvents } from '@/alerts/alert-events';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { isRefusal } from '@/basics/outcome';
import { Validators } from '@/basics/validators';
import { I18n } from '@/config/language/i18n';
import { useMemberEmail } from '@/flows/use-member-email';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { useBusy } from '@/ui/buttons/use-busy';
import { Input } from '@/ui/inputs/Input';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { messageOr } from '../result/words';

const tell = (problem: 'wrong' | 'failure') =>
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.POPUP,
    title: messageOr(`glowscan_routine_email_${problem}_title`, I18n.translate(`skinResult_email_${problem}_title`)),
    message: messageOr(
      `glowscan_routine_email_${problem}_message`,
      I18n.translate(`skinResult_email_${problem}_message`),
    ),
    oneBtnTxt: messageOr('glowscan_routine_email_button', I18n.translate('general_ok')),
  });

interface Props {
  isOpen: boolean;
  isDay: boolean;
  onClose: () => void;
}

/** Asks for the recipient of the result. The address is kept for another try. */
export function EmailSheet({ isOpen, isDay, onClose }: Props) {
  const [email, setEmail] = useMemberEmail();

  const [send, isBusy] = useBusy(async () => {
    const address = email.trim();
    if (!Validators.checkEmailValidate(address)) return tell('wrong');
    FaEventLog.sendFAEventLog(FaEventName.SL_EMAIL, { eventLabel: isDay ? 'day' : 'night' });
    try {
      await ask((done, failed) =>
        SkinAnalysisActions.postGlowscanEmail(MemberSession.getUserName(), address, done, failed),
      );
      Toast.show(I18n.translate('skinResult_email_sent'), { isDone: true });
    } catch (failure) {
      if (isRefusal(failure)) tell('failure');
      else Dialogs.showLocal('general_message_unconfirmed');
    }
    onClose();
  });

  return (
    <ModalSheet
      isOpen={isOpen}
      title={I18n.translate('skinResult_email')}
      onClose={onClose}
      button={{
        label: messageOr('glowscan_send_label', I18n.translate('skinResult_email_send')),
        isBusy,
        onPress: send,
      }}
    >
      <Input
        label={I18n.translate('skinResult_email_address')}
        value={email}
        onChange={setEmail}
        onSubmitEditing={() => send()}
        inputMode="email"
        autoCapitalize="none"
        autoComplete="email"
      />
    </ModalSheet>
  );
}
