import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { StaticContentLookup } from '@/config/language/static-content-lookup';
import { showFailure } from '@/flows/show-failure';
import { useOneRequest } from '@/flows/use-one-request';
import { useUninterrupted } from '@/flows/use-uninterrupted';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { useShopChanges } from '@/session/use-shop-changes';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { underOverlay } from '@/store/under-overlay';
import { Button } from '@/ui/buttons/Button';
import { HtmlFrame } from '@/ui/html/HtmlFrame';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { PageImages } from '@/ui/pictures/page-images';
import { MessagePage } from '@/ui/states/MessagePage';
import { type Load, useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { deleteAccount, restartAsGuest } from '../deletion/delete-account';
import { useAppleWithdrawal } from '../deletion/use-apple-withdrawal';

const termsStyle = `body{font-family:Rubik,system-ui,sans-serif;font-weight:400;color:${Palette.text}}
p{margin:12px 16px;font-size:14px;line-height:1.45}h3{margin:12px 16px;font-weight:700;font-size:20px}
.ql-align-center{text-align:center}`;

const message = (name: string) => MessageCatalogue.getMessage(`ACCOUNT_DELETE_${name}`);

const loadMessages = () => ask((onSuccess) => AppConfigActions.getAppMsgList({ onSuccess }));

/** Several people may share the phone, and some members have no e-mail address. */
const loadOwner = async () =>
  [MemberSession.getUserName(), await MemberSession.getUserEmail()].filter(Boolean).join('\n');

const Farewell = () => (
  <MessagePage
    picture={<AppImage source={Images.delete_ok()} style={styles.done} />}
    title={message('THANKS')}
    text={message('THANKS_DESC')}
    button={{ label: I18n.translate('myAccount_delete_button_home'), onPress: restartAsGuest }}
  />
);

/** The terms of a deletion, the member's consent to each point, and the deletion itself. */
export default function DeleteAccountStepTwoPage({ route }: ScreenProps<'DeleteAccountStepTwoPage'>) {
  useShopChanges();
  const points = message('CB_DESC')
    .split('||')
    .filter((point) => point.trim());
  const submitLabel = message('TITLE_PAGE_TWO_SUBMIT');
  const cancelLabel = message('TITLE_PAGE_TWO_CANCEL');
  const [agreed, setAgreed] = useState<number[]>([]);
  const [isDeleted, setDeleted] = useState(false);
  const { data: owner } = useLoad(loadOwner);
  const request = useOneRequest();
  const sendDeletion = useUninterrupted(
    () => underOverlay(() => deleteAccount(route.params ?? {})).then(() => setDeleted(true), showFailure),
    isDeleted,
  );
  const proceed = useAppleWithdrawal(sendDeletion);

  // Nobody must delete an account by a checkbox and a button without names.
  const load: Load = {
    status: points.length > 0 && submitLabel ? 'ready' : 'failed',
    isFault: true,
    reload: () => request(loadMessages, () => undefined),
  };

  function submit(): void {
    if (agreed.length === points.length) proceed();
    else Dialogs.showApiError('ACCOUNT_DELETE_AGREE_CHECK_BOX_ERROR');
  }

  if (isDeleted) return <Farewell />;
  return (
    <Screen
      testID="DeleteAccountStepTwoPage"
      title={message('TITLE_PAGE_TWO')}
      load={load}
      footer={cancelLabel !== '' && <Button kind="plain" label={cancelLabel} onPress={NavigationService.goBack} />}
      button={{ label: submitLabel, onPress: submit }}
    >
      <AppImage source={PageImages.delete_stpe2_header()} style={styles.header} />
      <CustomText variant="bodyStrong" shouldUxcamBlur style={styles.owner}>
        {owner}
      </CustomText>
      <HtmlFrame
        aria-label={message('TITLE_PAGE_TWO')}
        html={StaticContentLookup.find('ACCOUNT_DELETE_CONTENT') || ''}
        customStyle={termsStyle}
        viewportContent="width=device-width, initial-scale=1.0, user-scalable=no"
      />
      <View style={styles.points}>
        {points.map((point, at) => (
          <Checkbox
            key={point}
            label={point}
            isChecked={agreed.includes(at)}
            onChange={(isChecked) =>
              setAgreed((now) => [...now.filter((one) => one !== at), ...(isChecked ? [at] : [])])
            }
          />
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  header: { width: 48, height: 48, alignSelf: 'center', marginTop: Spacing.large },
  owner: { margin: Spacing.base, marginBottom: 0, textAlign: 'center' },
  points: { paddingHorizontal: Spacing.base, paddingBottom: Spacing.base },
  done: { width: 72, height: 72 },
});
