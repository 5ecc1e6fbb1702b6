import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertEvents } from '@/alerts/alert-events';
import { Dialogs } from '@/alerts/dialogs';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { Input } from '@/ui/inputs/Input';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { formTitle } from '../form/form-title';
import { providersOf, SuggestionsProviderError } from '../suggestions/own-providers';
import { SuggestionPanel } from '../suggestions/SuggestionPanel';
import { type Stage, SuggestionSearch } from '../suggestions/suggestion-search';

const askToLeave = (leave: () => void) =>
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.POPUP,
    title: I18n.translate('address_suggestions_unsaved_changes_dialog_title'),
    message: I18n.translate('address_suggestions_unsaved_changes_dialog_message'),
    leftBtnTxt: I18n.translate('address_suggestions_unsaved_changes_dialog_left_button'),
    rightBtnTxt: I18n.translate('address_suggestions_unsaved_changes_dialog_right_button'),
    onLeftBtnPress: leave,
  });

/** Suggests addresses for the typed text, and returns the chosen place to its opener. */
export default function AddressSuggestionsPage({ route: { params = {} } }: ScreenProps<'AddressSuggestionsPage'>) {
  const { appBarTitle = formTitle(false), initialValue } = params;
  const [shown, show] = useState<Stage>();
  const [search] = useState(
    () =>
      new SuggestionSearch({
        isMigrating: params.context === 'Migrating',
        cooldown: params.cooldown,
        providers: providersOf(params),
        onStage: show,
        onSearchFailed(failure) {
          if (failure !== SuggestionsProviderError.other) Dialogs.showApiError('RC_R7X1062');
        },
        onChosen(...result) {
          NavigationService.goBack();
          params.onResult?.(...result);
        },
      }),
  );
  const stage = shown ?? search.stage;

  useEffect(() => {
    search.start(initialValue);
    return () => search.exit();
  }, [search, initialValue]);

  /** Returns false for a page that is already closing. */
  function leave(): boolean {
    if (search.stage.kind === 'exiting') return false;
    search.exit();
    NavigationService.goBack();
    return true;
  }

  const goBack = () => (search.hasUnsavedChanges ? askToLeave(leave) : leave());

  function cannotFind(): void {
    if (BuConfigFlags.isEnableCantFindAddressRedirection() && leave()) params.onCannotFindYourAddress?.();
  }

  const field = (
    <View style={styles.field}>
      <CustomText variant="caption" color="textMuted" style={styles.note}>
        {I18n.translate('address_suggestions_mandatory_field')}
      </CustomText>
      <Input
        autoFocus
        isRequired
        showCleanButton
        autoCorrect={false}
        returnKeyType="done"
        testID="address-search"
        label={I18n.translate('address_suggestions_address_field_label')}
        defaultValue={initialValue}
        baseColor={stage.kind === 'awaitingInputForMigration' ? Palette.error : undefined}
        onChange={(text) => search.type(text)}
      />
    </View>
  );
  return (
    <Screen title={appBarTitle} onBack={goBack} header={field}>
      <SuggestionPanel
        stage={stage}
        onChoose={(index) => search.choose(index)}
        onCannotFind={cannotFind}
        onGoToMap={params.isMapView ? params.shouldGoToMap : undefined}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  field: { paddingHorizontal: Spacing.base, paddingTop: Spacing.small },
  note: { textAlign: 'right' },
});
