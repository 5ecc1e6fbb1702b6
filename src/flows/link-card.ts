import { Dialogs } from '@/alerts/dialogs';
import { NavigationService } from '@/navigation/navigation-service';
import type { FormDefinition } from '@/records/form';
import { dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';

/** The backend decides what a member is asked before a card is linked to their account. */
export function openLinkCard(): void {
  const onSuccess = ({ status, data }: { status?: number; data?: FormDefinition } = {}) => {
    if (status === 200 && data) NavigationService.navigate('LinkCard', { signType: 2, formdata: data, formStep: 0 });
  };
  const onFailure = (error?: { getMessage?(): string }) => Dialogs.showApiError(error?.getMessage?.());
  dispatch(FormActions.postFormsFormId('mobileLinkMemberCardForm', onSuccess, onFailure));
}
