/*
 * Loads the stored concerns together with the groups on offer, then keeps the member's changes in
 * a local list until they are saved as a whole. `edited` stays undefined until the first toggle,
 * and the stored list is shown in the meantime. Undo returns to that state without a request. A
 * successful save leaves the page, while a failed one shows a toast and keeps the edits.
 */
import { useState } from 'react';
import { Toast } from '@/alerts/toast';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import { failedChangeText } from '@/flows/failed-change-text';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { BeautyProfileConcern } from '@/records/beauty-profile';
import { useBusy } from '@/ui/buttons/use-busy';
import { useDraftGuard } from '@/ui/inputs/use-draft-guard';
import { Screen } from '@/ui/layout/Screen';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { fetchConcernGroups, fetchMyConcerns, saveMyConcerns } from '../concerns/concern-requests';
import { isChosen, toggleConcern } from '../concerns/concern-rules';
import { ExpandableView } from '../concerns/ExpandableView';
import { messageOrCode, say } from '../page/catalogue';

/**
 * A group type outside this table reads as undefined, which `Partial` makes visible to the type
 * checker; the title lookup therefore needs its fallback.
 */
const titleCodes: Partial<Record<string, string>> = {
  SKIN_TYPE: 'BP_MY_CONCERNS_SKIN_TYPES',
  SKIN_CONCERN: 'BP_MY_CONCERNS_SKIN_CONCERN',
  PRODUCT_EFFICACY: 'BP_MY_CONCERNS_PRODUCT_EFFICACY',
  MAKEUP_STYLE: 'BP_MY_CONCERNS_MAKEUP_STYLE',
};

/** The member chooses a skin type and any number of concerns, benefits and make-up styles. */
export default function GlowscanBeautyProfileMyConcernsPage({
  route,
  navigation,
}: ScreenProps<'GlowscanBeautyProfileMyConcernsPage'>) {
  // A save replaces the whole list, so nothing can be chosen or saved before the stored one has come.
  const load = useLoad(async () => {
    // This is awaited first, so when the stored list cannot be fetched the groups are not
    // requested and the load fails.
    const stored = await fetchMyConcerns();
    // A profile that loaded only in part passes no groups.
    const given = route.params?.allConcern;
    // Undefined and `[]` both have a falsy length here, so either of them leads to the request for
    // the groups.
    const groups = given?.length ? given : await fetchConcernGroups();
    // Throwing makes an empty offer a failed load; returned as data, it would give a page with a
    // save button and no options.
    if (!groups?.length) throw new Error('There is nothing to choose from');
    return { stored, groups };
  });
  // Undefined means untouched, which differs from `[]`: a member who removes the last choice has
  // `[]`, and that empty list is shown and saved instead of the stored one.
  const [edited, setEdited] = useState<BeautyProfileConcern[]>();
  const [showsTips, setShowsTips] = useState(false);
  const selection = edited ?? load.data?.stored ?? [];
  // The guard gets text from the first toggle on. Choosing an option and removing it again still
  // leaves `edited` set, so that counts as a draft too; even an emptied list gives the text `[]`.
  useDraftGuard(edited ? JSON.stringify(edited) : '');

  function select(option: BeautyProfileConcern) {
    setEdited(toggleConcern(selection, option));
    // `selection` is still the list of this render, whatever `setEdited` was given. An option that
    // was not in it has just been added, so it is logged with `isSelect` 'true'.
    FaEventLog.sendFAEventLog(`at_bp_concernedit_${option.text}`, { isSelect: String(!isChosen(selection, option)) });
  }

  function undo() {
    // Clearing the edits, rather than copying the stored list into them, also clears the draft
    // text for the guard.
    setEdited(undefined);
    FaEventLog.sendFAEventLog('at_bp_myconcerns_edit_undo');
  }

  // Sends the selection as shown: on an untouched page that is the stored list again.
  const [save, isSaving] = useBusy(async () => {
    FaEventLog.sendFAEventLog(FaEventName.BP_EDIT_MY_CONCERN);
    FaEventLog.sendFAEventLog('at_bp_myconcerns_edit_save');
    try {
      await saveMyConcerns(selection);
      // The member may have left while the request ran, and going back then would close some other
      // page.
      if (navigation.isFocused()) NavigationService.goBack();
    } catch (failure) {
      // `edited` is not reset here, so the member can press save again with the same choices.
      Toast.show(failedChangeText(failure, I18n.translate('beautyProfile_concerns_saveFailed')));
    }
  });

  return (
    <Screen
      title={say('BP_MY_CONCERNS_TITLE', I18n.translate('beautyProfile_concerns_title'))}
      ground="page"
      isPadded
      load={load}
      button={{
        label: say('BP_SAVE', I18n.translate('beautyProfile_concerns_save')),
        isBusy: isSaving,
        onPress: save,
        secondary: { label: say('BP_UNDO', I18n.translate('beautyProfile_concerns_undo')), onPress: undo },
      }}
      overlay={
        <ModalSheet
          isOpen={showsTips}
          title={I18n.translate('beautyProfile_concerns_tips_title')}
          onClose={() => setShowsTips(false)}
        >
          <CustomText variant="body">{I18n.translate('beautyProfile_concerns_tips_text')}</CustomText>
        </ModalSheet>
      }
    >
      {load.data?.groups.map(({ type, data }, at) => (
        <ExpandableView
          key={type}
          title={messageOrCode(titleCodes[type] ?? '')}
          concerns={data}
          selectedConcern={selection}
          onSelect={select}
          onInfo={at === 0 ? () => setShowsTips(true) : undefined}
        />
      ))}
    </Screen>
  );
}
