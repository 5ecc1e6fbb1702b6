import { NavigationService } from '@/navigation/navigation-service';
import type { FormDefinition } from '@/records/form';
import { dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';
import { showFailure } from './show-failure';

/** The backend decides what a member is asked before a card is linked to their account. */
export function openLinkCard(): void {
  const onSuccess = ({ status, data }: { status?: number; data?: FormDefinition } = {}) => {
    if (status === 200 && data) NavigationService.navigate('LinkCard', { signType: 2, formdata: data, formStep: 0 });
  };
  dispatch(FormActions.postFormsFormId('mobileLinkMemberCardForm', onSuccess, showFailure));
}
