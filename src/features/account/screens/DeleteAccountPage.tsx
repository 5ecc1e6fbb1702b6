import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { NavigationService } from '@/navigation/navigation-service';
import { ask } from '@/store/ask';
import { ProfileActions } from '@/store/profile/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { InputWithCounter } from '@/ui/inputs/InputWithCounter';
import { ChoiceRow } from '@/ui/inputs/RadioRows';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { Spacing } from '@/ui/tokens/design-tokens';
import { isFreeTextAnswer } from '../deletion/delete-account';

const LONGEST_TEXT = 200;

const loadQuestion = () => ask((onSuccess, onFail) => ProfileActions.getAccountDeleteQuestioner({ onSuccess, onFail }));

/** Asks why the member leaves. The answer is sent with the deletion. */
export default function DeleteAccountPage() {
  const load = useLoad(loadQuestion);
  const question = useAppSelector(({ profile }) => profile.deleteAccountQuestion);
  const [{ chosen, otherText }, setReason] = useState({ chosen: -1, otherText: '' });
  const selectedAnswer = question?.answerList?.[chosen];

  function next(): void {
    if (isFreeTextAnswer(selectedAnswer) && !otherText.trim())
      Dialogs.showApiError('ACCOUNT_DELETE_FILL_OTHER_TEXT_ERROR');
    else NavigationService.navigate('DeleteAccountStepTwoPage', { selectedAnswer, otherText });
  }

  const nextLabel =
    MessageCatalogue.getMessage('ACCOUNT_DELETE_TITLE_PAGE_ONE_NEXT') || I18n.translate('general_continue');
  return (
    <Screen
      testID="DeleteAccountPage"
      title={MessageCatalogue.getMessage('ACCOUNT_DELETE_TITLE_PAGE_ONE')}
      load={load}
      ground="page"
      isPadded
      button={selectedAnswer !== undefined && { label: nextLabel, onPress: next }}
    >
      <Card isList role="radiogroup" aria-label={question?.detail?.value} title={question?.detail?.value}>
        {question?.answerList?.map((answer, at) => (
          <Fragment key={answer.answerId}>
            <ChoiceRow
              row={{ display: answer.detail?.value }}
              look="mark"
              isChosen={at === chosen}
              onPress={() => at !== chosen && setReason({ chosen: at, otherText: '' })}
            />
            {at === chosen && isFreeTextAnswer(answer) && (
              <View style={styles.words}>
                <InputWithCounter
                  placeholder={I18n.translate('myAccount_delete_placeholder_reason')}
                  value={otherText}
                  maxTextLength={LONGEST_TEXT}
                  onChange={(text) => setReason({ chosen, otherText: text })}
                />
              </View>
            )}
          </Fragment>
        ))}
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({ words: { paddingHorizontal: Spacing.base } });
